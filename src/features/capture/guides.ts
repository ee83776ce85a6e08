import type { ImageSourcePropType } from 'react-native';
import { Images } from '../../components/theme/images';
import type { TextKey } from '../../i18n/texts';
import type { CameraGuide } from './PhotoSlot';

interface Guide {
  /** A square drawing in the middle of the camera's picture, `size` times as wide as the screen. */
  outline: { picture: ImageSourcePropType; size: number };
  hint: TextKey;
  /** Asked over the picture that was taken. */
  question: TextKey;
}

/** What helps to take a good photo, by its subject. */
export const guides: Record<CameraGuide, Guide> = {
  rectangle: {
    outline: { picture: Images.OverlayCamera, size: 200 / 360 },
    hint: 'LABEL_GLOBAL_FOTO_CLEAR',
    question: 'camera_clear',
  },
  paper: {
    outline: { picture: Images.OverlayCamera, size: 200 / 360 },
    hint: 'camera_paper',
    question: 'camera_readable',
  },
  selfie: {
    outline: { picture: Images.FaceBody, size: 1.8 },
    hint: 'LABEL_GLOBAL_FOTO_CLEAR',
    question: 'camera_clear',
  },
  card: {
    outline: { picture: Images.Card, size: 2.4 },
    hint: 'LABEL_GLOBAL_FOTO_CLEAR',
    question: 'camera_readable',
  },
  KTP: {
    outline: { picture: Images.IdCard, size: 1.4 },
    hint: 'LABEL_GLOBAL_FOTO_KTP',
    question: 'camera_readable',
  },
};
