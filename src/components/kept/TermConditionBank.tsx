import { RouterDirector } from '../../core/navigation/RouterDirector';
import { TermConditionOneLine } from '../terms/TermConditionOneLine';
import type { TermsLineProps } from '../terms/TermsText';

/** The terms of the partner bank. */
export const TermConditionBank = (text: Omit<TermsLineProps, 'action'>) => (
  <TermConditionOneLine {...text} action={() => RouterDirector('WEBVIEW_PRAVENKO_BANK')} />
);
