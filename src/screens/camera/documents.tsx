/*
 * Ties the shared document pages to the sets of documents they work on. The navigator lists those
 * of the cash loan; the three pages for a single document find their set through `home`, which
 * falls back to PERSONAL_PHOTOS_NAVIGATOR.
 */
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { cashLoanDocuments, documentsAt } from '../../features/capture/documents/cashLoanDocuments';
import { DocumentPages } from '../../features/capture/documents/DocumentPages';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { DocumentViewer } from '../../features/capture/documents/DocumentViewer';
import { DocumentWithNumber } from '../../features/capture/documents/DocumentWithNumber';

/**
 * Serves as the way back and as the end alike: both lead to the checklist of sections.
 */
const openChecklist = () => RouterDirector('REGISTRATION_BORROWER_NAVIGATOR');

export const PersonalPhotoNavigator = () => (
  <DocumentsPage documents={cashLoanDocuments} back={openChecklist} onComplete={openChecklist} />
);
/**
 * `home` is a key of documentsAt, so an opener with another set of documents must pass its own, or
 * the document is sought in the default set.
 */
export const PersonalPhotoWithText = ({
  data,
  home = 'PERSONAL_PHOTOS_NAVIGATOR',
}: ScreenParams['personalPhotoWithText']) => <DocumentWithNumber documents={documentsAt[home]} data={data} />;
export const PersonalPhotoMultipleInput = ({
  data,
  home = 'PERSONAL_PHOTOS_NAVIGATOR',
}: ScreenParams['personalPhotoMultipleInputV2']) => <DocumentPages documents={documentsAt[home]} data={data} />;
/**
 * Needs the same `home` as the other two pages, so that one document is found in one set
 * throughout.
 */
export const PersonalWebPDFViewer = ({
  data,
  home = 'PERSONAL_PHOTOS_NAVIGATOR',
}: ScreenParams['personalWebPDFViewer']) => <DocumentViewer documents={documentsAt[home]} data={data} />;
