/*
 * Binds the shared document pages to the cash loan's endpoints and routes. `listedAt` builds one
 * description for each home; the two load and save alike but differ in the list that they open and
 * in the `home` that they hand on. A document's page receives that `home`, finds the same
 * description in `documentsAt` and so returns to the list from which it was opened.
 */
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { DocumentPages } from '../../features/capture/documents/DocumentPages';
import { type Documents, readDocuments } from '../../features/capture/documents/Documents';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { DocumentViewer } from '../../features/capture/documents/DocumentViewer';
import { DocumentWithNumber } from '../../features/capture/documents/DocumentWithNumber';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncrypt, postAPIEncryptBackgroundV2, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** Two screens list these: that of the registration, and the last step of the cash loan. */
export type DocumentsHome = 'PERSONAL_PHOTOS_NAVIGATOR' | 'UPL_DATA_PHOTOS';

/**
 * `home` serves as the route of the list and as a param of the document pages. Were it not passed
 * on, a document opened from UPL_DATA_PHOTOS would fall back on the default and return to the
 * registration's list.
 */
const listedAt = (home: DocumentsHome): Documents => ({
  name: 'cashLoan',
  load: () => postAPIEncryptV2(Endpoints.UPL_PERSONAL_PHOTOS_DOCUMENTS, { reads: readDocuments }),
  save: documents => postAPIEncryptBackgroundV2(Endpoints.UPL_PERSONAL_SAVE_DOCUMENTS, { data: { documents } }),
  check: () => postAPIEncrypt(Endpoints.UPL_PERSONAL_CHECK_PHOTOS_DOCUMENTS),
  tracks: status => appsFlyerTrackStatus('ksv_reg_photos_data', status),
  ownIdCard: true,
  open: {
    list: () => RouterDirector(home),
    withNumber: ({ data }) => RouterDirector('PERSONAL_PHOTOS_WITH_TEXT_INPUT', { data, home }),
    pages: ({ data }) => RouterDirector('PERSONAL_PHOTOS_INPUT', { data, home }),
    viewer: ({ data }) => RouterDirector('PERSONAL_WEB_PDF_VIEWER', { data, home }),
  },
});

/**
 * The same object also stands in `documentsAt`, so this list and its document pages work with one
 * description.
 */
export const cashLoanDocuments = listedAt('PERSONAL_PHOTOS_NAVIGATOR');

/** By the screen to which a document's own page returns. */
export const documentsAt: Record<DocumentsHome, Documents> = {
  PERSONAL_PHOTOS_NAVIGATOR: cashLoanDocuments,
  UPL_DATA_PHOTOS: listedAt('UPL_DATA_PHOTOS'),
};

const openChecklist = () => RouterDirector('REGISTRATION_BORROWER_NAVIGATOR');

export const PersonalPhotoNavigator = () => (
  <DocumentsPage documents={cashLoanDocuments} back={openChecklist} onComplete={openChecklist} />
);
/**
 * The default serves callers that name no home. It has to be a key of `documentsAt`, or the page
 * would get no documents.
 */
export const PersonalPhotoWithText = ({
  data,
  home = 'PERSONAL_PHOTOS_NAVIGATOR',
}: ScreenParams['personalPhotoWithText']) => <DocumentWithNumber documents={documentsAt[home]} data={data} />;
export const PersonalPhotoMultipleInput = ({
  data,
  home = 'PERSONAL_PHOTOS_NAVIGATOR',
}: ScreenParams['personalPhotoMultipleInputV2']) => <DocumentPages documents={documentsAt[home]} data={data} />;
export const PersonalWebPDFViewer = ({
  data,
  home = 'PERSONAL_PHOTOS_NAVIGATOR',
}: ScreenParams['personalWebPDFViewer']) => <DocumentViewer documents={documentsAt[home]} data={data} />;
