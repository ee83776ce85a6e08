import { observer } from 'mobx-react-lite';
import { Images } from '../../components/theme/images';
import { AppConstants } from '../../core/appConstants';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { useOnTop } from '../../core/navigation/useOnTop';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { toggleIconAlert } from '../../core/overlays/toggleIconAlert';
import { registrationPhotosUploadStore } from '../../core/stores/registrationPhotosUploadStore';
import { checkAlive } from '../../features/capture/checkAlive';
import { cutCard } from '../../features/capture/cutCard';
import { GuidedCamera } from '../../features/capture/GuidedCamera';
import { cleanPhotoStore, setUpPhoto } from '../../features/capture/photoSteps';
import { t } from '../../i18n/t';
import type { Picture } from '../../platform/abilities';
import { picture } from '../../platform/picture';

/** Takes the ID card, cut out along its guide, or the sign-up's selfie, which must show a living person. */
export const CameraV2 = observer(function CameraV2({ data }: ScreenParams['CameraV2']) {
  const fromWhere = data?.fromWhere;
  const isCard = fromWhere === AppConstants.DATA_PERSONAL;
  const store = registrationPhotosUploadStore;
  useOnTop(() => {
    void cleanPhotoStore();
    setUpPhoto(fromWhere);
  });

  function accept(base64: string) {
    store.base64image = base64;
    RouterDirector(RouteConstants.CAMERAV2_PREVIEW, { data: { fromWhere } });
  }

  async function takeSelfie({ uri }: Picture) {
    const { base64 } = await picture.prepare(uri, { width: 1400, quality: 0.8 });
    const answer = await checkAlive(base64);
    if (answer.kind === 'refused') CustomAlert(answer.message);
    else if (answer.kind === 'notAlive') {
      toggleIconAlert(true, Images.IcoFailed, t('LABEL_PHOTO_UPLOADED_FAIL'), t('SELFIE_NOT_ALIVE'));
    } else if (answer.kind === 'alive') {
      accept(base64);
      toggleIconAlert(true, Images.IcoCheck, t('LABEL_PHOTO_UPLOADED_TITLE'));
    }
  }

  function goBack() {
    if (data?.isFromFailedOCR) {
      RouterDirector(RouteConstants.DASHBOARD_BORROWER);
      return;
    }
    if (isCard) setUpPhoto(AppConstants.DATA_EMPLOYMENT);
    PagePop();
  }

  return (
    <GuidedCamera
      title={store.header}
      hint={store.suggestion}
      facing={isCard ? 'back' : 'front'}
      guide={isCard ? Images.overlayKTPV2 : undefined}
      onBack={goBack}
      onPicture={isCard ? async (photo, screen) => accept(await cutCard(photo, screen)) : takeSelfie}
    />
  );
});
