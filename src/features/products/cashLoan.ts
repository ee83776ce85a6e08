/*
 * Holds the steps that follow the server's words on a cash loan: registration for NEW, the bank
 * account pop-up for true, and another filing for OVERDUE_REVIEW, which ends with a message if it
 * is accepted.
 */
import { BankPopUp } from '../../components/home/BankPopUp';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { accepted } from '../../network/accepted';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import type { RealAnswer } from '../../network/answer';
import { fileCashLoan } from './fileCashLoan';

export const trackCashLoanStatus = (status: string) => appsFlyerTrackStatus('ksv_check_status_dashboard', status);

/** The simulation comes first, once on each phone. */
function register(): void {
  if (onBoardingBorrowerStore.firstOpen) {
    RouterDirector('CREATE_LOAN_UPL_NO_LOGIN');
    return;
  }
  appsFlyerTrackStatus('ksv_load_registration_form', 'NEW');
  RouterDirector('UPL_DATA_PERSONAL', { begins: true });
}

/** Hands the registration in once more, as the server has asked for. */
async function fileAnew({ message }: RealAnswer): Promise<void> {
  // The message comes from the answer that asked for this, not from the new filing, and is told
  // only if that filing was accepted.
  if (accepted(await whileLoading(fileCashLoan(), 'loading_application'))) tell(message);
}

const confirmBankAccount = () => BankPopUp.toggleShow(true);

/**
 * Keys match by exact case, so each spelling of true has its own.
 */
export const cashLoanOutcomes = {
  NEW: register,
  true: confirmBankAccount,
  True: confirmBankAccount,
  TRUE: confirmBankAccount,
  OVERDUE_REVIEW: (answer: RealAnswer) => void fileAnew(answer),
};
