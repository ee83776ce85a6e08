import { tell } from '../../core/dialogs';
import { openOutcome } from '../../core/navigation/RouterDirector';
import { fileCashLoan } from '../../features/cashLoan/fileCashLoan';
import { useFiling } from '../../features/loans/useFiling';
import { requestInAppReview } from '../../features/registration/requestInAppReview';
import type { RealAnswer } from '../../network/answer';

const REVIEW_AFTER = 3000;

function tellAtHome({ message }: RealAnswer): void {
  openOutcome('DASHBOARD_BORROWER');
  tell(message);
}

interface Settings {
  /** Opens what says that the server has it; the home if not given. */
  onFiled?: (answer: RealAnswer) => void;
  /** Hears the status of each answer. */
  tracks?: (status: string) => void;
}

/** For the last step of a cash loan's registration: hands it in. The page draws `unknownOutcome`. */
export function useCashLoanFiling({ onFiled = tellAtHome, tracks }: Settings = {}) {
  const { file, unknownOutcome } = useFiling('registration');

  /** Settles with whether the server has it. */
  async function handIn(): Promise<boolean> {
    const filed = await file(async options => {
      const answer = await fileCashLoan(options);
      if (answer.kind === 'answer') tracks?.(answer.status);
      return answer;
    });
    if (!filed) return false;
    onFiled(filed);
    // Wherever the borrower is by then.
    setTimeout(() => void requestInAppReview('In-app Review - Submit data/Submit pengajuan'), REVIEW_AFTER);
    return true;
  }
  return { handIn, unknownOutcome };
}
