/*
 * Has the borrower take a selfie before the sign-up form and lets him go on once the store holds
 * an image id. Mounting clears what an earlier attempt left; after that the page watches the
 * borrower store, so the end of an upload enables the button without any call from here.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FilledButton } from '../../../components/buttons/FilledButton';
import { FormHeading, FormScreen } from '../../../components/form';
import { resetStore } from '../../../core/createStore';
import { tell } from '../../../core/dialogs';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { borrowerStore } from '../../../core/stores/borrowerStore';
import { photoOf } from '../../../features/capture/Photo';
import { registrationPhotosUploadStore } from '../../../features/capture/registrationPhotosUploadStore';
import { OTPStore } from '../../../features/otp/OTPStore';
import { routerSignUp } from '../../../features/signUp/routerSignUp';
import { SelfieProgress } from '../../../features/signUp/SelfieProgress';
import { t } from '../../../i18n/t';

/**
 * Checks the id again at the tap, so the way on doesn't rest on the button's state alone.
 */
function goOn(): void {
  if (borrowerStore.imageIdUpload === null) tell(t('registerAsBorrowerEmptyPicture'));
  else RouterDirector('SIGN_UP');
}

/** The selfie as a step of its own. The sign-up's camera takes it and leads on to the form, which sends it. */
export const SignUpBorrowerProfilePicture = observer(function SignUpBorrowerProfilePicture() {
  // Runs once per mount, not on each render, which would throw away the photo just taken.
  useEffect(() => {
    resetStore(borrowerStore, ['referenceConfig', 'passwordConfig']);
    // Drops the earlier photo, so that a retry can't send it.
    photoOf(registrationPhotosUploadStore.selfie).forget();
    // The time in milliseconds gives each visit a reference number of its own.
    OTPStore.reffno = Date.now();
  }, []);
  return (
    <FormScreen
      look="white"
      title="register_as_borrower"
      showHomeButton={false}
      submitLabel="next_button"
      ready={borrowerStore.imageIdUpload !== null}
      onSubmit={goOn}
    >
      <FormHeading text="registerAsBorrowerProfilPicturePageText_upper1" />
      <SelfieProgress retry={() => void photoOf(registrationPhotosUploadStore.selfie).send()} />
      <FilledButton invertColor textLabel={t('camera_take')} action={routerSignUp} />
    </FormScreen>
  );
});
