import { useState } from 'react';
import { Button } from '../../components/buttons/Button';
import { Icon, type IconName } from '../../components/Icon';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { t } from '../../i18n/t';
import type { Picture } from '../../platform/abilities';
import { dropPicture, preparePicture } from '../../platform/camera/picture';
import { shownArea } from './cutCard';
import { GuidedCamera } from './GuidedCamera';
import { guides } from './guides';
import { PhotoPreview } from './PhotoPreview';
import type { CameraGuide } from './PhotoSlot';

interface PhotoCameraProps {
  title?: string;
  hint?: string;
  /** A guide that isn't known draws none. */
  guide: CameraGuide | (string & {});
  startsWithFront?: boolean;
  /** Pixels. */
  width?: number;
  /** From 0 to 1. */
  quality?: number;
  /** The camera's side after a retake; the one in use if not given. */
  retakesWith?: 'back';
  /** The preview has a cross and a check in place of words. */
  signs?: boolean;
  back: () => void;
  use: (photo: Picture) => void;
}

/** Takes a photo and shows it before it is used. */
export function PhotoCamera({
  title = t('camera_title'),
  guide,
  hint,
  startsWithFront = false,
  width = 600,
  quality = 1,
  retakesWith,
  signs,
  back,
  use,
}: PhotoCameraProps) {
  const [facing, setFacing] = useState<'front' | 'back'>(startsWithFront ? 'front' : 'back');
  const [flash, setFlash] = useState(false);
  const [photo, setPhoto] = useState<Picture>();
  const help = guide in guides ? guides[guide as CameraGuide] : undefined;

  if (photo) {
    const retake = () => {
      dropPicture(photo);
      setPhoto(undefined);
      if (retakesWith) setFacing(retakesWith);
    };
    return (
      <PhotoPreview
        title={title}
        address={photo.uri}
        question={t(help?.question ?? 'camera_clear')}
        useLabel={t('PHOTO_OK')}
        use={() => use(photo)}
        retake={retake}
        back={() => {
          dropPicture(photo);
          back();
        }}
        fills
        signs={signs}
      />
    );
  }
  return (
    <GuidedCamera
      title={title}
      hint={hint ?? (help && t(help.hint))}
      outline={help?.outline}
      facing={facing}
      flash={flash}
      onBack={back}
      onPicture={async (taken, screen) =>
        setPhoto(await preparePicture(taken, { crop: screen && shownArea(taken, screen), width, quality }))
      }
      left={
        <Button action={back}>
          <Text textLabel={t('cancel_button')} kind="body" strong textColor={Colors.WHITE} />
        </Button>
      }
      right={
        <>
          <Tool
            label={t(flash ? 'camera_flash_off' : 'camera_flash_on')}
            icon={{ iconType: 'material', iconName: flash ? 'flash-on' : 'flash-off' }}
            action={() => setFlash(!flash)}
          />
          <Tool
            label={t('camera_flip')}
            icon={{ iconType: 'material', iconName: 'refresh' }}
            action={() => setFacing(facing === 'back' ? 'front' : 'back')}
          />
        </>
      }
    />
  );
}

const Tool = ({ label, icon, action }: { label: string; icon: IconName; action: () => void }) => (
  <Button label={label} action={action} buttonSpamAble buttonStyle={{ justifyContent: 'center' }}>
    <Icon {...icon} iconSize={28} iconColor={Colors.WHITE} />
  </Button>
);
