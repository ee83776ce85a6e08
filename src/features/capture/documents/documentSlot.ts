import type { PhotoSlot } from '../PhotoSlot';
import type { Documents, PersonalDocument } from './Documents';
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
    // The list tells the id; the server keeps it with the document.
    id: { value: document.uploadFileId, change: () => {} },
    keeps: ({ id, contentType }) =>
      saveDocument(documents, { contentType, category, documentFileId: id, number: number() }),
  };
}
