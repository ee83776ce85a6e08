import type { PhotoSlot } from '../PhotoSlot';
import { troubleOf } from '../upload';
import type { Documents, PersonalDocument } from './Documents';

interface Options {
  /** The number at the time of sending. */
  number?: () => string;
  onSaved?: () => void;
}

/** The photo of a document. It counts as sent once the document is saved with it. */
export function documentSlot(
  documents: Documents,
  document: PersonalDocument,
  { number = () => document.number, onSaved }: Options = {},
): PhotoSlot {
  return {
    name: `${document.title} `,
    key: `${documents.name}-${document.personalDocumentCategory}`,
    title: { text: document.title },
    // The list tells the id; the server keeps it with the document.
    id: { value: document.uploadFileId, change: () => {} },
    async keeps({ id, contentType }) {
      const category = document.personalDocumentCategory;
      const answer = await documents.save({ contentType, category, documentFileId: id, number: number() });
      const trouble = troubleOf(answer);
      if (!trouble) onSaved?.();
      return trouble;
    },
  };
}
