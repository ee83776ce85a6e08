import { createPersonalStore } from '../../core/createStore';
import { openOutcome } from '../../core/navigation/RouterDirector';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { none, type RealAnswer } from '../../network/answer';
import { useFiling } from '../loans/useFiling';
import { requestInAppReview } from '../registration/requestInAppReview';
import { standingStore } from '../standing/standingStore';
import { fileCashLoan } from './fileCashLoan';

const REVIEW_AFTER = 3000;

/** An application went out and its answer got lost. Several steps can send it. */
const filing = createPersonalStore(() => ({ isLost: false }));

function tellAtHome({ message }: RealAnswer): void {
  openOutcome('DASHBOARD_BORROWER');
  CustomAlert(message);
}

interface Settings {
  /** Opens what says that the server has it; the home if not given. */
  onFiled?: (answer: RealAnswer) => void;
  /** Hears the status of each answer. */
  tracks?: (status: string) => void;
}

/** For the last step of a cash loan's registration: hands it in. The page draws `unknownOutcome`. */
export function useCashLoanFiling({ onFiled = tellAtHome, tracks }: Settings = {}) {
  const { file, unknownOutcome } = useFiling();

  async function handIn(): Promise<void> {
    const filed = await file(async options => {
      // The lost one may have arrived. Nothing more is sent until the home has learnt what is in process.
      if (filing.isLost && standingStore.inProcess.knownAt === 0) return none('outcomeUnknown');
      const answer = await fileCashLoan(options);
      if (answer.kind === 'answer') tracks?.(answer.status);
      filing.isLost = answer.kind === 'none' && answer.reason === 'outcomeUnknown';
      return answer;
    });
    if (!filed) return;
    onFiled(filed);
    // Wherever the borrower is by then.
    setTimeout(() => void requestInAppReview('In-app Review - Submit data/Submit pengajuan'), REVIEW_AFTER);
  }
  return { handIn, unknownOutcome };
}
