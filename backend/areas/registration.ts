/*
 * Lets a borrower fill in the registration for a loan product section by section, and load it
 * again. Nearly all handlers pass through one wrapper that asks for a signed-in account and finds
 * the product, so that records are read and kept for that pair. Saving first reads all the
 * sections of a call, then keeps them, records an effect for each and moves the loan's stage on.
 * The endpoints are grouped by product and merged into one area at the end.
 */
import { Endpoints as E, type Endpoint } from '../../src/network/endpoints';
import type { Account } from '../accounts';
import { type Area, type Call, type Handler, signedIn } from '../area';
import { setStage, stageOf } from '../loanStage';
import { banks } from '../lookups';
import { type Product, productNamed, productOf } from '../products';
import { describeChecklist } from '../registration/checklists';
import type { Filing } from '../registration/fields';
import { isLocked, keep, readSection, recordOf } from '../registration/records';
import { type StoredSection, sections } from '../registration/sections';
import { plainReply, type Reply, refusal, reply } from '../reply';

type FilingFor = Filing & { product: Product };

const YOUNGEST = 21;
const OLDEST = 60;
const UNKNOWN = 'Produk tidak dikenal.';

/** A call that names no product belongs to the one whose forms use the endpoint. */
const filingOf = ({ account, world, data }: Call & { account: Account }, usual?: string): FilingFor | undefined => {
  // The usual product steps in only when productId is absent. An ID that is sent but unknown does
  // not fall back to it and ends in a refusal.
  const product = data.productId === undefined ? productNamed(usual ?? '') : productOf(data.productId);
  return product && { account, world, product };
};

const filing = (handle: (filing: FilingFor, call: Call) => Reply, usual?: string): Handler =>
  signedIn(call => {
    const found = filingOf(call, usual);
    return found ? handle(found, call) : refusal(UNKNOWN);
  });

/** Every field is there; null while nothing was given. */
function valuesOf(section: StoredSection, filing: Filing): Record<string, unknown> {
  const record = recordOf(section, filing);
  // A field may be kept under another name than it is sent with; without one, the sent name serves
  // for both. Only a missing value turns into null, while an empty text or a 0 stays.
  return Object.fromEntries(section.fields.map(([sent, , kept = sent]) => [kept, record?.[kept] ?? null]));
}

/**
 * The answers carry this as text, not as a boolean. The contacts and the bank account put it in
 * lower case.
 */
const flag = (section: StoredSection, filing: Filing) => (isLocked(section, filing) ? 'FALSE' : 'TRUE');

const load = (section: StoredSection) =>
  filing(found => reply({ data: { ...valuesOf(section, found), isEditable: flag(section, found) } }));

/**
 * Builds one handler for one or more sections that arrive in the same call.
 */
const save = (parts: StoredSection[], usual?: string) =>
  filing((found, { data, world }) => {
    const { account, product } = found;
    // All parts are read before any is kept. If the personal data pass but the domicile is
    // refused, neither is stored, and the message names the first field refused.
    const read = parts.map(part => ({ part, ...readSection(part, data, found) }));
    const refused = read.find(result => result.refused)?.refused;
    if (refused) return refusal(`Periksa kembali data Anda: ${refused}.`);
    for (const { part, values } of read) {
      keep(part, values, found);
      world.effects.push({
        kind: 'sectionSaved',
        telephone: account.telephone,
        section: part.name,
        product: product.codeName,
      });
    }
    // Only the first stage moves on. Saving again at a later stage must not set the loan back to
    // registering.
    if (stageOf(account, product) === 'first') setStage(account, product, 'registering');
    return reply({ responseMessage: 'Data berhasil disimpan.' });
  }, usual);

/** A section with the endpoint that loads it and the one that saves it. */
const section = (loads: Endpoint, saves: Endpoint, part: StoredSection, usual?: string): Area => ({
  [loads]: load(part),
  [saves]: save([part], usual),
});

/**
 * Without a record this refuses with the code EMPTY, where other sections answer with a null for
 * each field.
 */
const loadContacts = filing(found => {
  const record = recordOf(sections.contacts, found);
  if (!record) return refusal('Belum ada kontak.', 'EMPTY');
  return reply({ data: { ...record, isEditable: flag(sections.contacts, found).toLowerCase() } });
});

/**
 * The bank is looked up by the kept ID, and the number is shown behind its name, as in "Bank A -
 * 123". Without a record, or with a bank that has left the list, both fields are null. The
 * holder's name comes from the account, so it is there in either case.
 */
const loadBank = filing(found => {
  const record = recordOf(sections.bank, found);
  const bank = banks.find(({ bankId }) => bankId === record?.bankId);
  return reply({
    data: {
      bankId: bank?.bankId ?? null,
      nomorRekening: bank ? `${bank.bankName} - ${record?.nomorRekening}` : null,
      namaRekening: found.account.name,
      isEditable: flag(sections.bank, found).toLowerCase(),
    },
  });
});

const checklist = filing(found => reply({ data: { data: describeChecklist(found) } }));

const savePersonal = save([sections.cashLoanPersonal]);
const savePersonalAndDomicile = save([sections.cashLoanPersonal, sections.domicileWithPersonal]);
const saveBank = save([sections.bank], 'KASVIRO_FORM');
const saveOpenBank = save([sections.openBank], 'KASVIRO_FORM');

const trader: Area = {
  [E.BORROWER_LIST_VALIDATION]: checklist,
  [E.BORROWER_SHOW_KERABAT]: loadContacts,
  [E.BORROWER_SAVE_KERABAT]: save([sections.contacts]),
};

const cashLoan: Area = {
  [E.BORROWER_LIST_VALIDATION_UPL]: checklist,
  /** The personal data bring the domicile along, each of its fields with "Dom" at the end. */
  [E.SHOW_PERSONAL_DATA_UPL]: filing(found => {
    // alamat becomes alamatDom, which keeps the domicile from overwriting personal fields of the
    // same name. Whether the whole may be edited is decided by the personal data alone.
    const domicile = Object.entries(valuesOf(sections.domicile, found)).map(([name, value]) => [`${name}Dom`, value]);
    const personal = valuesOf(sections.cashLoanPersonal, found);
    return reply({
      data: { ...personal, ...Object.fromEntries(domicile), isEditable: flag(sections.cashLoanPersonal, found) },
    });
  }),
  // The key decides, not its value: an alamatDom that is sent empty still has the domicile read
  // along with the rest.
  [E.SAVE_PERSONAL_DATA_UPL]: call => ('alamatDom' in call.data ? savePersonalAndDomicile : savePersonal)(call),
  ...section(E.BORROWER_UPL_SHOW_DOMISILI, E.BORROWER_UPL_SAVE_DOMISILI, sections.domicile, 'KASVIRO_FORM'),
  ...section(E.BORROWER_SHOW_EMPLOYMENT, E.BORROWER_UPL_SAVE_EMPLOYMENT, sections.employment, 'KASVIRO_FORM'),
  [E.BORROWER_UPL_SHOW_DATA_BANK]: loadBank,
  /** Farmers send their name along, and may change an account that others can't. */
  [E.BORROWER_UPL_SAVE_DATA_BANK]: call => (call.data.username ? saveOpenBank(call) : saveBank(call)),
  [E.BORROWER_CHECK_REGION]: filing(() => plainReply({ checkRegion: 'False' })),
};

const paylater: Area = {
  [E.PAYLATER_SUBMISSIONLIST]: filing(found =>
    reply({
      data: { data: describeChecklist(found), npwp: recordOf(sections.paylaterPersonal, found)?.noNpwp ?? null },
    }),
  ),
  ...section(
    E.SHOW_RESIDENCE_DATA_PAYLATER,
    E.SAVE_RESIDENCE_DATA_PAYLATER,
    sections.domicile,
    'KELVORA_PAYLATER_FORM',
  ),
  ...section(
    E.SHOW_EMPLOYEE_DATA_PAYLATER,
    E.SAVE_EMPLOYEE_DATA_PAYLATER,
    sections.employment,
    'KELVORA_PAYLATER_FORM',
  ),
  [E.SHOW_FAMILY_DATA_PAYLATER]: loadContacts,
  [E.SAVE_FAMILY_DATA_PAYLATER]: save([sections.openContacts]),
  [E.BORROWER_PAYLATER_SHOW_DATA_BANK]: loadBank,
  [E.BORROWER_PAYLATER_SAVE_DATA_BANK]: save([sections.openBank], 'KELVORA_PAYLATER_FORM'),
};

const farming: Area = {
  [E.LOAD_DATA_REGISTRATION]: checklist,
  [E.SHOW_FAMILY_AGRICULTURE_DATA]: loadContacts,
  [E.SAVE_FAMILY_AGRICULTURE_DATA]: save([sections.openContacts]),
};

const collateral: Area = {
  [E.OMBREVIX_LIST_DATA]: checklist,
  [E.OMBREVIX_SHOW_FAMILY_DATA]: loadContacts,
  [E.OMBREVIX_SAVE_FAMILY_DATA]: save([sections.contacts]),
  [E.OMBREVIX_SHOW_BANK_DATA]: loadBank,
  [E.OMBREVIX_SAVE_BANK_DATA]: save([sections.bank], 'OMBREVIX_FORM'),
};

/** The sections that one pair of endpoints serves. */
const ownCalls: Area = Object.assign(
  {},
  ...Object.values<StoredSection>(sections).map(part => part.calls && section(...part.calls, part)),
);

/**
 * Later spreads win, so an endpoint that a product's area defines would replace one from ownCalls.
 * Sections without calls add nothing there, since Object.assign skips undefined.
 */
export const registration: Area = {
  ...ownCalls,
  ...trader,
  ...cashLoan,
  ...paylater,
  ...farming,
  ...collateral,
  [E.CHECK_AGE_SERVER]: signedIn(({ data }) => {
    const born = new Date(String(data.birthofdate));
    // Works on a copy, because setFullYear changes the date it is called on. In a year without 29
    // February that birthday falls on 1 March.
    const birthday = (age: number) => new Date(born).setFullYear(born.getFullYear() + age);
    // The range runs from the 21st birthday up to, but not including, the 61st, so a borrower is
    // still accepted on the last day of being 60. A date that can't be read gives NaN, which fails
    // both comparisons and is refused.
    const fits = birthday(YOUNGEST) <= Date.now() && Date.now() < birthday(OLDEST + 1);
    return fits ? reply() : refusal(`Usia peminjam harus ${YOUNGEST} sampai ${OLDEST} tahun.`);
  }),
};
