import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { photoSaved } from '../../features/capture/Photo';
import { photos } from '../../features/capture/photos';
import {
  businessRows,
  cardSaved,
  createSection,
  id,
  personalLocks,
  personalRows,
  withProduct,
  withUsername,
} from '../../features/registration';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncrypt, postAPIEncryptBackgroundV2, postAPIEncryptV2 } from '../../network/clients';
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
  onSaved: cardSaved(photos.ktp),
});

export const business = createSection({
  name: 'business',
  draft: dataUsahaStore,
  rows: businessRows,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_DATA_USAHA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_DATA_USAHA],
  sends: withProduct,
  onSaved: () => photoSaved(photos.business),
});

/** The address on the ID card, read for the domicile, which may be the same. */
export const cardAddress = createSection({
  name: 'cardAddress',
  draft: onBoardingBorrowerStore,
  rows: {
    streetName: 'alamat',
    rt: 'rt',
    rw: 'rw',
    province: 'provinsi',
    city: 'kabupaten',
    subDistrict: 'kecamatan',
    village: 'kelurahan',
    zipCode: 'kodePos',
  },
  load: [postAPIEncryptBackgroundV2, Endpoints.BORROWER_SHOW_PERSONAL_DATA],
});

/** Its address is asked for anew, so it has no name in the answer; the rest comes back as it was. */
export const domicile = createSection({
  name: 'domicile',
  draft: onBoardingBorrowerStore,
  rows: {
    streetName2: { save: 'alamat' },
    rt2: { save: 'rt' },
    rw2: { save: 'rw' },
    province2: { save: 'provinsi' },
    city2: { save: 'kabupaten' },
    subDistrict2: { save: 'kecamatan' },
    village2: { save: 'kelurahan' },
    zipCode2: { save: 'kodePos' },
    statusTempatTinggal: {},
    statusTempatTinggalVal: { load: 'statusKepemilikanRumahId', save: 'statusKepemilikanRumahId', as: id },
    lamaTinggal: {},
    lamaTinggalVal: { load: 'lamaTinggalId', save: 'lamaTinggalId', as: id },
    education: {},
    educationVal: { load: 'educationLevelId', save: 'educationLevelId', as: id },
    motherName: { save: 'namaIbu' },
  },
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DOMISILI],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_DOMISILI],
  sends: withUsername,
  tracks: status => appsFlyerTrackStatus('ksv_reg_personal_information', status),
});
