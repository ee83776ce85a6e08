export { Checklist } from './Checklist';
export { CreateLoan } from './CreateLoan';
export { CreditCard } from './CreditCard';
export { Disclaimer } from './Disclaimer';
export { Camera64, DocumentList, Photos, PhotoWithNumber, Viewer } from './documents';
export { CardPhoto, EmployeeCardPhoto, SectionPhoto } from './photos';
export {
  AddDataFamily,
  DataBank,
  DataDomicile,
  DataEmployee1,
  DataEmployee2,
  DataEmployee3,
  DataFamily,
  DataPersonal1,
  DataPersonal2,
  DataPersonal3,
} from './registration';
