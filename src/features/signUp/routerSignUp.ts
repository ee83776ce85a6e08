import { AppConstants } from '../../core/appConstants';
import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { PermissionCamera } from '../../core/permissions';
import { forgetInMemory } from '../../core/personalData';
import { forgetSignIn } from '../credentials/forgetSignIn';
import { OTPStore } from '../otp/OTPStore';
import { restoreSignUp } from './keptSignUp';

/** Who signs up is a guest, whoever was here before. */
export function becomeGuest(): void {
  if (!isSignedIn()) return;
  forgetSignIn();
  forgetInMemory();
}

/** Begins a sign-up at its first step, the selfie. */
export async function routerSignUp(): Promise<void> {
  if (!(await PermissionCamera())) return;
  becomeGuest();
  void restoreSignUp();
  OTPStore.alreadySuccessSignUp = false;
  RouterDirector('CAMERAV2', { data: { fromWhere: AppConstants.SIGNUP_BORROWER_PHOTOS } });
}
