/*
 * Declaration merging adds the paylater screens to the shared ScreenParams table, so that each
 * route name here is tied to the type of data its screen is opened with.
 */
import type { TextCameraParams } from '../../features/capture/CameraShot';
import type { PersonalDocument } from '../../features/capture/documents/Documents';
import type { PhotoStepParams } from '../../features/capture/photoSteps';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    PhotoUploadPaylater: { data?: PhotoStepParams };
    PaylaterPersonalPhotoWithText: { data: PersonalDocument };
    PaylaterPersonalPhotosInput: { data: PersonalDocument };
    PaylaterPersonalWebPDFViewer: { data: PersonalDocument };
    Camera64Paylater: TextCameraParams;
  }
}
