import { AppConstants } from '../../core/appConstants';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { editableFlagStore } from '../../core/stores/editableFlagStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { registrationPhotosUploadStore } from '../../core/stores/registrationPhotosUploadStore';
import { t } from '../../i18n/t';

type PhotoStep = 'DATA_PERSONAL' | 'DATA_USAHA' | 'DATA_EMPLOYMENT' | 'SIGNUP_BORROWER_PHOTOS';

/** What the photo screens are opened with, as `{ data: PhotoStepParams }`. */
export interface PhotoStepParams {
  /** Which photo the screen is for. */
  fromWhere?: PhotoStep;
  /** The card could not be read: the camera's back button leads home. */
  isFromFailedOCR?: boolean;
}

type PhotoSetUp = Partial<typeof registrationPhotosUploadStore> & { TypeData: string };

const { DATA_PERSONAL, DATA_EMPLOYMENT, SIGNUP_BORROWER_PHOTOS } = AppConstants;

/** What each photo needs in the store. The content types are what the server knows them by. */
const setUps: Partial<Record<PhotoStep, () => PhotoSetUp>> = {
  [DATA_PERSONAL]: () => ({
    TypeCamera: 'back',
    TypeData: DATA_PERSONAL,
    header: t('LABEL_GLOBAL_PHOTO_EKTP'),
    photoName: 'DATA_KTP',
    contentType: 'image/png',
    photoId: onBoardingBorrowerStore.idFotoKtp,
    suggestion: t('LABEL_GLOBAL_FOTO_KTP'),
    editableFlagStore: editableFlagStore.idFotoKtp,
    isFullScreen: false,
  }),
  [DATA_EMPLOYMENT]: () => ({
    TypeCamera: 'back',
    TypeData: DATA_EMPLOYMENT,
    header: t('LABEL_ID_CARD_PEKERJAAN'),
    photoName: DATA_EMPLOYMENT,
    contentType: 'image/png',
    photoId: dformDataEmployeeStore.employeeCardId,
    suggestion: t('LABEL_GLOBAL_FOTO_CLEAR'),
    editableFlagStore: true,
  }),
  [SIGNUP_BORROWER_PHOTOS]: () => ({
    TypeCamera: 'front',
    TypeData: 'IMG_PROFILE_PICT_',
    header: t('SIGN_UP_SELFIE'),
    photoName: 'IMG_PROFILE_PICT_',
    contentType: 'image/jpg',
    photoId: borrowerStore.imageIdUpload ?? '',
    suggestion: t('LABEL_GLOBAL_FOTO_CLEAR'),
    editableFlagStore: true,
    isFullScreen: true,
  }),
};

/** Prepares the store for one photo. A picture taken for another one doesn't stay: it must never be saved as this. */
export function setUpPhoto(fromWhere?: PhotoStep): void {
  const setUp = fromWhere && setUps[fromWhere]?.();
  if (!setUp) return;
  if (registrationPhotosUploadStore.TypeData !== setUp.TypeData) registrationPhotosUploadStore.base64image = false;
  Object.assign(registrationPhotosUploadStore, setUp);
}

/** Forgets the photo in progress. */
export async function cleanPhotoStore(): Promise<void> {
  Object.assign(registrationPhotosUploadStore, {
    base64image: false,
    header: '',
    contentType: '',
    photoName: '',
    photoId: '',
    TypeCamera: '',
    suggestion: '',
    isFullScreen: false,
  });
}

/** The form that takes the accepted picture. */
export const formAfterPhoto: Partial<Record<PhotoStep, 'UPL_DATA_PERSONAL' | 'SIGN_UP'>> = {
  [DATA_PERSONAL]: RouteConstants.UPL_DATA_PERSONAL,
  [SIGNUP_BORROWER_PHOTOS]: RouteConstants.SIGN_UP,
};
