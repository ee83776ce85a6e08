/*
 * Holds, for each thing the guided camera can take, the photo slot, the texts, the side of the
 * phone and the page that follows. CameraV2 and CameraV2Preview both look their step up here,
 * which keeps them on the same slot. `guide` also decides the handling: with one the picture is
 * cut as a card, without one it is checked as a selfie.
 */
import { Images } from '../../components/theme/images';
import { AppConstants } from '../../core/appConstants';
import { guides } from '../../features/capture/guides';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';

/** What the guided camera can take, by `fromWhere`. The form that follows sends the photo. */
export const steps = {
  [AppConstants.DATA_PERSONAL]: {
    slot: registrationPhotosUploadStore.ktp,
    title: 'LABEL_GLOBAL_PHOTO_EKTP',
    hint: 'LABEL_GLOBAL_FOTO_KTP',
    question: 'camera_readable',
    facing: 'back',
    guide: Images.overlayKTPV2,
    outline: undefined,
    next: 'UPL_DATA_PERSONAL',
  },
  [AppConstants.SIGNUP_BORROWER_PHOTOS]: {
    slot: registrationPhotosUploadStore.selfie,
    title: 'SIGN_UP_SELFIE',
    hint: 'LABEL_GLOBAL_FOTO_CLEAR',
    question: 'camera_clear',
    facing: 'front',
    guide: undefined,
    outline: guides.selfie.outline,
    next: 'SIGN_UP',
  },
} as const;

/**
 * The default stands in for undefined only. A name outside the table gives undefined, which
 * callers must handle before they read a slot.
 */
export const stepOf = (fromWhere: string = AppConstants.DATA_PERSONAL) =>
  fromWhere in steps ? steps[fromWhere as keyof typeof steps] : undefined;
