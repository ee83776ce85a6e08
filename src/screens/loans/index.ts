export { CreateLoanResult, FarmingLoanResult } from './CreateLoanResult';
export { CreateLoanUPLREAL } from './cashLoan';
export { CreatePlafon, CreatePlafonResult } from './firstLimit';
export { PaguConfirmation, PaguPinjamanData1, PaguPinjamanData2 } from './increase/forms';
export { PaguUploadFoto } from './increase/photos';
export { CreateLoanUPL, CreateLoanUPLConfirmation, CreateLoanUPLNoLogin } from './simulation';
export { CreateLoan, CreateLoanNoLogin } from './traderLoan';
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
