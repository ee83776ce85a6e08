// The composed parts of the kit by the names that other teams use. What one part does for several names stands under
// each. Nothing here imports this file: a screen takes what it needs from where it stands.

export { Dialog as NotificationModal } from './components/Dialog';
export { HeaderPlain } from './components/headers/HeaderPlain';
export { BankPopUp } from './components/home/BankPopUp';
export { FooterDashboard } from './components/home/FooterDashboard';
export { FooterHelp } from './components/home/FooterHelp';
export { HeaderTKB } from './components/home/HeaderTKB';
export { InputTextPasswordPopup } from './components/InputTextPasswordPopup';
export { Card } from './components/kept/Card';
export { ConfirmationModal, ConfirmationModalBank } from './components/kept/ConfirmationModal';
export { Datepicker, DatepickerFromTo, DatepickerNew } from './components/kept/Datepicker';
export { Header } from './components/kept/Header';
export { Header2Icon } from './components/kept/Header2Icon';
export { HeaderDashboard } from './components/kept/HeaderDashboard';
export { HeaderDashboardBorrower } from './components/kept/HeaderDashboardBorrower';
export { HeaderIcon } from './components/kept/HeaderIcon';
export { HeaderKelvoraLogo } from './components/kept/HeaderKelvoraLogo';
export { HeaderMenuDashboard } from './components/kept/HeaderMenuDashboard';
export { HeaderMyAccount } from './components/kept/HeaderMyAccount';
export { HeaderPlainCamera } from './components/kept/HeaderPlainCamera';
export { HeaderPlainV2 } from './components/kept/HeaderPlainV2';
export { HeaderText } from './components/kept/HeaderText';
export { HiddenAvailableCash } from './components/kept/HiddenAvailableCash';
export { ImageProfile } from './components/kept/ImageProfile';
export { InputTextCurrency } from './components/kept/InputTextCurrency';
export { LoadingScreen } from './components/kept/LoadingScreen';
export { Radio } from './components/kept/Radio';
export { TermConditionBank } from './components/kept/TermConditionBank';
export { TextHideAble } from './components/kept/Text';
export { TextIcon } from './components/kept/TextIcon';
export { Tutorial } from './components/kept/Tutorial';
export { AlertWithIconV2 } from './components/overlays/AlertWithIconV2';
export { ImagePopUp } from './components/overlays/ImagePopUp';
export { OfflineHeaderIndicator } from './components/overlays/OfflineHeaderIndicator';
export { ProgressBar } from './components/ProgressBar';
export {
  LabelledInput as InputTextIcon,
  LabelledInput as InputTextIconV2,
  LabelledInput as InputTextPrimary,
  LabelledInput as InputTextPrimary2,
  LabelledInput as InputTextPrimaryNew,
} from './components/parts/LabelledInput';
export { PickerFlatlist, PickerPopup } from './components/parts/PickerPopup';
export { CheckBox, RadioV2 } from './components/parts/Radio';
export {
  TextPlaceHolder,
  TextPlaceHolder as TextPlaceHolderNew,
  TextPlaceHolder as TextPlaceHolderV2,
} from './components/parts/TextPlaceHolder';
export { SwiperDashboard, SwiperDashboard as SwiperDashboardNew } from './components/SwiperDashboard';
export { TermCondition } from './components/terms/TermCondition';
export { TermConditionOneLine } from './components/terms/TermConditionOneLine';
export { TermConditionOneLineWithCheck } from './components/terms/TermConditionOneLineWithCheck';
export { CustomAlert } from './core/kept/namedDialogs';
export { PhotoUploader } from './features/capture/PhotoUploader';
export { TermConditionAndVersion } from './features/serverTexts/TermConditionAndVersion';
export { HeaderUPL } from './screens/cashLoan/HeaderUPL';
