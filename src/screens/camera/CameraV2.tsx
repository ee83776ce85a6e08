/*
 * Runs the guided camera for the step that `fromWhere` picks, puts the picture into that step's
 * photo slot and opens the preview. A step with a guide has its picture cut by cutCard; one
 * without goes through takeSelfie, which asks checkAlive first. Both ways end in `accept`.
 */
import { Images } from '../../components/theme/images';
import { tell } from '../../core/dialogs';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { toggleIconAlert } from '../../core/overlays/toggleIconAlert';
import { checkAlive } from '../../features/capture/checkAlive';
import { cutCard } from '../../features/capture/cutCard';
import { GuidedCamera } from '../../features/capture/GuidedCamera';
import { photoOf } from '../../features/capture/Photo';
import { t } from '../../i18n/t';
import type { Picture } from '../../platform/abilities';
import { dropPicture, pictureAsBase64, preparePicture } from '../../platform/camera/picture';
import { stepOf } from './cameraV2Steps';

/** Takes the ID card, cut out along its guide, or the sign-up's selfie, which must show a living person. */
export function CameraV2({ data }: ScreenParams['CameraV2']) {
  // A missing `fromWhere` means the ID card; one that is not in the table gives no step, and the
  // screen draws nothing.
  const step = stepOf(data?.fromWhere);

  async function accept(picture: Picture) {
    if (!step) return;
    // Awaited before the move, because the preview gets no picture handed over: it looks into the
    // same slot, found by the same `fromWhere`.
    await photoOf(step.slot).take(picture);
    RouterDirector('CAMERAV2_PREVIEW', { data: { fromWhere: data?.fromWhere } });
  }

  async function takeSelfie(photo: Picture) {
    // The reduced picture is both the one that is checked and the one that is kept.
    const selfie = await preparePicture(photo, { width: 1400, quality: 0.8 });
    const answer = await checkAlive(await pictureAsBase64(selfie.uri));
    // Only a living face goes on to `accept`; after any other answer nobody needs the prepared
    // picture.
    if (answer.kind !== 'alive') dropPicture(selfie);
    if (answer.kind === 'refused') tell(answer.message);
    else if (answer.kind === 'notAlive') {
      toggleIconAlert(true, Images.IcoFailed, t('LABEL_PHOTO_UPLOADED_FAIL'), t('SELFIE_NOT_ALIVE'));
    } else if (answer.kind === 'alive') {
      // The success is told once the slot has taken the picture, so a `take` that throws shows no
      // check mark.
      await accept(selfie);
      toggleIconAlert(true, Images.IcoCheck, t('LABEL_PHOTO_UPLOADED_TITLE'));
    }
  }

  if (!step) return null;
  return (
    <GuidedCamera
      title={t(step.title)}
      hint={t(step.hint)}
      facing={step.facing}
      guide={step.guide}
      outline={step.outline}
      onBack={() => (data?.isFromFailedOCR ? RouterDirector('DASHBOARD_BORROWER') : PagePop())}
      onPicture={step.guide ? async (photo, screen) => accept(await cutCard(photo, screen)) : takeSelfie}
    />
  );
}
