import type { PersonalDocument } from '../../features/capture/documents/Documents';
import type { PhotoStepParams } from '../../features/capture/photoSteps';
import type { KtpReading } from '../../features/idCard/readKtp';
import type { DocumentsHome } from './documents';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    UplDataPersonal: {
      data?: PhotoStepParams;
      /** Nothing is loaded yet: the way leads over the ID card and back here. */
      begins?: boolean;
    };
    reviewDataMultiplePhotos: { data: PersonalDocument };
    KTPOCRRegistrationV2: { codeName: 'KASVIRO_FORM'; action: KtpReading };
    personalPhotoWithText: DocumentParams;
    personalPhotoMultipleInputV2: DocumentParams;
    personalWebPDFViewer: DocumentParams;
  }
}

type DocumentParams = {
  data: PersonalDocument;
  /** The list to which it returns. */
  home?: DocumentsHome;
};
