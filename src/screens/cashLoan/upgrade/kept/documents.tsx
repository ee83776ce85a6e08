/*
 * Shows the stored documents by category, without a way to replace them. `loadDocuments` hands the
 * groups straight to the page through `Loaded`, with no store between. Photos are drawn in their
 * tiles, while a tile with a PDF opens `ReviewDataMultiplePhotos`, which gets the whole document
 * as its `data` parameter.
 */
import { Loaded } from '../../../../components/form';
import { RouterDirector } from '../../../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../../../core/navigation/ScreenParams';
import { hasPhotoId } from '../../../../core/stores/onBoardingBorrowerStore';
import { DocumentGroups } from '../../../../features/capture/documents/DocumentGroups';
import type { PersonalDocument } from '../../../../features/capture/documents/Documents';
import { Tile } from '../../../../features/capture/documents/DocumentTile';
import { StoredPdf } from '../../../../features/capture/documents/DocumentViewer';
import { useStoredPicture } from '../../../../features/capture/useStoredPicture';
import { t } from '../../../../i18n/t';
import { accepted, refusalOf } from '../../../../network/accepted';
import { cashLoanDocuments } from '../../documents';
import { openChecklist, ReviewFrame } from './ReviewPage';

function ShownTile({ document }: { document: PersonalDocument }) {
  const isPdf = document.categoryType === 'MULTIPLE';
  // A hook has to run on every render, so a PDF passes `undefined` instead of skipping the call.
  const address = useStoredPicture(isPdf ? undefined : document.uploadFileId);
  const open = () => RouterDirector('UPGRADE_PAGU_REVIEW_MULTIPLE_PHOTOS', { data: document });
  // Only a PDF that has a stored file can be opened. A photo, or a PDF without an id, gets no
  // `capture` and so no action.
  const canOpen = isPdf && hasPhotoId(document.uploadFileId);
  return <Tile document={document} address={address} isPdf={isPdf} capture={canOpen ? open : undefined} />;
}

async function loadDocuments() {
  const answer = await cashLoanDocuments.load();
  // Either the groups or the refusal comes out, and `Loaded` tells them apart.
  return accepted(answer)?.value.personalDocumentsGroupByCategory ?? refusalOf(answer);
}

/** The documents that the server holds, to be looked at. */
export const ReviewDataFoto = () => (
  <Loaded title="summary_data" back={openChecklist} load={loadDocuments}>
    {groups => (
      <ReviewFrame button="SUBMIT">
        <DocumentGroups groups={groups} tile={document => <ShownTile document={document} />} />
      </ReviewFrame>
    )}
  </Loaded>
);

/**
 * Both ways out, back and the button, lead to the checklist and not to the documents.
 */
export const ReviewDataMultiplePhotos = ({ data }: ScreenParams['reviewDataMultiplePhotos']) => (
  <StoredPdf
    title={t('summary_data')}
    id={data.uploadFileId}
    back={openChecklist}
    showHomeButton
    button={{ label: t('next_button'), action: openChecklist }}
  />
);
