/*
 * Describes as data what a registration saves: each section lists its fields, the reader of each
 * and the name under which the value is kept. A save runs through a section's fields in their
 * order, and the first reader that yields undefined names the refused field. `misfit` comes after
 * that, on the values already read, and compares fields with one another. Records are found by a
 * section's name, and by product where `ofProduct` is set, so variants of a section share what was
 * saved. The checklists at the end point to these sections, or to sets of documents, for each
 * product.
 */
import { Endpoints as E, type Endpoint } from '../../src/network/endpoints';
import { asText } from '../../src/network/readAnswer';
import { banks, bloodTypes, businessAges, FORMER_BLOOD_TYPE, nationalities } from '../lookups';
import { isPlace } from '../regions';
import { readContacts } from './contacts';
import type { DocumentSet } from './documents';
import { amount, day, filled, listed, matches, named, oneOf, optional, photo, type Read } from './fields';

type Values = Record<string, unknown>;

/** What a field is called in the save, how it is read, and what it is called afterwards where that differs. */
export type Field = [sent: string, read: Read, kept?: string];

export interface StoredSection {
  /** Sections of one name share their records. */
  name: 'personal' | 'domicile' | 'employment' | 'business' | 'contacts' | 'bank';
  /** Whether each product has its own record; the other saves don't say for which product they are. */
  ofProduct?: true;
  /**
   * The order matters: reading stops at the first refused field, and its sent name goes back to
   * the caller. A field without a third entry is kept under its sent name.
   */
  fields: Field[];
  /** The endpoints that serve it alone. */
  calls?: [loads: Endpoint, saves: Endpoint];
  /** What a registered person has given, if `people.ts` doesn't say it. */
  given?: Values;
  /** The first field that doesn't fit the others. */
  misfit?(values: Values): string | undefined;
  /** What stays as it is once it was checked: these fields are closed in the forms, too. */
  locks?: string[];
}

const NIK = /^\d{16}$/;
const npwp = optional(matches(/^\d{15}$/));
const neighbourhood = matches(/^\d{1,4}$/);
/**
 * Without an upper length, unlike `neighbourhood`: the domicile takes a longer RT or RW than the
 * ID card does.
 */
const digits = matches(/^\d+$/);
/** 0 stands for no fixed day. */
const payDay: Read = (sent, filing) => (Number(sent) <= 31 ? amount(sent, filing) : undefined);

/** Digits 7 to 12 of an ID number are the birth date; women add 40 to the day. */
export function birthInNik(birth: number, gender: unknown): string {
  // The 7 hours move the instant to UTC+7, so that the ISO text shows the calendar day there.
  // Midnight of 17 August 1990 is 17:00 UTC on the 16th; shifted, it is cut to "90-08-17". A birth
  // that isn't a valid time makes `toISOString` throw, so the date must have been read before.
  const [year = '', month = '', date = ''] = new Date(birth + 7 * 3_600_000).toISOString().slice(2, 10).split('-');
  // For "90-08-17" this gives "170890", and "570890" with gender P. The padding keeps the zero of
  // a day such as 05.
  return `${String(Number(date) + (gender === 'P' ? 40 : 0)).padStart(2, '0')}${month}${year}`;
}

/**
 * Takes the kept names in a fixed order: province, city, district, village, postal code. Whichever
 * part is wrong, the village's name is reported, because it is the fourth one.
 */
const place = (values: Values, ...names: [string, string, string, string, string]) => {
  const [province, city, district, village, postalCode] = names.map(name => asText(values[name]));
  return isPlace({ province, city, district, village, postalCode }) ? undefined : names[3];
};

/**
 * The third entry is the key that everything after reading uses: `misfit`, `locks` and the stored
 * record know `kabupaten`, `agama` or `perkerjaan`, not the sent names. Their odd spellings are
 * keys, too, and must be the same everywhere.
 */
const ktp: Field[] = [
  ['nama', filled],
  ['noKtp', matches(NIK)],
  ['jenisKelamin', oneOf(['L', 'P'])],
  ['golDarah', oneOf(bloodTypes)],
  ['tempatLahir', filled],
  ['tglLahir', day],
  ['alamat', filled],
  ['rt', neighbourhood],
  ['rw', neighbourhood],
  ['provinsi', filled],
  ['kota', filled, 'kabupaten'],
  ['kecamatan', filled],
  ['kelurahan', filled],
  ['kodePos', filled],
  ['kewanegaraan', oneOf(nationalities), 'kewarganegaraan'],
  ['agamaId', named('religion'), 'agama'],
  ['statusPerkawinanId', named('maritalStatus'), 'statusKawinan'],
  ['pekerjaanId', named('job'), 'perkerjaan'],
  ['noNpwp', npwp],
  ['validPeriod', filled],
  ['idFotoKtp', photo],
];

/** The fields with some of them read in another way, or new. */
const but = (fields: Field[], changed: Field[]): Field[] => [
  ...fields.filter(([sent]) => !changed.some(([other]) => other === sent)),
  ...changed,
];

/**
 * `changed` replaces base fields by their sent name and adds those that the base lacks. Both end
 * up behind the untouched fields, so they are read, and refused, last.
 */
const personal = (changed: Field[], locks: string[]): StoredSection => ({
  name: 'personal',
  ofProduct: true,
  fields: but(ktp, changed),
  locks,
  misfit: values => {
    // Characters 6 to 11 of the number are its digits 7 to 12: of 320101, 570890 and 0001 in a
    // row, the slice is 570890. `NIK` has already ensured 16 digits. The number is checked before
    // the address, so if both are wrong, `noKtp` is reported.
    const fits = asText(values.noKtp).slice(6, 12) === birthInNik(Number(values.tglLahir), values.jenisKelamin);
    return fits ? place(values, 'provinsi', 'kabupaten', 'kecamatan', 'kelurahan', 'kodePos') : 'noKtp';
  },
});

/**
 * Kept names, as `locks` is compared with them: `agama`, not the sent `agamaId`. A sent name in
 * here would close nothing.
 */
const identity = ['noKtp', 'jenisKelamin', 'tempatLahir', 'tglLahir', 'golDarah', 'agama', 'statusKawinan'];
const referral: Field = ['referralCode', optional(filled)];

/**
 * Without `ofProduct` there is one record for the account, whatever the product. Without `locks`
 * its fields stay open even when the section counts as locked.
 */
const domicile: StoredSection = {
  name: 'domicile',
  fields: [
    ['alamat', filled],
    ['rt', digits],
    ['rw', digits],
    ['provinsi', filled],
    ['kabupaten', filled],
    ['kecamatan', filled],
    ['kelurahan', filled],
    ['kodePos', filled],
    ['statusKepemilikanRumahId', listed('residence')],
    ['lamaTinggalId', listed('lengthOfStay')],
    ['educationLevelId', listed('education')],
    ['namaIbu', filled],
  ],
  // Also serves `domicileWithPersonal`, whose fields are sent with the ending `Dom` but kept under
  // these same names.
  misfit: values => place(values, 'provinsi', 'kabupaten', 'kecamatan', 'kelurahan', 'kodePos'),
};

/**
 * The business age arrives as a code and is kept as the value that belongs to it in
 * `businessAges`; an unknown code finds nothing and is refused. `changed` works as it does for the
 * personal data.
 */
const business = (changed: Field[] = []): StoredSection => ({
  name: 'business',
  ofProduct: true,
  fields: but(
    [
      ['namaUsaha', filled],
      ['lamaUsaha', code => businessAges.find(age => age.code === code)?.value],
      ['statusUsaha', named('businessPlace')],
      ['alamatUsaha', filled],
      ['rtUsaha', neighbourhood],
      ['rwUsaha', neighbourhood],
      ['provinsiUsaha', filled],
      ['kabupatenUsaha', filled],
      ['kecamatanUsaha', filled],
      ['kelurahanUsaha', filled],
      ['kodePosUsaha', filled],
      ['businessPhotoId', photo],
    ],
    changed,
  ),
  misfit: values =>
    place(values, 'provinsiUsaha', 'kabupatenUsaha', 'kecamatanUsaha', 'kelurahanUsaha', 'kodePosUsaha'),
});

/**
 * `given` is the last resort of `recordOf`, after a save and after the earlier registration, and
 * doesn't count for accounts that are new, without a PIN or halfway. It holds for each product
 * until contacts are saved for that one.
 */
const contacts: StoredSection = {
  name: 'contacts',
  ofProduct: true,
  fields: [['contacts', readContacts]],
  given: {
    contacts: [
      { name: 'Sri Wahyuni', contactNo: '081311110001', relationship: 'Orang Tua' },
      { name: 'Rahmat Hidayat', contactNo: '081311110002', relationship: 'Saudara Kandung' },
      { name: 'Putri Amelia', contactNo: '081311110003', relationship: 'Teman' },
    ],
  },
};

/**
 * The ID is compared as text, but kept as `banks` has it, so a number and its digits lead to the
 * same stored value. An ID outside the list is refused.
 */
const bank: StoredSection = {
  name: 'bank',
  fields: [
    ['bankId', id => banks.find(({ bankId }) => String(bankId) === asText(id))?.bankId],
    ['nomorRekening', matches(/^\d{5,20}$/)],
  ],
};

/**
 * Variants with the same name differ in what they accept, not in where it is stored: what
 * `paylaterPersonal` saves is found through `traderPersonal` for the same product. `satisfies`
 * checks each entry but keeps the exact keys for callers.
 */
export const sections = {
  traderPersonal: {
    ...personal([], [...identity, 'nama', 'perkerjaan']),
    calls: [E.BORROWER_SHOW_PERSONAL_DATA, E.BORROWER_SAVE_PERSONAL_DATA],
  },
  cashLoanPersonal: personal([['validPeriod', optional(filled)], referral], [...identity, 'perkerjaan']),
  paylaterPersonal: {
    ...personal([['validPeriod', optional(filled)], referral], [...identity, 'nama', 'perkerjaan']),
    calls: [E.SHOW_PERSONAL_DATA_PAYLATER, E.SAVE_PERSONAL_DATA_PAYLATER],
  },
  farmPersonal: {
    ...personal(
      [
        ['pekerjaanId', named('position'), 'perkerjaan'],
        ['educationLevelId', named('education'), 'educationLevel'],
        ['motherMaidenName', filled],
        ['namaPasangan', optional(filled)],
        ['nikPasangan', optional(matches(/^\d{12,16}$/))],
        ['tglLahirPasangan', optional(day)],
        ['jmlhTanggungan', optional(amount), 'jmlTanggungan'],
      ],
      // With another marital status the family is another one, too.
      ['tempatLahir'],
    ),
    calls: [E.SHOW_PERSONAL_AGRICULTURE_DATA, E.SAVE_PERSONAL_AGRICULTURE_DATA],
  },
  /** Its forms ask neither for the blood type nor for the card's validity. */
  collateralPersonal: {
    ...personal(
      [
        ['golDarah', optional(oneOf([...bloodTypes, FORMER_BLOOD_TYPE]))],
        ['validPeriod', optional(filled)],
      ],
      [...identity, 'nama', 'perkerjaan'],
    ),
    calls: [E.OMBREVIX_SHOW_PERSONAL_DATA, E.OMBREVIX_SAVE_PERSONAL_DATA],
  },

  domicile,
  /** The same, as it comes along with the personal data of the cash loan. */
  domicileWithPersonal: {
    ...domicile,
    fields: domicile.fields.map(([sent, read]): Field => [sent === 'kabupaten' ? 'kotaDom' : `${sent}Dom`, read, sent]),
  },

  employment: {
    name: 'employment',
    fields: [
      ['employeeCardId', optional(photo)],
      ['officeName', filled],
      ['industry', filled],
      ['salary', amount],
      ['salaryPaymentDate', payDay],
      ['officeAddress', filled],
      ['officeAddressRt', neighbourhood],
      ['officeAddressRw', neighbourhood],
      ['officeAddressProvince', filled],
      ['officeAddressCity', filled],
      ['officeAddressSubdistrict', filled],
      ['officeAddressVillage', filled],
      ['officeAddressPostCode', filled],
      ['positionId', listed('position')],
      ['officePhone', matches(/^\d{6,13}$/)],
      ['employmentStatusId', listed('employmentStatus')],
      ['workingExperience', matches(/^([0-9]|[1-3]\d|40) TAHUN,([0-9]|1[01]) BULAN$/)],
    ],
    misfit: values =>
      place(
        values,
        'officeAddressProvince',
        'officeAddressCity',
        'officeAddressSubdistrict',
        'officeAddressVillage',
        'officeAddressPostCode',
      ),
  },

  business: { ...business(), calls: [E.BORROWER_SHOW_DATA_USAHA, E.BORROWER_SAVE_DATA_USAHA] },
  farmBusiness: {
    ...business([['noNpwp', npwp]]),
    calls: [E.SHOW_BUSINESS_AGRICULTURE_DATA, E.SAVE_BUSINESS_AGRICULTURE_DATA],
  },
  contacts: { ...contacts, locks: ['contacts'] },
  openContacts: contacts,
  bank: { ...bank, locks: ['bankId', 'nomorRekening'] },
  openBank: bank,
} satisfies Record<string, StoredSection>;

/** A section as the checklists show it. */
interface Row {
  code: string;
  list: string;
  /** Complete once this is there. */
  needs: StoredSection | DocumentSet;
  /**
   * Differs by product for the same section, so it belongs to the row and not to the section.
   */
  mandatory: boolean;
}

const row = (code: string, list: string, needs: Row['needs']): Row => ({ code, list, needs, mandatory: true });
/**
 * Copies the row, because rows are shared: `domicileRow` is voluntary for `PREPAID_RESELLER_FORM`
 * and must stay mandatory for `KASVIRO_FORM`.
 */
const voluntary = (asked: Row): Row => ({ ...asked, mandatory: false });

/**
 * Stands for the other personal variants as well, since a record is looked up by name and product
 * and not by the section's fields.
 */
const personalRow = row('PERSONAL_DATA_TITLE', 'Data Pribadi', sections.traderPersonal);
const domicileRow = row('PERSONAL_INFORMATION_DATA_TITLE', 'Data Informasi Pribadi', sections.domicile);
const employmentRow = row('PERSONAL_EMPLOYMENT_DATA_TITLE', 'Data Pekerjaan', sections.employment);
const businessRow = row('PERSONAL_BUSINESS_TITLE', 'Data Usaha', sections.business);
const bankRow = row('PERSONAL_BANK_DATA_TITLE', 'Data Bank', sections.bank);
const contactsRow = row('PERSONAL_FAMILY_CONTACT_DATA_TITLE', 'Data Kerabat', sections.contacts);
const documentsRow = (set: DocumentSet) => row('PERSONAL_PHOTO_DATA_TITLE', 'Foto Dokumen', set);

/**
 * One array for three products: a change to it in place would show in all of them.
 */
const farm = [personalRow, businessRow, bankRow, contactsRow];

/** What each product asks for. */
export const checklists: Record<string, Row[]> = {
  PREPAID_RESELLER_FORM: [
    personalRow,
    businessRow,
    bankRow,
    contactsRow,
    voluntary(domicileRow),
    voluntary(documentsRow('cashLoan')),
  ],
  KASVIRO_FORM: [
    personalRow,
    domicileRow,
    employmentRow,
    bankRow,
    { ...contactsRow, list: 'Data Kontak' },
    { ...documentsRow('cashLoan'), list: 'Data Foto' },
  ],
  KELVORA_PAYLATER_FORM: [
    personalRow,
    domicileRow,
    employmentRow,
    bankRow,
    contactsRow,
    documentsRow('paylater'),
    voluntary(row('PERSONAL_CREDIT_CARD_TITLE', 'Kartu Kredit', 'creditCard')),
  ],
  AGRICULTURE_FORM: farm,
  AGRICULTURE_PAYLATER_FORM: farm,
  AGRICULTURE_INTEREST_PAYLATER_FORM: farm,
  OMBREVIX_FORM: [personalRow, bankRow, contactsRow],
};
