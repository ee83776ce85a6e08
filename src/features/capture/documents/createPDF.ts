import { t } from '../../../i18n/t';
import { logPost } from '../../../network/remoteLog';
import { picturesToPdf } from '../../../platform/files/picturesToPdf';
import { newQueue } from '../../../platform/newQueue';
import type { Photo } from '../Photo';
import { type Trouble, uploadImageWithLocation } from '../uploadImageWithLocation';
import { checkContentType, type Documents, type PersonalDocument } from './Documents';
import { saveDocument } from './saveDocument';

/** The one kind that the server keeps papers of several pages under. */
const CATEGORY = 'SALARY_SLIP';

const inTurn = newQueue();

/**
 * Makes one PDF of the photos, sends it and saves the document with it. Gives what went wrong. One that is still on its
 * way from an earlier visit comes first: arriving late, it would take the place of this one.
 */
export const createPDF = (...paper: Parameters<typeof sendPdf>) => inTurn(() => sendPdf(...paper));

async function sendPdf(
  documents: Documents,
  document: PersonalDocument,
  photos: Photo[],
  onProgress: (share: number) => void,
): Promise<Trouble | undefined> {
  const { title, uploadFileId, number } = document;
  const makePdf = async () =>
    picturesToPdf(title.replaceAll('/', ' '), await Promise.all(photos.map(photo => photo.read())));
  try {
    const contentType = checkContentType(document);
    const paper = { name: `${title} `, contentType, read: makePdf, replaces: uploadFileId ?? undefined };
    const stored = await uploadImageWithLocation(paper, onProgress);
    if (stored.kind !== 'stored') return stored;
    return await saveDocument(documents, { contentType, category: CATEGORY, documentFileId: stored.id, number });
  } catch (error) {
    logPost(`Error create PDF on bank / slip gaji ${error instanceof Error ? error.message : ''}`);
    return { kind: 'refused', message: t('document_pdf_failed') };
  }
}
