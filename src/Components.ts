// The composed parts of the kit by the names that other teams use. What one part does for several names stands under
// each. Nothing here imports this file: a screen takes what it needs from where it stands.
export { Card } from './components/Card';
export { Datepicker, DatepickerFromTo, DatepickerNew } from './components/Datepicker';
export { Dialog as NotificationModal } from './components/Dialog';
export { Header } from './components/headers/Header';
export { Header2Icon } from './components/headers/Header2Icon';
export { HeaderIcon } from './components/headers/HeaderIcon';
export { HeaderKelvoraLogo } from './components/headers/HeaderKelvoraLogo';
export { HeaderMyAccount } from './components/headers/HeaderMyAccount';
export { HeaderPlain } from './components/headers/HeaderPlain';
export { HeaderPlainCamera } from './components/headers/HeaderPlainCamera';
export { HeaderPlainV2 } from './components/headers/HeaderPlainV2';
export { HeaderText } from './components/headers/HeaderText';
export { BankPopUp } from './components/home/BankPopUp';
export { FooterDashboard } from './components/home/FooterDashboard';
export { FooterHelp } from './components/home/FooterHelp';
export { HeaderDashboard } from './components/home/HeaderDashboard';
export { HeaderDashboardBorrower } from './components/home/HeaderDashboardBorrower';
export { HeaderMenuDashboard } from './components/home/HeaderMenuDashboard';
export { HeaderTKB } from './components/home/HeaderTKB';
export { HiddenAvailableCash } from './components/home/HiddenAvailableCash';
export { Tutorial } from './components/home/Tutorial';
export { ImageProfile } from './components/ImageProfile';
export { InputTextCurrency } from './components/InputTextCurrency';
export { InputTextPasswordPopup } from './components/InputTextPasswordPopup';
export {
  LabelledInput as InputTextIcon,
  LabelledInput as InputTextIconV2,
  LabelledInput as InputTextPrimary,
  LabelledInput as InputTextPrimary2,
  LabelledInput as InputTextPrimaryNew,
} from './components/LabelledInput';
export { AlertWithIconV2 } from './components/overlays/AlertWithIconV2';
export { ConfirmationModal, ConfirmationModal as ConfirmationModalBank } from './components/overlays/ConfirmationModal';
export { ImagePopUp } from './components/overlays/ImagePopUp';
export { LoadingScreen } from './components/overlays/LoadingScreen';
export { OfflineHeaderIndicator } from './components/overlays/OfflineHeaderIndicator';
export { PickerFlatlist, PickerPopup } from './components/PickerPopup';
export { ProgressBar } from './components/ProgressBar';
export { CheckBox, Radio, RadioV2 } from './components/Radio';
export { SwiperDashboard, SwiperDashboard as SwiperDashboardNew } from './components/SwiperDashboard';
export { TextHideAble } from './components/Text';
export { TextIcon } from './components/TextIcon';
export {
  TextPlaceHolder,
  TextPlaceHolder as TextPlaceHolderNew,
  TextPlaceHolder as TextPlaceHolderV2,
} from './components/TextPlaceHolder';
export { TermCondition } from './components/terms/TermCondition';
export { TermConditionBank } from './components/terms/TermConditionBank';
export { TermConditionOneLine } from './components/terms/TermConditionOneLine';
export { TermConditionOneLineWithCheck } from './components/terms/TermConditionOneLineWithCheck';
export { CustomAlert } from './core/overlays/CustomAlert';
export { PhotoUploader } from './features/capture/PhotoUploader';
export { TermConditionAndVersion } from './features/serverTexts/TermConditionAndVersion';
export { HeaderUPL } from './screens/cashLoan/HeaderUPL';
