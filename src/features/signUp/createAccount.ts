import { Keyboard } from 'react-native';
import { resetStore } from '../../core/createStore';
import { encryptOld } from '../../core/cryptoHelpers';
import { tell } from '../../core/dialogs';
import { NavigationService } from '../../core/navigation/navigationService';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { VERSION_APK } from '../../core/settings';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { t } from '../../i18n/t';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { isSuccess, type NoAnswerReason } from '../../network/answer';
import { postAPIEncryptBackgroundV2 } from '../../network/clients';
import { errorConnectionMessage } from '../../network/connectionMessages';
import { Endpoints } from '../../network/endpoints';
import { operatingSystem } from '../../network/operatingSystem';
import { photoOf } from '../capture/Photo';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { firstSignIn } from '../credentials/firstSignIn';
import { isInUse, OTPStore } from '../otp/OTPStore';
import { OtpTypes } from '../otp/OtpTypes';
import { clearOTPStoreIndex, requestOTPService } from '../otp/otpService';
import { forgetSignUp, keepSignUp } from './keptSignUp';
import { tidyName } from './signUpChecks';

type NewAccount = Record<string, unknown> & { phoneNumber: string };

/** The form as it stands now: what is typed later doesn't change the account. */
async function readAccount(): Promise<NewAccount> {
  const { password, noHp, name, imageIdUpload, email, noHpReference } = borrowerStore;
  return {
    apkVersion: VERSION_APK,
    password: await encryptOld(password),
    phoneNumber: noHp,
    name: tidyName(name),
    photoId: imageIdUpload,
    operatingSystem: operatingSystem(),
    email,
    numberReference: noHpReference,
  };
}

/** Proves the phone with a one-time code, then creates the account of the filled-in form. */
export async function signUpWithCode(): Promise<void> {
  const account = await readAccount();
  void keepSignUp();
  await requestOTPService(index => createAccount(account, index), OtpTypes.OTP_REGISTER_BORROWER_CONST);
}

/** Runs once the code has been accepted. */
export async function createAccount(account: NewAccount, index: number): Promise<void> {
  firstSignIn.phone = account.phoneNumber;
  const answer = await whileLoading(
    postAPIEncryptBackgroundV2(Endpoints.SIGN_UP_BORROWER, { data: account }),
    'loading_signup',
  );
  if (answer.kind === 'none') {
    if (answer.reason === 'outcomeUnknown') borrowerStore.isSelfieGiven = true;
    tellNoAnswer(answer.reason);
    return;
  }
  appsFlyerTrackStatus('register', answer.status);
  if (isSuccess(answer)) {
    finish(index);
    return;
  }
  const entry = OTPStore.data[index];
  if (isInUse(entry)) entry.isInterval = true;
  tell(answer.message);
}

/** A request that was sent may have made the account: signing in tells. */
function tellNoAnswer(reason: NoAnswerReason): void {
  if (reason === 'offline') tell(t('INFO_GLOBAL_OFFLINE_2'));
  else if (reason === 'outcomeUnknown') {
    tell(t('signup_outcome_unknown'), () => RouterDirector('SIGN_IN'));
  } else errorConnectionMessage();
}

/** Nothing of the sign-up stays behind, neither in memory nor on the way back. */
function finish(index: number): void {
  OTPStore.alreadySuccessSignUp = true;
  clearOTPStoreIndex(index);
  void forgetSignUp();
  resetStore(borrowerStore, ['referenceConfig', 'passwordConfig']);
  // Not before its id: the preview below would ask the server for the picture, which no guest is given.
  photoOf(registrationPhotosUploadStore.selfie).forget();
  Keyboard.dismiss();
  NavigationService.reset('NotificationSuccess', {
    goTo: 'SIGN_IN',
    textTop: t('INFO_GLOBAL_CONGRATS'),
    textBottom: t('INFO_GLOBAL_REGISTRATION_SUCCESS'),
  });
}
