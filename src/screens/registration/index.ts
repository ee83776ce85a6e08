export { DataBank, DataBankUPL } from './bank';
export { DataFamily1, DataKerabatAddList } from './contacts';
export { DataBusiness1, DataPersonal1, DataPersonal2, DataPersonal3, OnBoardingBorrowerDataAlamat } from './forms';
export { RegistrationNavigator } from './RegistrationNavigator';
