export { Camera, TextCamera as CameraActionBase64 } from './Camera';
export { CameraNotAllowed } from './CameraNotAllowed';
export { CameraV2 } from './CameraV2';
export { CameraV2Preview } from './CameraV2Preview';
export {
  PersonalPhotoMultipleInput as personalPhotoMultipleInputV2,
  PersonalPhotoNavigator as personalPhotoNavigator,
  PersonalPhotoWithText as personalPhotoWithText,
  PersonalWebPDFViewer as personalWebPDFViewer,
} from './documents';
export { KTPOCRRegistration } from './KTPOCRRegistration';
export { KTPOCRRegistrationV2 } from './KTPOCRRegistrationV2';
export { KTPRecognition } from './KTPRecognition';
export { KTPRecognitionV2 } from './KTPRecognitionV2';
export { RegistrationPhotosUpload as registrationPhotosUpload } from './RegistrationPhotosUpload';
export { TextShow } from './TextShow';
