export { Checklist } from './Checklist';
export { CreateLoan, CreateLoanNoLogin } from './loan';
export {
  DataAddFamily,
  DataBank,
  DataBusiness,
  DataFamily,
  DataPersonal1,
  DataPersonal2,
  DataPersonal3,
  DataPhotos,
} from './registration';
