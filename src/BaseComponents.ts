// The base parts of the kit by the names that other teams use. What one part does for several names stands under each.
// Nothing here imports this file: a screen takes what it needs from where it stands.
export { ActivityIndicator } from './components/ActivityIndicator';
export { Badge } from './components/Badge';
export { Button } from './components/buttons/Button';
export { FilledButton as ButtonV2, FilledButton as ButtonV3 } from './components/buttons/FilledButton';
export { Dialog as PopupDialog, Dialog as SlideModal } from './components/Dialog';
export { Icon } from './components/Icon';
export { Image } from './components/Image';
export { BoxContainer } from './components/kept/BoxContainer';
export { ChatContainer } from './components/kept/ChatContainer';
export { Body, Column, Container, Row, Section } from './components/kept/Container';
export { ChartAxis } from './components/kept/charts/ChartAxis';
export { ChartBar } from './components/kept/charts/ChartBar';
export { ChartLine } from './components/kept/charts/ChartLine';
export { ChartPie } from './components/kept/charts/ChartPie';
export { InputTextNew, InputTextOTP } from './components/kept/InputText';
export { TextDefaultCustom } from './components/kept/Text';
export { PageContainer } from './components/PageContainer';
export { InputText } from './components/parts/InputText';
export { LabelledInput as InputTextNoTitle } from './components/parts/LabelledInput';
export { Modal } from './components/parts/Modal';
export { PickerFlatlist as PickerFlatlistV2 } from './components/parts/PickerPopup';
export { Switch } from './components/Switch';
export { Text } from './components/Text';
export { TextRecognition, TextRecognition as TextRecognitionV2 } from './features/idCard/TextRecognition';
export { FaceDetection } from './features/kept/FaceDetection';
export { QRScanner } from './features/kept/QRScanner';
