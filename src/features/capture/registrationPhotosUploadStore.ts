import { productInProgress } from '../../core/productInProgress';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { hasPhotoId, onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { idIn, type PhotoId, type PhotoSlot } from './PhotoSlot';

/** The first photo of a section takes the place of none. */
const orNone = (id: PhotoId, none: () => '' | null = () => null): PhotoId => ({
  get value() {
    return hasPhotoId(id.value) ? id.value : none();
  },
  change: id.change,
});

const isCashLoan = () => productInProgress().codeName === 'KASVIRO_FORM';

/** The photos that several products ask for, and where their ids are. The content types are what the server knows them by. */
export const registrationPhotosUploadStore = {
  ktp: {
    name: 'DATA_KTP',
    // There is one card, though some products send it by another name.
    key: 'DATA_KTP',
    title: 'LABEL_FOTO_KTP',
    hint: 'LABEL_GLOBAL_FOTO_KTP',
    get guide() {
      return isCashLoan() ? 'KTP' : 'card';
    },
    contentType: 'image/png',
    ofProduct: true,
    waitsAs: 'DATA_PERSONAL',
    id: orNone(idIn(onBoardingBorrowerStore, 'idFotoKtp'), () => (isCashLoan() ? '' : null)),
  },
  business: {
    name: 'DATA_USAHA',
    title: 'LABEL_DATA_USAHA',
    subject: 'UP_PLAFON_PULSA_TMPT_USAHA',
    icon: { iconName: 'briefcase' },
    contentType: 'image/png',
    ofProduct: true,
    waitsAs: 'DATA_USAHA',
    id: orNone(idIn(dataUsahaStore, 'idFotoUsaha')),
  },
  employeeCard: {
    name: 'DATA_EMPLOYMENT',
    title: 'LABEL_ID_CARD_PEKERJAAN',
    guide: 'card',
    contentType: 'image/png',
    ofProduct: true,
    waitsAs: 'DATA_EMPLOYMENT',
    id: orNone(idIn(dformDataEmployeeStore, 'employeeCardId')),
  },
  /** Taken before there is an account. */
  selfie: {
    name: 'IMG_PROFILE_PICT_',
    title: 'SIGN_UP_SELFIE',
    withoutPlace: true,
    id: {
      // Whoever takes the next one may be somebody else, and the account keeps its own.
      get value() {
        return borrowerStore.isSelfieGiven ? null : borrowerStore.imageIdUpload;
      },
      change(imageIdUpload) {
        Object.assign(borrowerStore, { imageIdUpload, isSelfieGiven: false });
      },
    },
  },
} satisfies Record<string, PhotoSlot>;
