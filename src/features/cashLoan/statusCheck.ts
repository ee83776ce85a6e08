/*
 * Maps the status the server gives for a cash loan to what happens next. The table at the end
 * names the request, the handlers by status and a fallback for the rest. NEW leads to the
 * simulation or the form, and OVERDUE_REVIEW files the application again.
 */
import { BankPopUp } from '../../components/home/BankPopUp';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { accepted } from '../../network/accepted';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import type { RealAnswer } from '../../network/answer';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { open, type StatusCheck, tellAndGoHome, tellMessage, whenTrue } from '../products/statusCheck';
import { fileCashLoan } from './fileCashLoan';
import { handedIn, hasBegun } from './progress';

/** The simulation comes first, once on each phone. */
function register(): void {
  // Runs before the branch, so it counts for the simulation as well as for the form.
  hasBegun();
  if (onBoardingBorrowerStore.firstOpen) {
    RouterDirector('CREATE_LOAN_UPL_NO_LOGIN');
    return;
  }
  appsFlyerTrackStatus('ksv_load_registration_form', 'NEW');
  RouterDirector('UPL_DATA_PERSONAL', { begins: true });
}

/** Hands the registration in once more, as the server has asked for. */
async function fileAnew(asked: RealAnswer): Promise<void> {
  // The message of the first answer is told only once the new filing is accepted; otherwise this
  // step tells nothing.
  const send = async () => {
    if (accepted(await whileLoading(fileCashLoan(), 'loading_application'))) tellMessage(asked);
  };
  // The sections come with the forms, which the home doesn't need.
  const sections = await whileLoading(import('./handInCashLoan')).catch(() => undefined);
  // If the import failed, sections is undefined and the application is filed directly.
  await (sections ? sections.handInCashLoan(send) : send());
}

export const cashLoanCheck: StatusCheck = {
  asks: [postAPIEncryptV2, Endpoints.BORROWER_CHECK_STATUS_CREATE_LOAN_UPL],
  word: 'status',
  first: open('CREATE_LOAN_UPL_NO_LOGIN'),
  outcomes: {
    NEW: register,
    ...whenTrue(() => {
      handedIn();
      BankPopUp.toggleShow(true);
    }),
    // The handler returns at once; filing goes on behind it.
    OVERDUE_REVIEW: answer => void fileAnew(answer),
  },
  otherwise: tellAndGoHome,
  track: status => appsFlyerTrackStatus('ksv_check_status_dashboard', status),
};
