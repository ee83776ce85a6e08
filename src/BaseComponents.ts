// The base parts of the kit by the names that other teams use. What one part does for several names stands under each.
// Nothing here imports this file: a screen takes what it needs from where it stands.
export { ActivityIndicator } from './components/ActivityIndicator';
export { Badge } from './components/Badge';
export { Button } from './components/Button';
export { ButtonV2, ButtonV3 } from './components/ButtonV2';
export { Dialog as PopupDialog, Dialog as SlideModal } from './components/Dialog';
export { Icon } from './components/Icon';
export { Image } from './components/Image';
export { InputText } from './components/InputText';
export { BoxContainer } from './components/kept/BoxContainer';
export { ChatContainer } from './components/kept/ChatContainer';
export { Body, Column, Container, Row, Section } from './components/kept/Container';
export { ChartAxis } from './components/kept/charts/ChartAxis';
export { ChartBar } from './components/kept/charts/ChartBar';
export { ChartLine } from './components/kept/charts/ChartLine';
export { ChartPie } from './components/kept/charts/ChartPie';
export { InputTextNew, InputTextOTP } from './components/kept/InputText';
export { TextDefaultCustom } from './components/kept/Text';
export { LabelledInput as InputTextNoTitle } from './components/LabelledInput';
export { Modal } from './components/Modal';
export { PageContainer } from './components/PageContainer';
export { Switch } from './components/Switch';
export { Text } from './components/Text';
export { TextRecognition, TextRecognition as TextRecognitionV2 } from './features/idCard/TextRecognition';
export { FaceDetection } from './features/kept/FaceDetection';
export { QRScanner } from './features/kept/QRScanner';
