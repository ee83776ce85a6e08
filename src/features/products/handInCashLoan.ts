import { openOutcome } from '../../core/navigation/RouterDirector';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { requestInAppReview } from '../registration/requestInAppReview';
import { fileCashLoan } from './fileCashLoan';

const REVIEW_AFTER = 3000;

/** Wherever the borrower is by then. */
export const askForReview = () =>
  setTimeout(() => void requestInAppReview('In-app Review - Submit data/Submit pengajuan'), REVIEW_AFTER);

/** Hands the registration in, and says at home what the server said. */
export async function handInCashLoan(): Promise<void> {
  const filed = await fileCashLoan();
  if (!filed) return;
  openOutcome('DASHBOARD_BORROWER');
  CustomAlert(filed.message);
  askForReview();
}
