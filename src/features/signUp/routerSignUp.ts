import { AppConstants } from '../../core/appConstants';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { PermissionCamera } from '../../core/permissions';
import { OTPStore } from '../otp/OTPStore';

/** Begins a sign-up at its first step, the selfie. */
export async function routerSignUp(): Promise<void> {
  if (!(await PermissionCamera())) return;
  OTPStore.alreadySuccessSignUp = false;
  RouterDirector(RouteConstants.CAMERAV2, { data: { fromWhere: AppConstants.SIGNUP_BORROWER_PHOTOS } });
}
