import type { Product } from '../products';
import { areDocumentsComplete, type DocumentSet } from './documents';
import type { Filing } from './fields';
import { recordOf } from './records';
import { type Section, sections } from './sections';

interface Row {
  code: string;
  list: string;
  mandatory: boolean;
  isComplete(filing: Filing): boolean;
}

const row = (code: string, list: string, section: Section): Row => ({
  code,
  list,
  mandatory: true,
  isComplete: filing => recordOf(section, filing) !== undefined,
});

const documents = (set: DocumentSet, code = 'PERSONAL_PHOTO_DATA_TITLE', list = 'Foto Dokumen'): Row => ({
  code,
  list,
  mandatory: true,
  isComplete: filing => areDocumentsComplete(set, filing),
});

const optional = (row: Row): Row => ({ ...row, mandatory: false });

const personal = row('PERSONAL_DATA_TITLE', 'Data Pribadi', sections.traderPersonal);
const domicile = row('PERSONAL_INFORMATION_DATA_TITLE', 'Data Informasi Pribadi', sections.domicile);
const employment = row('PERSONAL_EMPLOYMENT_DATA_TITLE', 'Data Pekerjaan', sections.employment);
const business = row('PERSONAL_BUSINESS_TITLE', 'Data Usaha', sections.business);
const bank = row('PERSONAL_BANK_DATA_TITLE', 'Data Bank', sections.bank);
const contacts = row('PERSONAL_FAMILY_CONTACT_DATA_TITLE', 'Data Kerabat', sections.contacts);

const farm = [personal, business, bank, contacts];

const checklists: Record<string, Row[]> = {
  PREPAID_RESELLER_FORM: [personal, business, bank, contacts, optional(domicile), optional(documents('cashLoan'))],
  KASVIRO_FORM: [
    personal,
    domicile,
    employment,
    bank,
    { ...contacts, list: 'Data Kontak' },
    documents('cashLoan', 'PERSONAL_PHOTO_DATA_TITLE', 'Data Foto'),
  ],
  KELVORA_PAYLATER_FORM: [
    personal,
    domicile,
    employment,
    bank,
    contacts,
    documents('paylater'),
    optional(documents('creditCard', 'PERSONAL_CREDIT_CARD_TITLE', 'Kartu Kredit')),
  ],
  AGRICULTURE_FORM: farm,
  AGRICULTURE_PAYLATER_FORM: farm,
  AGRICULTURE_INTEREST_PAYLATER_FORM: farm,
  OMBREVIX_FORM: [personal, bank, contacts],
};

const rowsOf = ({ codeName }: Product) => checklists[codeName] ?? [];

export const describeChecklist = (filing: Filing & { product: Product }) =>
  rowsOf(filing.product).map(({ code, list, mandatory, isComplete }) => ({
    code,
    list,
    valid: isComplete(filing),
    mandatory,
  }));

/** What a registration still needs, by name. */
export const missingSections = (filing: Filing & { product: Product }): string[] =>
  rowsOf(filing.product)
    .filter(({ mandatory, isComplete }) => mandatory && !isComplete(filing))
    .map(({ list }) => list);
