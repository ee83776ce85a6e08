// The base parts of the kit by the names that other teams use. What one part does for several names stands under each.
// Nothing here imports this file: a screen takes what it needs from where it stands.
export { ActivityIndicator } from './components/ActivityIndicator';
export { Badge } from './components/Badge';
export { BoxContainer } from './components/BoxContainer';
export { Button } from './components/Button';
export { ButtonV2, ButtonV3 } from './components/ButtonV2';
export { Body, Column, Container, Row, Section } from './components/Container';
export { ChartAxis } from './components/charts/ChartAxis';
export { ChartBar } from './components/charts/ChartBar';
export { ChartLine } from './components/charts/ChartLine';
export { ChartPie } from './components/charts/ChartPie';
export { Dialog as PopupDialog, Dialog as SlideModal } from './components/Dialog';
export { Icon } from './components/Icon';
export { Image } from './components/Image';
export { InputText, InputTextNew, InputTextOTP } from './components/InputText';
export { LabelledInput as InputTextNoTitle } from './components/LabelledInput';
export { Modal } from './components/Modal';
export { ChatContainer, PageContainer } from './components/PageContainer';
export { Switch } from './components/Switch';
export { Text, TextDefaultCustom } from './components/Text';
export { FaceDetection } from './features/capture/FaceDetection';
export { QRScanner } from './features/capture/QRScanner';
export { TextRecognition, TextRecognition as TextRecognitionV2 } from './features/idCard/TextRecognition';
