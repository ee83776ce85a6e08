import { clearDataAsyncStoreOCRktp } from '../../core/clearDataAsyncStoreOCRktp';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { photos } from '../../features/capture/photos';
import {
  bankSection,
  createContacts,
  createSection,
  personalLocks,
  personalRows,
  withProduct,
} from '../../features/registration';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The sections of the collateral loan. */

export const personal = createSection({
  name: 'personal',
  draft: onBoardingBorrowerStore,
  rows: { ...personalRows, validIdCard: { load: 'validPeriod' }, kodeReferral: { load: 'referralCode' } },
  locks: personalLocks,
  load: [postAPIEncryptV2, Endpoints.OMBREVIX_SHOW_PERSONAL_DATA],
  save: [postAPIEncrypt, Endpoints.OMBREVIX_SAVE_PERSONAL_DATA],
  sends: withProduct,
  photo: photos.ktp,
  onSaved: clearDataAsyncStoreOCRktp,
});

export const bank = bankSection({
  load: [postAPIEncrypt, Endpoints.OMBREVIX_SHOW_BANK_DATA],
  save: [postAPIEncrypt, Endpoints.OMBREVIX_SAVE_BANK_DATA],
  locks: ['accountNumber'],
});

export const contacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.OMBREVIX_SHOW_FAMILY_DATA],
  save: [postAPIEncryptV2, Endpoints.OMBREVIX_SAVE_FAMILY_DATA],
  least: 1,
  most: 10,
  oneFriend: true,
});
