/*
 * Builds the cash loan's `Documents` twice from one function, once for each screen that can list
 * them. Both share endpoints and the name 'cashLoan', and progress is kept under that name, so a
 * PDF sent from one home shows as sent from the other too. They differ only in `home`.
 */
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { appsFlyerTrackStatus } from '../../../network/analytics/appsFlyerEvents';
import { postAPIEncrypt, postAPIEncryptBackgroundV2, postAPIEncryptV2 } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { type Documents, readDocuments } from './Documents';

/** Two screens list these: that of the registration, and the last step of the cash loan. */
export type DocumentsHome = 'PERSONAL_PHOTOS_NAVIGATOR' | 'UPL_DATA_PHOTOS';

const listedAt = (home: DocumentsHome): Documents => ({
  name: 'cashLoan',
  load: () => postAPIEncryptV2(Endpoints.UPL_PERSONAL_PHOTOS_DOCUMENTS, { reads: readDocuments }),
  save: documents => postAPIEncryptBackgroundV2(Endpoints.UPL_PERSONAL_SAVE_DOCUMENTS, { data: { documents } }),
  check: () => postAPIEncrypt(Endpoints.UPL_PERSONAL_CHECK_PHOTOS_DOCUMENTS),
  tracks: status => appsFlyerTrackStatus('ksv_reg_photos_data', status),
  ownIdCard: true,
  open: {
    // `home` is where the list opens; the three pages below get it as a parameter, since they are
    // shared by both homes and must know which list to return to.
    list: () => RouterDirector(home),
    withNumber: ({ data }) => RouterDirector('PERSONAL_PHOTOS_WITH_TEXT_INPUT', { data, home }),
    pages: ({ data }) => RouterDirector('PERSONAL_PHOTOS_INPUT', { data, home }),
    viewer: ({ data }) => RouterDirector('PERSONAL_WEB_PDF_VIEWER', { data, home }),
  },
});

export const cashLoanDocuments = listedAt('PERSONAL_PHOTOS_NAVIGATOR');

/** By the screen to which a document's own page returns. */
export const documentsAt: Record<DocumentsHome, Documents> = {
  PERSONAL_PHOTOS_NAVIGATOR: cashLoanDocuments,
  UPL_DATA_PHOTOS: listedAt('UPL_DATA_PHOTOS'),
};
