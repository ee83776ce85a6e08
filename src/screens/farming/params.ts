import type { PhotoStepParams } from '../../features/capture/photoSteps';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    DataPhotosNavigatorAgriculture: { data?: PhotoStepParams };
    DataPhotoNavigatorPeternak: { data?: PhotoStepParams };
  }
}
