import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';

/** A key of the text table, or a text that is put together or comes from the server. */
export type Wording = TextKey | { text: string };

export const word = (wording: Wording | undefined): string =>
  wording === undefined ? '' : typeof wording === 'string' ? t(wording) : wording.text;
