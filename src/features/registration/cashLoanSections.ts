import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { photoSaved } from '../capture/Photo';
import { photos } from '../capture/photos';
import { countBefore, id, rupiah } from './conversions';
import { createSection, withProduct, withUsername } from './createSection';
import { cardSaved, personalLocks, personalRows } from './personalRows';

// Two sections of the cash loan. Its steps and the checklist that it shares with the trader both open them.

/** Who the borrower is and where he lives, in one record. */
export const cashLoanPersonal = createSection({
  name: 'personal',
  draft: onBoardingBorrowerStore,
  rows: {
    ...personalRows,
    // Typed anew on every visit.
    kodeReferral: { save: 'referralCode' },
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
  locks: personalLocks,
  load: [postAPIEncryptV2, Endpoints.SHOW_PERSONAL_DATA_UPL],
  save: [postAPIEncryptV2, Endpoints.SAVE_PERSONAL_DATA_UPL],
  sends: withProduct,
  tracks: status => appsFlyerTrackStatus('ksv_reg_personal_data', status),
  onSaved: cardSaved(photos.ktp),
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
  tracks: status => appsFlyerTrackStatus('ksv_reg_employment', status),
  onSaved: () => photoSaved(photos.employeeCard),
});
