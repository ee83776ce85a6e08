import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import type { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { bankSection } from './BankPage';
import { accountName, id } from './conversions';
import { createContacts } from './createContacts';
import { createSection, type SectionSettings } from './createSection';
import { personalData } from './personalData';

// The sections of the cash loan. Its steps and the checklist that it shares with the trader both open them.

/** What stands on the ID card, as an older form has it alone. */
export const cashLoanCard = {
  ...personalData,
  rows: {
    ...personalData.rows,
    name: { load: 'nama', save: 'nama', as: accountName },
    // Typed anew on every visit.
    kodeReferral: { save: 'referralCode' },
  },
  closed: ['name'],
  load: [postAPIEncryptV2, Endpoints.SHOW_PERSONAL_DATA_UPL],
  save: [postAPIEncryptV2, Endpoints.SAVE_PERSONAL_DATA_UPL],
  tracks: status => appsFlyerTrackStatus('ksv_reg_personal_data', status),
} satisfies SectionSettings<typeof onBoardingBorrowerStore>;

/** Who the borrower is and where he lives, in one record. */
export const cashLoanPersonal = createSection({
  ...cashLoanCard,
  rows: {
    ...cashLoanCard.rows,
    streetName2: 'alamatDom',
    rt2: 'rtDom',
    rw2: 'rwDom',
    province2: 'provinsiDom',
    city2: { load: 'kabupatenDom', save: 'kotaDom' },
    subDistrict2: 'kecamatanDom',
    village2: 'kelurahanDom',
    zipCode2: 'kodePosDom',
    statusTempatTinggal: {},
    statusTempatTinggalVal: { load: 'statusKepemilikanRumahIdDom', save: 'statusKepemilikanRumahIdDom', as: id },
    lamaTinggal: {},
    lamaTinggalVal: { load: 'lamaTinggalIdDom', save: 'lamaTinggalIdDom', as: id },
    education: {},
    educationVal: { load: 'educationLevelIdDom', save: 'educationLevelIdDom', as: id },
    motherName: 'namaIbuDom',
  },
});

const bank = bankSection({
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  locks: ['accountNumber', 'bankNameVal'],
  tracks: status => appsFlyerTrackStatus('ksv_reg_bank', status),
});

export const cashLoanBank = {
  ...bank,
  // A bank without an account isn't settled.
  isLocked: (field: string) => bank.isLocked('accountNumber') && bank.isLocked(field),
};

export const cashLoanContacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
  least: 3,
  most: 4,
  oneFriend: true,
  products: ['KASVIRO_FORM'],
  tracks: status => appsFlyerTrackStatus('ksv_reg_family_contact', status),
});
