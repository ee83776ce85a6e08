/*
 * Gathers the cash loan's screens under the names by which they are exported to navigation, many
 * of them unlike the component's own, and declares the params of those that need some. The
 * declarations are merged into `ScreenParams`, from which the screens take the types of their
 * props.
 */
import type { PersonalDocument } from '../../features/capture/documents/Documents';
import type { PhotoStepParams } from '../../features/capture/photoSteps';
import type { KtpReading } from '../../features/idCard/readKtp';
import type { DocumentsHome } from './documents';

export {
  PersonalPhotoMultipleInput as personalPhotoMultipleInputV2,
  PersonalPhotoNavigator as personalPhotoNavigator,
  PersonalPhotoWithText as personalPhotoWithText,
  PersonalWebPDFViewer as personalWebPDFViewer,
} from './documents';
export { KTPOCRRegistrationV2 } from './KTPOCRRegistrationV2';
export { KTPRecognitionV2 } from './KTPRecognitionV2';
export {
  Checklist as registrationNavigatorUPL,
  DataAddFamily as dataKerabatAddListUPL,
  DataFamily as DataFamilyUPL,
} from './kept/checklist';
export {
  DataBankUPL as dataBankUPL,
  DataPersonalUPL1 as dataPersonalUPL1,
  DataPersonalUPL2 as dataPersonalUPL2,
  DataPersonalUPL3 as dataPersonalUPL3,
  DataPersonalUplZipCode,
  UplDataEmployee1 as upl_data_employee_1,
  UplDataEmployee2 as upl_data_employee_2,
  UplDataEmployee3 as upl_data_employee_3,
} from './kept/older';
export { CreateLoanUPL } from './kept/simulation';
export { CreateLoanUPLREAL } from './loan';
export {
  UplDataBank,
  UplDataContacts,
  UplDataJob,
  UplDataPersonal,
  UplDataPersonalInformation,
  UplDataPhotos,
} from './registration';
export { CreateLoanUPLConfirmation, CreateLoanUPLNoLogin } from './simulation';
export {
  ReviewDataFoto as reviewDataFoto,
  ReviewDataMultiplePhotos as reviewDataMultiplePhotos,
} from './upgrade/kept/documents';
export {
  ReviewDataBank as reviewDataBank,
  ReviewDataInformasiPribadi as reviewDataInformasiPribadi,
  ReviewDataKontakKeluarga as reviewDataKontakKeluarga,
  ReviewDataPekerjaan as reviewDataPekerjaan,
  ReviewDataPribadi as reviewDataPribadi,
} from './upgrade/kept/reviews';
export { UpgradePaguNavigatorUPL as upgradePaguNavigatorUPL } from './upgrade/kept/UpgradePaguNavigatorUPL';
export { UpgradePaguUPLHome as upgradePaguUPLHome } from './upgrade/UpgradePaguUPLHome';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  // Adds to the interface of that module instead of replacing it. The keys equal the names
  // exported above, so a renamed export needs its key renamed too, as well as the lookups such as
  // `ScreenParams['personalPhotoWithText']`.
  interface ScreenParams {
    UplDataPersonal: {
      data?: PhotoStepParams;
      /** Nothing is loaded yet: the way leads over the ID card and back here. */
      begins?: boolean;
    };
    reviewDataMultiplePhotos: { data: PersonalDocument };
    /**
     * The code name is a literal type: opening this screen with another one does not compile.
     */
    KTPOCRRegistrationV2: { codeName: 'KASVIRO_FORM'; action: KtpReading };
    personalPhotoWithText: DocumentParams;
    personalPhotoMultipleInputV2: DocumentParams;
    personalWebPDFViewer: DocumentParams;
  }
}

/**
 * Shared by three document screens. `home` may be left out, and they then take
 * PERSONAL_PHOTOS_NAVIGATOR.
 */
type DocumentParams = {
  data: PersonalDocument;
  /** The list to which it returns. */
  home?: DocumentsHome;
};
