/*
 * Connects the shared document pages to the paylater requests and routes. One `documents` object
 * carries the loading, saving, checking and opening, and each screen below hands it to a shared
 * page, so they all act on the same set. Tapping through the list passes a document along as the
 * route's parameter, which the opened screen receives as `data`.
 */
import { RemoveNPWPSeparator } from '../../core/formatters';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { paylaterStore } from '../../core/stores/paylaterStore';
import { DocumentPages } from '../../features/capture/documents/DocumentPages';
import { type Documents, readDocuments } from '../../features/capture/documents/Documents';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { DocumentViewer } from '../../features/capture/documents/DocumentViewer';
import { DocumentWithNumber } from '../../features/capture/documents/DocumentWithNumber';
import { withProduct } from '../../features/registration';
import { isSuccess } from '../../network/answer';
import { postAPI, postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

async function load() {
  const answer = await postAPIEncrypt(Endpoints.PAYLATER_PERSONAL_PHOTOS_DOCUMENTS2, {
    fields: withProduct(),
    reads: readDocuments,
  });
  // A failed answer goes back untouched, so the page can deal with it itself.
  if (!isSuccess(answer)) return answer;
  // The checklist may have told the tax number already.
  for (const document of answer.value.personalDocumentsGroupByCategory.flatMap(group => group.data)) {
    if (document.personalDocumentCategory === 'TAX_NUMBER') {
      document.number ||= RemoveNPWPSeparator(paylaterStore.npwp);
    }
  }
  return answer;
}

const documents: Documents = {
  name: 'paylater',
  load,
  // Sends one document at a time, though the key is plural.
  save: document =>
    postAPIEncryptBackground(Endpoints.PAYLATER_PERSONAL_SAVE_PHOTOS_DOCUMENTS, { data: { documents: document } }),
  check: () => postAPI(Endpoints.PAYLATER_PERSONAL_CHECK_PHOTOS_DOCUMENTS),
  wholeTaxNumber: true,
  open: {
    list: () => RouterDirector('PAYLATER_PERSONAL_PHOTO_NAVIGATOR'),
    withNumber: document => RouterDirector('PAYLATER_PERSONAL_PHOTOS_WITH_TEXT_INPUT', document),
    pages: document => RouterDirector('PAYLATER_PERSONAL_PHOTOS_INPUT', document),
    viewer: document => RouterDirector('PAYLATER_PERSONAL_WEB_PDF_VIEWER', document),
  },
};

const toChecklist = () => RouterDirector('PAYLATER_REGISTRATION_NAVIGATOR');

/**
 * Leaving early and completing the list both end at the checklist.
 */
export const DocumentList = () => <DocumentsPage documents={documents} back={toChecklist} onComplete={toChecklist} />;
export const PhotoWithNumber = ({ data }: ScreenParams['PaylaterPersonalPhotoWithText']) => (
  <DocumentWithNumber documents={documents} data={data} />
);
export const Photos = ({ data }: ScreenParams['PaylaterPersonalPhotosInput']) => (
  <DocumentPages documents={documents} data={data} />
);
export const Viewer = ({ data }: ScreenParams['PaylaterPersonalWebPDFViewer']) => (
  <DocumentViewer documents={documents} data={data} />
);
