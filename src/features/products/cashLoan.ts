import { BankPopUp } from '../../components/home/BankPopUp';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { whileLoading } from '../../core/overlays/whileLoading';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { isSuccess, type RealAnswer } from '../../network/answer';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { loadStanding } from '../standing/loadStanding';

export const trackCashLoanStatus = (status: string) => appsFlyerTrackStatus('ksv_check_status_dashboard', status);

/** The simulation comes first, once on each phone. */
function register(): void {
  if (onBoardingBorrowerStore.firstOpen) {
    RouterDirector(RouteConstants.CREATE_LOAN_UPL_NO_LOGIN);
    return;
  }
  appsFlyerTrackStatus('ksv_load_registration_form', 'NEW');
  RouterDirector(RouteConstants.UPL_DATA_PERSONAL);
}

let isSubmitting = false;

/** Hands the registration in for a new review; it is sent once, however often it is asked for. */
export async function validationUPl(success: string): Promise<void> {
  if (isSubmitting) return;
  isSubmitting = true;
  const data = { loanProductId: borrowerGlobalStore.borrowerLoanProductId };
  const answer = await whileLoading(postAPIEncryptV2(Endpoints.UPL_SUBMIT, { data })).finally(() => {
    isSubmitting = false;
  });
  if (answer.kind === 'none') return;
  appsFlyerTrackStatus('ksv_load_registration_form_submit', answer.status);
  CustomAlert(isSuccess(answer) ? success : answer.message);
  if (isSuccess(answer)) void loadStanding();
}

const confirmBankAccount = () => BankPopUp.toggleShow(true);

export const cashLoanOutcomes = {
  NEW: register,
  true: confirmBankAccount,
  True: confirmBankAccount,
  TRUE: confirmBankAccount,
  OVERDUE_REVIEW: ({ message }: RealAnswer) => void validationUPl(message),
};
