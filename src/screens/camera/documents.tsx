import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { cashLoanDocuments } from '../../features/capture/documents/cashLoanDocuments';
import { DocumentPages } from '../../features/capture/documents/DocumentPages';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { DocumentViewer } from '../../features/capture/documents/DocumentViewer';
import { DocumentWithNumber } from '../../features/capture/documents/DocumentWithNumber';

const openChecklist = () => RouterDirector(RouteConstants.REGISTRATION_BORROWER_NAVIGATOR);

export const PersonalPhotoNavigator = () => (
  <DocumentsPage documents={cashLoanDocuments} back={openChecklist} onComplete={openChecklist} />
);
export const PersonalPhotoWithText = ({ data }: ScreenParams['personalPhotoWithText']) => (
  <DocumentWithNumber documents={cashLoanDocuments} data={data} />
);
export const PersonalPhotoMultipleInput = ({ data }: ScreenParams['personalPhotoMultipleInputV2']) => (
  <DocumentPages documents={cashLoanDocuments} data={data} />
);
export const PersonalWebPDFViewer = ({ data }: ScreenParams['personalWebPDFViewer']) => (
  <DocumentViewer documents={cashLoanDocuments} data={data} />
);
