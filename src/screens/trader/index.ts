export { Checklist as registrationNavigator } from './Checklist';
export { CreatePlafon, CreatePlafonResult } from './firstLimit';
export { PaguConfirmation, PaguPinjamanData1, PaguPinjamanData2 } from './increase/forms';
export { PaguUploadFoto } from './increase/photos';
export { CreateLoan, CreateLoanNoLogin } from './loan';
export {
  DataAddFamily as dataKerabatAddList,
  DataBank as dataBank,
  DataBusiness1,
  DataFamily as DataFamily1,
  DataPersonal1,
  DataPersonal2,
  DataPersonal3,
  OnBoardingBorrowerDataAlamat,
} from './registration';
