import { clearDataAsyncStoreOCRktp } from '../../core/clearDataAsyncStoreOCRktp';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { photos } from '../capture/photos';
import { bankSection } from './BankPage';
import { accountName, countBefore, id, rupiah } from './conversions';
import { createContacts } from './createContacts';
import { createSection, type SectionSettings, withProduct, withUsername } from './createSection';
import { personalLocks, personalRows } from './personalRows';

// The sections of the cash loan. Its steps and the checklist that it shares with the trader both open them.

/** What stands on the ID card, as an older form has it alone. */
export const cashLoanCard = {
  name: 'personal',
  draft: onBoardingBorrowerStore,
  rows: {
    ...personalRows,
    name: { load: 'nama', save: 'nama', as: accountName },
    // Typed anew on every visit.
    kodeReferral: { save: 'referralCode' },
  },
  locks: personalLocks,
  closed: ['name'],
  photo: photos.ktp,
  load: [postAPIEncryptV2, Endpoints.SHOW_PERSONAL_DATA_UPL],
  save: [postAPIEncryptV2, Endpoints.SAVE_PERSONAL_DATA_UPL],
  sends: withProduct,
  onLoaded: () => netcoreTrackStatus('on personal data', 'SUCCESS'),
  tracks: status => appsFlyerTrackStatus('ksv_reg_personal_data', status),
  onSaved: clearDataAsyncStoreOCRktp,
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

export const employment = createSection({
  name: 'employment',
  draft: dformDataEmployeeStore,
  rows: {
    employeeCardId: { load: 'employeeCardId', save: 'employeeCardId', as: id },
    officeName: 'officeName',
    industry: 'industry',
    salary: { load: 'salary', save: 'salary', as: rupiah },
    salaryPaymentDate: 'salaryPaymentDate',
    streetName: 'officeAddress',
    rt: 'officeAddressRt',
    rw: 'officeAddressRw',
    province: 'officeAddressProvince',
    city: 'officeAddressCity',
    subDistrict: 'officeAddressSubdistrict',
    village: 'officeAddressVillage',
    zipCode: 'officeAddressPostCode',
    job: {},
    jobId: { load: 'positionId', save: 'positionId', as: id },
    officePhone: 'officePhone',
    employmentStatus: {},
    employmentStatusId: { load: 'employmentStatusId', save: 'employmentStatusId', as: id },
    // "3 TAHUN,11 BULAN"
    workExperienceYearName: { load: 'workingExperience', as: countBefore('TAHUN') },
    workExperienceMonthName: { load: 'workingExperience', as: countBefore('BULAN') },
  },
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_EMPLOYMENT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_EMPLOYMENT],
  sends: () => {
    const { workExperienceYearName: years, workExperienceMonthName: months } = dformDataEmployeeStore;
    const workingExperience = `${years} TAHUN,${months} BULAN`;
    return { ...withUsername(), employeeCategory: 'NAME_TAG', workingExperience };
  },
  photo: photos.employeeCard,
  onLoaded: () => netcoreTrackStatus('on employee data', 'SUCCESS'),
  tracks: status => appsFlyerTrackStatus('ksv_reg_employment', status),
});

export const cashLoanBank = bankSection({
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  locks: ['accountNumber', 'bankNameVal'],
  onLoaded: () => netcoreTrackStatus('on bank data', 'SUCCESS'),
  tracks: status => appsFlyerTrackStatus('ksv_reg_bank', status),
});

export const cashLoanContacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
  least: 3,
  most: 4,
  oneFriend: true,
  onLoaded: () => netcoreTrackStatus('on contacts data', 'SUCCESS'),
  tracks: status => appsFlyerTrackStatus('ksv_reg_family_contact', status),
});
