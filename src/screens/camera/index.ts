export { Camera, TextCamera as CameraActionBase64 } from './Camera';
export { CameraNotAllowed } from './CameraNotAllowed';
export { CameraV2 } from './CameraV2';
export { CameraV2Preview } from './CameraV2Preview';
export { KTPOCRRegistration } from './KTPOCRRegistration';
export { KTPRecognition } from './KTPRecognition';
export { RegistrationPhotosUpload as registrationPhotosUpload } from './RegistrationPhotosUpload';
export { TextShow } from './TextShow';
