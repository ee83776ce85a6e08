import { clearDataAsyncStoreOCRktp } from '../../core/clearDataAsyncStoreOCRktp';
import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { photos } from '../../features/capture/photos';
import {
  businessRows,
  cashLoanDomicile,
  createSection,
  domicileSection,
  personalLocks,
  personalRows,
  withProduct,
} from '../../features/registration';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The sections of the phone-credit trader. */

export const personal = createSection({
  name: 'personal',
  draft: onBoardingBorrowerStore,
  rows: { ...personalRows, kodeReferral: { load: 'referralCode' } },
  locks: personalLocks,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_PERSONAL_DATA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_PERSONAL_DATA],
  sends: withProduct,
  photo: photos.ktp,
  onSaved: clearDataAsyncStoreOCRktp,
});

export const business = createSection({
  name: 'business',
  draft: dataUsahaStore,
  rows: businessRows,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_DATA_USAHA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_DATA_USAHA],
  sends: withProduct,
  photo: photos.business,
});

export const domicile = domicileSection({ ...cashLoanDomicile, draft: onBoardingBorrowerStore, opensEmpty: true });
