import { observable, runInAction } from 'mobx';
import { onForget } from '../../../core/personalData';
import { t } from '../../../i18n/t';
import { logPost } from '../../../network/remoteLog';
import { picturesToPdf } from '../../../platform/files/picturesToPdf';
import type { Photo } from '../Photo';
import { type Progress, type Trouble, uploadImageWithLocation } from '../uploadImageWithLocation';
import { checkContentType, type Documents, type PersonalDocument } from './Documents';
import { saveDocument } from './saveDocument';

/** The one kind that the server keeps papers of several pages under. */
const CATEGORY = 'SALARY_SLIP';

const ways = new Map<string, Progress>();
onForget(() => ways.clear());

/** How far the photos of a document have got on their way to the server, which outlives their page. */
export function wayOf({ name }: Documents, { personalDocumentCategory }: PersonalDocument): Progress {
  const key = `${name}-${personalDocumentCategory}`;
  const way = ways.get(key) ?? observable<Progress>({ state: 'none', trouble: undefined, share: 0 });
  ways.set(key, way);
  return way;
}

/** Makes one PDF of the photos, sends it and saves the document with it. `wayOf` tells how that goes. */
export async function createPDF(documents: Documents, document: PersonalDocument, photos: Photo[]): Promise<void> {
  const way = wayOf(documents, document);
  if (way.state === 'sending' || way.state === 'sent') return;
  const set = (change: Partial<Progress>) => runInAction(() => Object.assign(way, change));
  set({ state: 'sending', trouble: undefined, share: 0 });
  let sent: string[] = [];
  const read = () => {
    sent = photos.map(({ address }) => address);
    return Promise.all(photos.map(photo => photo.read()));
  };
  const trouble = await sendPdf(documents, document, read, share => set({ share }));
  // One that was taken meanwhile waits for the next try, with the others.
  const isNewest = photos.every(({ address }, index) => address === sent[index]);
  if (!trouble && isNewest) await Promise.all(photos.map(photo => photo.arrived()));
  set({ state: trouble ? 'failed' : 'sent', trouble });
}

async function sendPdf(
  documents: Documents,
  document: PersonalDocument,
  readPhotos: () => Promise<string[]>,
  onProgress: (share: number) => void,
): Promise<Trouble | undefined> {
  const { title, uploadFileId, number } = document;
  const read = async () => picturesToPdf(title.replaceAll('/', ' '), await readPhotos());
  try {
    const contentType = checkContentType(document);
    const paper = { name: `${title} `, contentType, read, replaces: uploadFileId ?? undefined };
    const stored = await uploadImageWithLocation(paper, onProgress);
    if (stored.kind !== 'stored') return stored;
    return await saveDocument(documents, { contentType, category: CATEGORY, documentFileId: stored.id, number });
  } catch (error) {
    logPost(`Error create PDF on bank / slip gaji ${error instanceof Error ? error.message : ''}`);
    return { kind: 'refused', message: t('document_pdf_failed') };
  }
}
