/*
 * Gathers the trader's screens for the rest of the app, some under another name, such as Checklist
 * as registrationNavigator. It also merges the parameters of CreatePlafonResult into the shared
 * ScreenParams interface, so that they are typed.
 */
import type { RealAnswer } from '../../network/answer';

export { CreatePlafon, CreatePlafonResult } from './firstLimit';
export { PaguConfirmation, PaguPinjamanData1, PaguPinjamanData2 } from './increase/forms';
export { PaguUploadFoto } from './increase/photos';
export { CreateLoan, CreateLoanNoLogin } from './loan';
export {
  Checklist as registrationNavigator,
  DataAddFamily as dataKerabatAddList,
  DataBank as dataBank,
  DataBusiness1,
  DataFamily as DataFamily1,
  DataPersonal1,
  DataPersonal2,
  DataPersonal3,
  OnBoardingBorrowerDataAlamat,
} from './registration';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    CreatePlafonResult: {
      /** To the request for the limit. */
      data: RealAnswer;
    };
  }
}
