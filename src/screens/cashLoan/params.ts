import type { PersonalDocument } from '../../features/capture/documents/Documents';
import type { PhotoStepParams } from '../../features/capture/photoSteps';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    UplDataPersonal: {
      data?: PhotoStepParams;
      /** Nothing is loaded yet: the way leads over the ID card and back here. */
      begins?: boolean;
    };
    reviewDataMultiplePhotos: { data: PersonalDocument };
  }
}
