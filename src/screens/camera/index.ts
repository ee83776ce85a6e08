/*
 * Gathers the camera screens for export and adds their parameters to the shared ScreenParams
 * interface. The screens type their props from that interface, so a change here reaches both the
 * screen and whoever opens it. The parameter types come in as type imports and leave nothing
 * behind at run time.
 */
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import type { CameraParams, TextCameraParams } from '../../features/capture/CameraShot';
import type { PhotoStepParams } from '../../features/capture/photoSteps';
import type { KtpScanResult } from '../../features/idCard/TextRecognition';
import type { ProductCode } from '../../features/products/catalogue';
import type { TextLine } from '../../platform/abilities';

export { Camera, TextCamera as CameraActionBase64 } from './Camera';
export { CameraV2 } from './CameraV2';
export { CameraV2Preview } from './CameraV2Preview';
export { KTPOCRRegistration } from './KTPOCRRegistration';
export { KTPRecognition } from './KTPRecognition';
export { CameraNotAllowed } from './kept/CameraNotAllowed';
export { TextShow } from './kept/TextShow';
export { RegistrationPhotosUpload as registrationPhotosUpload } from './RegistrationPhotosUpload';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  // An interface of the same name merges with the one in that module, so these keys are added to
  // those declared elsewhere.
  interface ScreenParams {
    Camera: CameraParams;
    CameraActionBase64: TextCameraParams;
    CameraV2: { data?: PhotoStepParams };
    /**
     * The same shape as for CameraV2, since the two pass `fromWhere` back and forth.
     */
    CameraV2Preview: { data?: PhotoStepParams };
    registrationPhotosUpload: { data?: PhotoStepParams };
    KTPRecognition: {
      /** The product whose photo step opens when the card can't be read. */
      routeKTPMiss?: ProductCode;
      /** Hears what was read. */
      action?: (result: KtpScanResult) => void;
    };
    /**
     * Blocks hold lines and lines hold words; TextShow flattens them level by level.
     */
    TextShow: { text?: (Pick<TextLine, 'text'> & { lines: Pick<TextLine, 'text' | 'words'>[] })[] };
    /**
     * Both are required: the form can't be chosen without the product, nor the card handed on
     * without `take`.
     */
    KTPOCRRegistration: { codeName: ProductCode; take: (card: KtpRecord) => void };
  }
}
