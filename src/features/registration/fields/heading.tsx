import { FormHeading } from '../../../components/form';
import type { TextKey } from '../../../i18n/texts';

/** A title above the fields that follow. */
export const heading = (text: TextKey) => ({ draw: () => <FormHeading text={text} />, checks: [] });
