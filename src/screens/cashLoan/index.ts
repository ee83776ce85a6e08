export { Checklist, DataAddFamily, DataBankUPL, DataFamily } from './Checklist';
export { UplDataContacts, UplDataPhotos } from './lastSteps';
export { CreateLoanUPLREAL } from './loan';
export {
  DataPersonalUPL1,
  DataPersonalUPL2,
  DataPersonalUPL3,
  DataPersonalUplZipCode,
  UplDataEmployee1,
  UplDataEmployee2,
  UplDataEmployee3,
} from './older';
export { UplDataBank, UplDataJob, UplDataPersonalInformation } from './screens';
export { CreateLoanUPL, CreateLoanUPLConfirmation, CreateLoanUPLNoLogin } from './simulation';
export { UplDataPersonal } from './UplDataPersonal';
export { ReviewDataFoto, ReviewDataMultiplePhotos } from './upgrade/documents';
export {
  ReviewDataBank,
  ReviewDataInformasiPribadi,
  ReviewDataKontakKeluarga,
  ReviewDataPekerjaan,
  ReviewDataPribadi,
} from './upgrade/reviews';
export { UpgradePaguNavigatorUPL } from './upgrade/UpgradePaguNavigatorUPL';
export { UpgradePaguUPLHome } from './upgrade/UpgradePaguUPLHome';
