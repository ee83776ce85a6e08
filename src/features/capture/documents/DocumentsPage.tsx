import { reaction } from 'mobx';
import { type ReactNode, useState } from 'react';
import type { RowButton } from '../../../components/buttons/ButtonRow';
import { Foot } from '../../../components/Foot';
import { LoadFailed, useNewest, Waiting, type Wording, word } from '../../../components/form';
import { Page } from '../../../components/Page';
import { useVisits } from '../../../core/navigation/useOnTop';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { hasPhotoId } from '../../../core/stores/onBoardingBorrowerStore';
import { t } from '../../../i18n/t';
import type { TextKey } from '../../../i18n/texts';
import { accepted, refusalOf } from '../../../network/accepted';
import { photosArrive } from '../PhotoStatus';
import { PlaceNotice } from '../PlaceNotice';
import { usePlaceCheck } from '../usePlaceCheck';
import { DocumentGroups } from './DocumentGroups';
import type { DocumentGroup, Documents } from './Documents';
import { DocumentTile } from './DocumentTile';
import { documentSlot } from './documentSlot';
import { saved } from './saveDocument';

interface Props {
  documents: Documents;
  back?: () => void;
  showHomeButton?: boolean;
  /** Above the list. */
  top?: ReactNode;
  submitLabel?: TextKey;
  /** What comes next, once no document is missing. */
  line?: Wording;
  /** Where the button leads no further: the filled one; the other is the second choice then. */
  way?: RowButton;
  /** The server has every document. */
  onComplete: () => void;
}

/** The documents that the server asks of the borrower, in its groups. The server alone judges whether one is missing. */
export function DocumentsPage({ documents, back, showHomeButton, top, submitLabel, line, way, onComplete }: Props) {
  const [groups, setGroups] = useState<DocumentGroup[]>();
  const place = usePlaceCheck({ notFound: 'turnOnGPSBorrower2', eachVisit: true });
  const { hasFailed, refusal, ask } = useNewest(async () => {
    const answer = await documents.load();
    return accepted(answer)?.value ?? refusalOf(answer);
  });
  const load = async () => {
    const answer = await ask();
    // What a failed load leaves on display is still right.
    if (answer) setGroups(answer.personalDocumentsGroupByCategory);
  };
  useVisits(() => {
    void load();
    return reaction(
      () => saved.count,
      () => void load(),
    );
  });

  const all = (groups ?? []).flatMap(({ data }) => data);
  /** Their tiles show the new photo, whether it has arrived or not. */
  const stored = all
    .filter(({ categoryType, uploadFileId }) => categoryType === 'SINGLE' && hasPhotoId(uploadFileId))
    .map(document => documentSlot(documents, document));

  async function submit() {
    if (!(await whileLoading(photosArrive(stored)))) return;
    const answer = await whileLoading(documents.check(), 'loading_check');
    if (answer.kind === 'answer') documents.tracks?.(answer.status);
    if (accepted(answer)) onComplete();
  }

  const missing = all.filter(({ isMandatory, isValid }) => isMandatory && !isValid).length;
  const next = missing ? t('documents_missing', { count: missing }) : line && word(line);
  const button = groups
    ? { label: t(submitLabel ?? 'document_submit'), action: () => void submit(), ready: !missing }
    : { label: t('kit_load_again'), action: () => void load(), ready: hasFailed };
  return (
    <Page
      title={t('UPL_DATA_DATA_PHOTOS_2')}
      back={back}
      showHomeButton={showHomeButton}
      foot={<Foot line={groups && next} button={way ?? button} second={way && button} />}
    >
      {top}
      <PlaceNotice {...place} />
      {!groups && (hasFailed ? <LoadFailed refusal={refusal} action={load} /> : <Waiting />)}
      <DocumentGroups
        groups={groups ?? []}
        tile={document => <DocumentTile documents={documents} document={document} />}
      />
    </Page>
  );
}
