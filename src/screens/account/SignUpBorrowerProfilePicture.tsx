import { useEffect } from 'react';
import { ButtonV2 } from '../../components/ButtonV2';
import { resetStore } from '../../core/createStore';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { NumberGeneratorMillis } from '../../core/numberHelpers';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { toggleLoading } from '../../core/overlays/toggleLoading';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { registrationPhotosUploadStore } from '../../core/stores/registrationPhotosUploadStore';
import { checkAlive } from '../../features/capture/checkAlive';
import { CredentialForm } from '../../features/credentials/CredentialForm';
import { OTPStore } from '../../features/otp/OTPStore';
import { SelfieProgress } from '../../features/signUp/SelfieProgress';
import { selfieUpload, uploadSelfie } from '../../features/signUp/selfieUpload';
import { t } from '../../i18n/t';
import { isSuccess } from '../../network/answer';

async function send(): Promise<void> {
  const answer = await uploadSelfie();
  if (answer?.kind === 'answer' && !isSuccess(answer)) CustomAlert(answer.message);
}

async function take({ base64 }: { base64: string }): Promise<void> {
  if (!base64) return;
  toggleLoading(true);
  const liveness = await checkAlive(base64).finally(() => toggleLoading(false));
  if (liveness.kind === 'notAlive') CustomAlert(t('INFO_GLOBAL_PHOTO_NOT_ALIVE'));
  else if (liveness.kind === 'refused') CustomAlert(liveness.message);
  if (liveness.kind !== 'alive') return;
  registrationPhotosUploadStore.base64image = base64;
  await send();
}

const openCamera = () =>
  RouterDirector(RouteConstants.UTILS_CAMERA, { isFront: true, cameraType: 'selfie', cameraAction: take });

function goOn(): void {
  if (borrowerStore.imageIdUpload === null) CustomAlert(t('registerAsBorrowerEmptyPicture'));
  else RouterDirector(RouteConstants.SIGN_UP);
}

/** The selfie as a step of its own, before the one-page form. */
export function SignUpBorrowerProfilePicture() {
  useEffect(() => {
    resetStore(borrowerStore, ['referenceConfig', 'passwordConfig']);
    resetStore(selfieUpload);
    OTPStore.reffno = NumberGeneratorMillis();
  }, []);
  return (
    <CredentialForm
      title="register_as_borrower"
      heading="registerAsBorrowerProfilPicturePageText_upper1"
      showHomeButton={false}
      onSubmit={goOn}
    >
      <SelfieProgress retry={() => void send()} />
      <ButtonV2 invertColor textLabel={t('camera_take')} buttonRounded={10} action={openCamera} />
    </CredentialForm>
  );
}
