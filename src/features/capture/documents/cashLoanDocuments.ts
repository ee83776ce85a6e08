import { RouteConstants } from '../../../core/navigation/RouteConstants';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { postAPIEncrypt, postAPIEncryptBackgroundV2, postAPIEncryptV2 } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { type Documents, readDocuments } from './Documents';

/** Two screens list these: that of the registration, and the last step of the cash loan. */
export const cashLoanDocuments: Documents = {
  name: 'cashLoan',
  load: () => postAPIEncryptV2(Endpoints.UPL_PERSONAL_PHOTOS_DOCUMENTS, { reads: readDocuments }),
  save: documents => postAPIEncryptBackgroundV2(Endpoints.UPL_PERSONAL_SAVE_DOCUMENTS, { data: { documents } }),
  check: () => postAPIEncrypt(Endpoints.UPL_PERSONAL_CHECK_PHOTOS_DOCUMENTS),
  open: {
    list: () => RouterDirector(RouteConstants.PERSONAL_PHOTOS_NAVIGATOR),
    withNumber: document => RouterDirector(RouteConstants.PERSONAL_PHOTOS_WITH_TEXT_INPUT, document),
    pages: document => RouterDirector(RouteConstants.PERSONAL_PHOTOS_INPUT, document),
    viewer: document => RouterDirector(RouteConstants.PERSONAL_WEB_PDF_VIEWER, document),
  },
};
