/*
 * Hands out one set of farming screens under two names each, one for agriculture and one for
 * livestock, and declares the parameters that some of them take. Both names stand for the same
 * component, so the name does not decide the product: the screens look it up when they render. The
 * guest's loan form has a single name.
 */
import type { PhotoStepParams } from '../../features/capture/photoSteps';

export {
  CreateLoan as CreateLoanAgriculture,
  CreateLoan as CreateLoanPeternak,
  CreateLoanNoLogin as CreateLoanAgricultureNoLogin,
} from './loan';
export {
  Checklist as RegistrationNavigatorAgriculture,
  Checklist as RegistrationNavigatorPeternak,
  DataAddFamily as DataAddFamilyAgriculture,
  DataAddFamily as DataAddFamilyPeternak,
  DataBank as DataBankAgriculture,
  DataBank as DataBankPeternak,
  DataBusiness as DataBusinessAgriculture,
  DataBusiness as DataBusinessPeternak,
  DataFamily as DataFamilyAgriculture,
  DataFamily as DataFamilyPeternak,
  DataPersonal1 as DataPersonalAgriculture1,
  DataPersonal1 as DataPersonalPeternak1,
  DataPersonal2 as DataPersonalAgriculture2,
  DataPersonal2 as DataPersonalPeternak2,
  DataPersonal3 as DataPersonalAgriculture3,
  DataPersonal3 as DataPersonalPeternak3,
  DataPhotos as DataPhotosNavigatorAgriculture,
  DataPhotos as DataPhotoNavigatorPeternak,
} from './registration';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    CreateLoanAgricultureNoLogin: {
      /** The name of the product that the guest came for. */
      product?: string;
    };
    /**
     * `data` may be missing; the page then takes the photo of the identity card and not that of
     * the business.
     */
    DataPhotosNavigatorAgriculture: { data?: PhotoStepParams };
    DataPhotoNavigatorPeternak: { data?: PhotoStepParams };
  }
}
