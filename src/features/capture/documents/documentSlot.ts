import type { PhotoSlot } from '../PhotoSlot';
import { checkContentType, type Documents, type PersonalDocument } from './Documents';
import { saveDocument } from './saveDocument';

/** The photo of a document. It counts as sent once the document is saved with it, and with the number of that time. */
export function documentSlot(
  documents: Documents,
  document: PersonalDocument,
  number = () => document.number,
): PhotoSlot {
  const category = document.personalDocumentCategory;
  return {
    name: `${document.title} `,
    key: `${documents.name}-${category}`,
    title: { text: document.title },
    guide: 'paper',
    comesAs: document.categoryType === 'SINGLE' ? 'text' : undefined,
    // The list tells the id; the server keeps it with the document.
    id: { value: document.uploadFileId ?? undefined, change: () => {} },
    keeps: ({ id }) =>
      saveDocument(documents, {
        contentType: checkContentType(document),
        category,
        documentFileId: id,
        number: number(),
      }),
  };
}
