import { useRef, useState } from 'react';
import { Dialog } from '../../components/Dialog';
import { TermCondition } from '../../components/terms/TermCondition';
import { ValueRow } from '../../components/ValueRow';
import { isSignedIn } from '../../core/isSignedIn';
import { openOutcome } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { t } from '../../i18n/t';
import { isSuccess, none, type RealAnswer } from '../../network/answer';
import { secureSubmit } from '../../network/secureSubmit';
import type { SecureSubmitName } from '../../network/secureSubmits';
import { useSignInPrompt } from '../signUp/useSignInPrompt';
import type { CostLine } from './costs';
import { useFiling } from './useFiling';

/** How an application is filed. */
export interface Filing<Application> {
  submit: SecureSubmitName;
  payload: (application: Application) => Record<string, unknown>;
  /** Without a last look at the figures and the terms. */
  atOnce?: true;
  /** The words of a refusal stand in quotes. */
  quoted?: true;
  /** Hears of each answer. */
  tracks?: (application: Application, answer: RealAnswer) => void;
  /** What the result page says; the server's message if not given. */
  tells?: (answer: RealAnswer) => string;
  /** Where it says so. */
  result?: PlainDestination;
  /** The cash loan alone is shown on the home; the others stand in the list of loans. */
  filed?: 'cashLoan';
  /** Once the server has it, or may have it: what belongs to this application alone mustn't get into the next one. */
  spends?: () => void;
  /** After the result page has opened. */
  afterwards?: () => void;
}

/** What the button of a loan form does. Guests are always asked to sign in. */
export type Ending<Application> =
  | { files: Filing<Application> }
  /** A simulation: what a signed-in borrower goes on to. */
  | { goesOn: () => void }
  /** A trial, of whatever was chosen or only of complete choices. */
  | { onlyForGuests: 'always' | 'complete' };

/**
 * From the button to the result page. What was on screen at the press is what is sent. Once there are other costs than
 * those that were `quoted` then, the last look is gone, and he sees them before anything is sent. The page draws
 * `questions`.
 */
export function useApplication<Application>(ending: Ending<Application>, quoted?: object) {
  const { file, unknownOutcome } = useFiling(('files' in ending && ending.files.filed) || 'loan');
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  const newest = useRef(quoted);
  newest.current = quoted;
  const [asked, setAsked] = useState<{ application: Application; figures: readonly CostLine[]; quoted?: object }>();

  async function send(
    { payload, submit, quoted: isQuoted, tracks, spends, ...after }: Filing<Application>,
    application: Application,
  ) {
    const data = payload(application);
    const answer = await file(
      async options => {
        // He may have been away since the press, with a photo on its way or a question still open.
        if (quoted !== newest.current) return none('withheld');
        const sent = await secureSubmit(submit, data, options);
        if (sent.kind === 'answer') tracks?.(application, sent);
        if (isSuccess(sent) || (sent.kind === 'none' && sent.reason === 'outcomeUnknown')) spends?.();
        return sent;
      },
      { quoted: isQuoted },
    );
    if (!answer) return;
    onBoardingBorrowerStore.createLoanResult = after.tells?.(answer) ?? answer.message;
    openOutcome(after.result ?? 'CREATE_LOAN_RESULT');
    after.afterwards?.();
  }

  /** A trial leads on without an application: it sends none. */
  function apply(application: Application | undefined, figures: readonly CostLine[] = []) {
    if (!isSignedIn() || 'onlyForGuests' in ending) askToSignIn();
    else if ('goesOn' in ending) ending.goesOn();
    else if (!application) return;
    else if (ending.files.atOnce) void send(ending.files, application);
    else setAsked({ application, figures, quoted });
  }

  const close = () => setAsked(undefined);
  const accept = () => {
    close();
    if (asked && 'files' in ending) void send(ending.files, asked.application);
  };
  const questions = (
    <>
      <Dialog
        visible={asked !== undefined && asked.quoted === quoted}
        close={close}
        title={t('loan_ask')}
        button={{ label: t('VERIFICATION_VALID_PIN_ACCEPT'), action: accept }}
        second={{ label: t('VERIFICATION_VALID_PIN_DECLINE'), action: close }}
      >
        {asked?.figures.map(([label, value]) => (
          <ValueRow key={label} label={label} value={value} />
        ))}
        <TermCondition agreeLabel={t('prepaid_pruchase_agreement_new')} termLabel={t('terms_and_conditions_new')} />
      </Dialog>
      {unknownOutcome}
      {signInPrompt}
    </>
  );
  return { apply, askToSignIn, questions };
}
