/*
 * Lets the borrower take a selfie before the sign-up form, and opens that form only when the store
 * holds an image id. Mounting the page resets the shared sign-up state and sets a new reference
 * number; the camera and the retry then work on that state.
 */
import { useEffect } from 'react';
import { ButtonV2 } from '../../components/ButtonV2';
import { resetStore } from '../../core/createStore';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { CredentialForm } from '../../features/credentials/CredentialForm';
import { OTPStore } from '../../features/otp/OTPStore';
import { routerSignUp } from '../../features/signUp/routerSignUp';
import { SelfieProgress } from '../../features/signUp/SelfieProgress';
import { selfieUpload, uploadSelfie } from '../../features/signUp/selfieUpload';
import { t } from '../../i18n/t';

function goOn(): void {
  // The store is read at the moment of the tap, so an upload that ended after the last render
  // counts as well.
  if (borrowerStore.imageIdUpload === null) CustomAlert(t('registerAsBorrowerEmptyPicture'));
  else RouterDirector(RouteConstants.SIGN_UP);
}

/** The selfie as a step of its own. The sign-up's camera takes it and leads on to the form, which sends it. */
export function SignUpBorrowerProfilePicture() {
  // The empty dependency list ties this to mounting. Running it on each render would wipe a selfie
  // while it is being sent.
  useEffect(() => {
    resetStore(borrowerStore, ['referenceConfig', 'passwordConfig']);
    resetStore(selfieUpload);
    OTPStore.reffno = Date.now();
  }, []);
  return (
    <CredentialForm
      title="register_as_borrower"
      heading="registerAsBorrowerProfilPicturePageText_upper1"
      showHomeButton={false}
      onSubmit={goOn}
    >
      <SelfieProgress retry={() => void uploadSelfie()} />
      <ButtonV2 invertColor textLabel={t('camera_take')} buttonRounded={10} action={routerSignUp} />
    </CredentialForm>
  );
}
