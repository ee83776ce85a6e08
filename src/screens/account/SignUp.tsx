/*
 * Shows the sign-up form and takes it through its checks in a fixed order: online, the fields, the
 * server's menu, the selfie, then phone, e-mail and password at the server. Only when all of these
 * pass is the code step started. The typed values live in the shared borrower store, as does the
 * image id that tells whether the selfie has arrived. The selfie is sent on opening, on retry and
 * again as part of each submit that gets that far.
 */
import { useEffect } from 'react';
import { FormScreen, useForm } from '../../components/form';
import { tell } from '../../core/dialogs';
import { GetCurrentScene, PagePop } from '../../core/navigation/RouterDirector';
import { useOpening } from '../../core/navigation/useOpening';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { photoOf } from '../../features/capture/Photo';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { isFreeEmail, isFreePhone, isGoodPassword } from '../../features/signUp/askServer';
import { signUpWithCode } from '../../features/signUp/createAccount';
import { SelfieProgress } from '../../features/signUp/SelfieProgress';
import { EmailField, NameField, PasswordField, PhoneFields } from '../../features/signUp/SignUpFields';
import { checkSignUp, emailChecks, nameChecks, passwordChecks, phoneChecks } from '../../features/signUp/signUpChecks';
import { submitForm } from '../../features/submitForm';
import { t } from '../../i18n/t';
import { netcoreTrackEventNoPayloads } from '../../network/analytics/netcoreEvents';
import { errorConnectionMessage } from '../../network/connectionMessages';
import { TransactionIdentities } from '../../network/transactionIdentities';

const checks = [...nameChecks, ...phoneChecks, ...emailChecks, ...passwordChecks];

/** Sends the selfie; one that the server refuses has to be taken anew. */
async function sendSelfie(): Promise<boolean> {
  const photo = photoOf(registrationPhotosUploadStore.selfie);
  // A missing photo is a reason to stop only while there is no image id either; with an id, a
  // selfie has already been uploaded.
  if (photo.state === 'none' && borrowerStore.imageIdUpload === null) {
    tell(t('registerAsBorrowerEmptyPicture'));
    return false;
  }
  await photo.send();
  // The outcome is read from the photo after sending, not from what send returns.
  const { trouble } = photo;
  if (trouble?.kind === 'refused') {
    tell(trouble.message);
    // Sending takes time and the borrower may have moved on meanwhile. Without the test of the
    // scene, the pop would close whichever page is on top by then.
    if (GetCurrentScene() === 'SignUp') PagePop();
  } else if (trouble) errorConnectionMessage();
  // An image id left from an earlier upload doesn't count when the latest attempt failed.
  return borrowerStore.imageIdUpload !== null && !trouble;
}

/** The whole sign-up on one page, after the selfie. */
export function SignUp({ openings }: { openings?: number }) {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  const form = useForm(borrowerStore, checks, { allAtOnce: true });
  useEffect(() => netcoreTrackEventNoPayloads('on signup', 'on signup'), []);
  useOpening(openings, () => void sendSelfie());

  const register = () =>
    submitForm(
      form,
      async () => {
        // The chain stops at the first false: with a phone number already taken, neither the
        // e-mail nor the password is asked about.
        const isReady =
          (await sendSelfie()) &&
          (await isFreePhone(form)) &&
          (await isFreeEmail(form)) &&
          (await isGoodPassword(form));
        if (isReady) await signUpWithCode();
        // No answer is handed on, as the way to the next page lies in signUpWithCode.
        return undefined;
      },
      () => {},
      { text: 'loading_check' },
    );
  const submit = async () => {
    if (!netInfoStore.isOnline) tell(t('INFO_GLOBAL_OFFLINE_2'));
    else if (checkSignUp(form) && (await menuIsOpen(TransactionIdentities.SIGN_UP_BORROWER))) await register();
  };
  return (
    <FormScreen look="white" title="SIGNUP_HEADER" showHomeButton={false} submitLabel="submit_button" onSubmit={submit}>
      <SelfieProgress retry={() => void sendSelfie()} />
      <NameField form={form} />
      <PhoneFields form={form} />
      <EmailField form={form} />
      <PasswordField form={form} />
      {updateQuestion}
    </FormScreen>
  );
}
