import { asText } from '../../src/network/readAnswer';
import type { Account } from '../accounts';
import { drawPaper, drawSign } from '../drawings';
import { fileOf, storeFile } from '../pictures';
import { stateOf } from '../world';
import type { Filing } from './fields';

interface Asked {
  group: string;
  title: string;
  /** A photo, a photo with a number, or several photos as one PDF. */
  categoryType: 'SINGLE' | 'TEXT' | 'MULTIPLE';
  category: string;
  isMandatory: boolean;
}

const asked = (
  group: string,
  title: string,
  categoryType: Asked['categoryType'],
  category: string,
  isMandatory = true,
): Asked => ({ group, title, categoryType, category, isMandatory });

/** The sets of documents; each belongs to the person, not to a product. */
const documentSets = {
  cashLoan: [
    asked('identitas', 'Kartu Keluarga', 'TEXT', 'FAMILY_CARD'),
    asked('identitas', 'NPWP', 'TEXT', 'TAX_NUMBER', false),
    asked('pekerjaan', 'Slip Gaji', 'MULTIPLE', 'SALARY_SLIP'),
    asked('pekerjaan', 'Kartu Nama', 'SINGLE', 'NAME_CARD', false),
    asked('residential', 'Tagihan Listrik', 'SINGLE', 'ELECTRICITY_BILL'),
  ],
  paylater: [
    asked('identitas', 'KTP', 'TEXT', 'ID_CARD'),
    asked('identitas', 'NPWP', 'TEXT', 'TAX_NUMBER', false),
    asked('pekerjaan', 'Slip Gaji', 'MULTIPLE', 'SALARY_SLIP'),
    asked('residential', 'Tagihan Air', 'SINGLE', 'WATER_BILL', false),
  ],
  creditCard: [
    asked('kartu kredit', 'Kartu Kredit', 'SINGLE', 'PHOTO_CC'),
    asked('kartu kredit', 'Tagihan', 'SINGLE', 'BILLS_CC'),
  ],
} satisfies Record<string, Asked[]>;

export type DocumentSet = keyof typeof documentSets;

interface Given {
  fileId: number;
  number: string;
}

const givenOf = stateOf((_account: Account) => new Map<string, Given>());
const keyOf = (set: DocumentSet, category: string) => `${set} ${category}`;

/** Who has registered before has given every document. */
function documentsOf({ account, world }: Filing) {
  const given = givenOf(account);
  if (given.size || ['new', 'noPin', 'halfway'].includes(account.state)) return given;
  for (const [set, documents] of Object.entries(documentSets)) {
    for (const { category, categoryType, title } of documents) {
      const file =
        categoryType === 'MULTIPLE'
          ? { type: 'application/pdf', bytes: drawPaper(title) }
          : { type: 'image/png', bytes: drawSign(category.slice(0, 2)) };
      const { id } = storeFile(world, { ...file, owner: account.telephone });
      given.set(keyOf(set as DocumentSet, category), { fileId: id, number: '' });
    }
  }
  return given;
}

/** The documents as their screens show them, in groups. */
export function describeDocuments(set: DocumentSet, filing: Filing) {
  const given = documentsOf(filing);
  const groups = new Map<string, Record<string, unknown>[]>();
  for (const { group, category, ...document } of documentSets[set]) {
    const known = given.get(keyOf(set, category));
    const data = groups.get(group) ?? [];
    groups.set(group, data);
    data.push({
      ...document,
      personalDocumentCategory: category,
      uploadFileId: known?.fileId ?? null,
      number: known?.number ?? null,
      isValid: known !== undefined,
    });
  }
  return [...groups].map(([category, data]) => ({ category, data }));
}

export const areDocumentsComplete = (set: DocumentSet, filing: Filing): boolean => {
  const given = documentsOf(filing);
  return documentSets[set].every(({ category, isMandatory }) => !isMandatory || given.has(keyOf(set, category)));
};

const numbers: Record<string, RegExp> = { TAX_NUMBER: /^\d{1,15}$/, ID_CARD: /^\d{16}$/, FAMILY_CARD: /\S/ };

/** Takes a document over, or says why not. */
export function saveDocument(set: DocumentSet, sent: Record<string, unknown>, filing: Filing): string | undefined {
  const document = documentSets[set].find(({ category }) => category === sent.category);
  if (!document) return 'Jenis dokumen tidak dikenal.';
  const file = fileOf(filing.world, sent.documentFileId);
  if (file?.owner !== filing.account.telephone) return 'Berkas dokumen belum diunggah.';
  if ((document.categoryType === 'MULTIPLE') !== (file.type === 'application/pdf')) {
    return document.categoryType === 'MULTIPLE' ? 'Dokumen ini harus berupa PDF.' : 'Dokumen ini harus berupa foto.';
  }
  const number = asText(sent.number);
  const fits = document.categoryType === 'TEXT' ? numbers[document.category]?.test(number) : number === '';
  if (!fits) return `Nomor ${document.title} tidak sesuai.`;
  documentsOf(filing).set(keyOf(set, document.category), { fileId: file.id, number });
  return undefined;
}
