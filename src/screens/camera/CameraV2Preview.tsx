/*
 * Shows the photo in the slot of the current step and leads either on to the step's next page or
 * back to the camera. The outer component finds the step and the inner one draws it, both from the
 * table that CameraV2 uses. `fromWhere` travels along with each forward move, so the camera comes
 * back at the same step.
 */
import { observer } from 'mobx-react-lite';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { editableFlagStore } from '../../core/stores/editableFlagStore';
import { PhotoPreview } from '../../features/capture/PhotoPreview';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { usePhoto } from '../../features/capture/usePhoto';
import { t } from '../../i18n/t';
import { stepOf } from './cameraV2Steps';

/** Shows the picture just taken, or the one that the server holds, to be used or taken anew. */
export function CameraV2Preview({ data }: ScreenParams['CameraV2Preview']) {
  // Settled here so that Preview can call usePhoto unconditionally: hooks may not stand behind an
  // early return.
  const step = stepOf(data?.fromWhere);
  return step ? <Preview step={step} fromWhere={data?.fromWhere} /> : null;
}

interface Props {
  step: NonNullable<ReturnType<typeof stepOf>>;
  fromWhere: NonNullable<ScreenParams['CameraV2']['data']>['fromWhere'];
}

/**
 * An observer, so that the page follows the stores it reads while drawing, such as the flag that
 * locks the ID card.
 */
const Preview = observer(function Preview({ step, fromWhere }: Props) {
  const { address } = usePhoto(step.slot);
  const go = (to: 'CAMERAV2' | Props['step']['next']) => RouterDirector(to, { data: { fromWhere } });
  // Only the ID card can be locked: while its flag is off, no retake is handed to the page. The
  // selfie can be taken anew at any time.
  const isLocked = step.slot === registrationPhotosUploadStore.ktp && !editableFlagStore.idFotoKtp;
  return (
    <PhotoPreview
      title={t(step.title)}
      address={address}
      question={t(step.question)}
      useLabel={t('LABEL_GLOBAL_USE')}
      use={() => go(step.next)}
      retake={isLocked ? undefined : () => go('CAMERAV2')}
      back={PagePop}
      fills={step.slot === registrationPhotosUploadStore.selfie}
    />
  );
});
