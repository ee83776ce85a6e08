import { RouterDirector } from '../../core/navigation/RouterDirector';
import { TermConditionOneLine } from './TermConditionOneLine';
import type { TermsLineProps } from './TermsText';

/** The terms of the partner bank. */
export const TermConditionBank = (text: Omit<TermsLineProps, 'action'>) => (
  <TermConditionOneLine {...text} action={() => RouterDirector('WEBVIEW_PRAVENKO_BANK')} />
);
