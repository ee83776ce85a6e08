import { borrowerStore } from '../../core/stores/borrowerStore';
import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { idIn, type PhotoSlot } from './PhotoSlot';

/** The photos that several products ask for. The content types are what the server knows them by. */
export const registrationPhotosUploadStore = {
  ktp: {
    name: 'DATA_KTP',
    title: 'LABEL_FOTO_KTP',
    guide: 'KTP',
    contentType: 'image/png',
    ofProduct: true,
    waitsAs: 'DATA_PERSONAL',
    id: idIn(onBoardingBorrowerStore, 'idFotoKtp'),
  },
  business: {
    name: 'DATA_USAHA',
    title: 'LABEL_DATA_USAHA',
    subject: 'UP_PLAFON_PULSA_TMPT_USAHA',
    contentType: 'image/png',
    ofProduct: true,
    waitsAs: 'DATA_USAHA',
    id: idIn(dataUsahaStore, 'idFotoUsaha'),
  },
  employeeCard: {
    name: 'DATA_EMPLOYMENT',
    title: 'LABEL_ID_CARD_PEKERJAAN',
    guide: 'card',
    contentType: 'image/png',
    ofProduct: true,
    waitsAs: 'DATA_EMPLOYMENT',
    id: idIn(dformDataEmployeeStore, 'employeeCardId'),
  },
  /** Taken before there is an account. */
  selfie: {
    name: 'IMG_PROFILE_PICT_',
    title: 'SIGN_UP_SELFIE',
    withoutPlace: true,
    id: idIn(borrowerStore, 'imageIdUpload'),
  },
} satisfies Record<string, PhotoSlot>;
