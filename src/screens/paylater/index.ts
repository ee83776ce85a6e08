/*
 * Gives the paylater screens the longer names under which they are exported, and declares the
 * parameters for those that take any. The keys of the declaration are the exported names, and the
 * screens read their own types back through them, so a name and its key have to change together.
 */
import type { TextCameraParams } from '../../features/capture/CameraShot';
import type { PersonalDocument } from '../../features/capture/documents/Documents';
import type { PhotoStepParams } from '../../features/capture/photoSteps';

export { CreateLoan as CreateloanPaylater } from './CreateLoan';
export { CreditCard as DataCreditCard } from './CreditCard';
export { Disclaimer } from './Disclaimer';
export {
  DocumentList as DataPersonalPhotoPaylatorNavigator,
  Photos as PaylaterPersonalPhotosInput,
  PhotoWithNumber as PaylaterPersonalPhotoWithText,
  Viewer as PaylaterPersonalWebPDFViewer,
} from './documents';
export { Camera64 as Camera64Paylater, SectionPhoto as PhotoUploadPaylater } from './kept/photos';
export {
  CardPhoto as PaylaterDataPersonalPhotoUpload,
  EmployeeCardPhoto as PaylaterDataEmployeePhotoUpload,
} from './photos';
export {
  AddDataFamily as PaylaterAddDataFamily,
  Checklist as RegistrationNavigatorPaylater,
  DataBank as PaylaterDataBank,
  DataDomicile as PaylaterDataAlamatDomisili,
  DataEmployee1 as PaylaterDataEmployee1,
  DataEmployee2 as PaylaterDataEmployee2,
  DataEmployee3 as PaylaterDataEmployee3,
  DataFamily as PaylaterDataFamily,
  DataPersonal1 as PaylaterDataPersonal1,
  DataPersonal2 as PaylaterDataPersonal2,
  DataPersonal3 as PaylaterDataPersonal3,
} from './registration';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  // TypeScript merges this with the interface in the core module, so the types can stand next to
  // the screens they belong to.
  interface ScreenParams {
    /**
     * `data` may be missing here, and `SectionPhoto` copes with that. The document screens below
     * need theirs.
     */
    PhotoUploadPaylater: { data?: PhotoStepParams };
    PaylaterPersonalPhotoWithText: { data: PersonalDocument };
    PaylaterPersonalPhotosInput: { data: PersonalDocument };
    PaylaterPersonalWebPDFViewer: { data: PersonalDocument };
    /**
     * Not wrapped in `data`, as `Camera64` spreads the parameters straight into the camera.
     */
    Camera64Paylater: TextCameraParams;
  }
}
