import { useRef, useState } from 'react';
import { Dialog } from '../../components/Dialog';
import { Notice } from '../../components/Notice';
import { tell } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { openHome } from '../../core/navigation/openHome';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useVisits } from '../../core/navigation/useOnTop';
import { whileLoading } from '../../core/overlays/whileLoading';
import { untilHeLooks } from '../../core/untilHeLooks';
import { type Moment, rememberMoment } from '../../core/visit';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { type Answer, isSuccess, type RealAnswer } from '../../network/answer';
import { beginDoubt, doubtAbout, type Filed, learnLoans } from '../standing/doubts';
import { doubtStanding, knowApplication } from '../standing/lastStanding';

interface Options {
  /** The statuses that lead on; "SUCCESS" alone if not given. */
  accepts?: (status: string) => boolean;
  /** The words of a refusal stand in quotes. */
  quoted?: boolean;
}

const home = { button: 'loan_look_home', open: openHome } as const;
const products = { button: 'loan_look_products', open: () => RouterDirector('DASHBOARD_NAVIGATOR') } as const;

/** What is to be seen if the server has it, and the way there. */
const places: Record<Filed, { sign: TextKey; button: TextKey; open: () => void; unseen?: TextKey }> = {
  loan: { sign: 'filed_loan', button: 'loan_look_loans', open: () => RouterDirector('LOAN_ACTIVE_LIST') },
  cashLoan: { sign: 'filed_at_home', ...home },
  registration: { sign: 'filed_at_home', ...home },
  upgrade: { sign: 'filed_upgrade', ...home },
  limit: { sign: 'filed_limit', ...products },
  increase: { sign: 'filed_increase', ...products },
  // Only an e-mail tells of it.
  account: { sign: 'BANK_PRAVENKO_2_TEXT', button: 'kit_home', open: openHome, unseen: 'filed_no_email' },
};

/**
 * Hands in an application for a loan or a limit, once. When its answer is lost nobody knows whether the server has it:
 * from then on nothing more is filed for this product, over restarts, until the borrower has looked at the place where
 * he can see it, and says that he applies again. A page that has sent is spent, whatever becomes of the doubt: unless it
 * was refused, its button leads to that place from then on. The page draws `unknownOutcome`.
 */
export function useFiling(filed: Filed) {
  const isLoan = filed === 'loan' || filed === 'cashLoan';
  const isFiling = useRef(false);
  const spentBy = useRef<'success' | 'lostAnswer'>(undefined);
  const here = useRef<Moment>(undefined);
  const [told, setTold] = useState<{ mayRepeat: boolean; decide: (again: boolean) => void }>();

  /** Settles with whether the borrower applies again. */
  const tellUnknown = (mayRepeat: boolean) =>
    new Promise<boolean>(resolve => {
      const decide = (again: boolean) => {
        setTold(undefined);
        resolve(again);
      };
      setTold({ mayRepeat, decide });
    });

  useVisits(() => {
    here.current = rememberMoment();
    if (isLoan && isSignedIn()) void learnLoans();
    void doubtAbout(filed).then(doubt => {
      if (isFiling.current) return;
      // Before he fills the page in.
      if (doubt === 'open') void tellUnknown(false);
      // He has seen that the server has what this page sent.
      else if (doubt === 'none' && spentBy.current === 'lostAnswer') openHome();
    });
  });

  /** `send` is called with what leaves the telling of an unknown outcome to this page. Gives the answer of a success. */
  async function file(
    send: (options: { tellsUnknown: true }) => Promise<Answer>,
    { accepts = status => status === 'SUCCESS', quoted = false }: Options = {},
  ): Promise<RealAnswer | undefined> {
    // What came first may have ended behind the lock. Whoever came back through the home hasn't asked for this there.
    if (isFiling.current || here.current?.isElsewhere()) return undefined;
    isFiling.current = true;
    try {
      const doubt = await whileLoading(doubtAbout(filed));
      if (doubt === 'none' && spentBy.current) {
        places[filed].open();
        return undefined;
      }
      if (doubt !== 'none' && !(await tellUnknown(doubt === 'looked'))) return undefined;
      const answer = await whileLoading(sendOnce(send), 'loading_application');
      if (!answer) return undefined;
      if (accepts(answer.status)) {
        if (filed === 'cashLoan') knowApplication();
        return answer;
      }
      tell(quoted ? JSON.stringify(answer.message) : answer.message);
      return undefined;
    } finally {
      isFiling.current = false;
    }
  }

  async function sendOnce(send: (options: { tellsUnknown: true }) => Promise<Answer>) {
    const began = rememberMoment();
    const settleDoubt = await beginDoubt(filed);
    const answer = await send({ tellsUnknown: true });
    if (isSuccess(answer)) {
      spentBy.current = 'success';
      await untilHeLooks(began);
      settleDoubt(false);
    } else if (answer.kind === 'none' && answer.reason === 'outcomeUnknown') {
      spentBy.current = 'lostAnswer';
      settleDoubt(true);
      doubtStanding();
      void tellUnknown(false);
    } else {
      spentBy.current = undefined;
      settleDoubt(false);
    }
    return answer.kind === 'answer' ? answer : undefined;
  }

  const { sign, button, open, unseen = 'loan_looked' } = places[filed];
  const close = () => told?.decide(false);
  const look = () => {
    close();
    open();
  };
  const unknownOutcome = (
    <Dialog
      visible={told !== undefined}
      close={close}
      title={t('loan_unknown')}
      text={`${t('loan_unknown_text')} ${t(sign)}`}
      button={{ label: t(button), action: look }}
      second={told?.mayRepeat ? { label: t('loan_again'), action: () => told.decide(true) } : undefined}
    >
      {told?.mayRepeat ? (
        <Notice tone="doubtful" title={t(unseen)} text={t('loan_looked_text')} />
      ) : (
        <Notice tone="doubtful" title={t('loan_unknown_wait')} text={t('loan_unknown_why')} />
      )}
    </Dialog>
  );
  return { file, unknownOutcome };
}
