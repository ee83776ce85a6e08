import type { ServerId } from '../../../core/received';
import type { Answer } from '../../../network/answer';
import { asFlag, asId, asText, listOf, recordOf } from '../../../network/readAnswer';

/** One document, as the server asks for it. */
export type PersonalDocument = {
  title: string;
  /** The stored file; null or "" when there is none. */
  uploadFileId: ServerId;
  /** "SINGLE": a photo. "TEXT": a photo and a number. "MULTIPLE": three photos as one PDF. */
  categoryType: string;
  /** Accepted. */
  isValid: boolean;
  isMandatory: boolean;
  /** The server's code of the document kind. */
  personalDocumentCategory: string;
  number: string;
};

export interface DocumentGroup {
  category: string;
  data: PersonalDocument[];
}

const readDocument = recordOf<PersonalDocument>({
  title: asText,
  uploadFileId: asId,
  categoryType: asText,
  isValid: value => value !== false,
  isMandatory: asFlag,
  personalDocumentCategory: asText,
  number: asText,
});

const readGroup = recordOf<DocumentGroup>({ category: asText, data: listOf(readDocument) });

/** What a document list brings. */
export const readDocuments = recordOf({ personalDocumentsGroupByCategory: listOf(readGroup) });

type DocumentList = NonNullable<ReturnType<typeof readDocuments>>;

/** What the server takes a document's file for. */
export const checkContentType = ({ categoryType }: PersonalDocument): SavedDocument['contentType'] =>
  categoryType === 'MULTIPLE' ? 'application/pdf' : 'image/jpg';

/** What the server is told about a document whose file it has. */
export interface SavedDocument extends Record<string, unknown> {
  contentType: 'image/jpg' | 'image/png' | 'application/pdf';
  category: string;
  documentFileId: ServerId;
  number: string;
}

/** The documents of a product: how they are asked for and kept, and which screens take them. */
export interface Documents {
  /** Keeps its photos apart from those of other products. */
  name: string;
  load: () => Promise<Answer<DocumentList>>;
  /** Through a client that tells nothing: what went wrong stands beside the photo. */
  save: (document: SavedDocument) => Promise<Answer>;
  /** Whether nothing is missing. */
  check: () => Promise<Answer>;
  /** Hears the status of each check. */
  tracks?: (status: string) => void;
  /** A tax number must be whole. */
  wholeTaxNumber?: true;
  /** An ID card's number must be that of the account. */
  ownIdCard?: true;
  open: {
    list: () => void;
    /** For "TEXT". */
    withNumber: (document: { data: PersonalDocument }) => void;
    /** For "MULTIPLE". */
    pages: (document: { data: PersonalDocument }) => void;
    viewer: (document: { data: PersonalDocument }) => void;
  };
}
