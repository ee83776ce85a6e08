import { observable, runInAction } from 'mobx';
import type { PickerItem } from '../../components/parts/pickerItem';
import { onForget } from '../../core/personalData';
import { type Refusal, unlessRefused } from '../../core/Refusal';
import { rememberVisit } from '../../core/visit';
import { refusalOf } from '../../network/accepted';
import { postAPIBackground } from '../../network/clients';
import { contentOf } from '../../network/contentOf';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { asId, asText, listOf, type Reader, recordOf } from '../../network/readAnswer';

interface Lookup {
  endpoint: Endpoint<'none'>;
  /** The field of the answer that holds the list. */
  list: string;
  /** The fields of an entry; without them the entries are plain texts. */
  id?: string;
  name?: string;
}

const category = (endpoint: Endpoint<'none'>): Lookup => ({ endpoint, list: 'data', id: 'lookupId', name: 'category' });
const region = (endpoint: Endpoint<'none'>, id: string): Lookup => ({
  endpoint,
  list: 'provinceCity',
  id,
  name: 'name',
});

/** Every list that the server offers to choose from. A new one is a row here. */
export const lookups = {
  bank: { endpoint: Endpoints.BORROWER_GET_LIST_BANK, list: 'result', id: 'bankId', name: 'bankName' },
  birthplace: { endpoint: Endpoints.CITY_LOOKUP, list: 'data', id: 'provinceCityId', name: 'name' },
  bloodType: { endpoint: Endpoints.BORROWER_LIST_BLOODTYPE, list: 'bloodType' },
  businessAge: { endpoint: Endpoints.CATEGORY_LAMA_USAHA_2_TAHUN, list: 'loanListEnum', id: 'code', name: 'value' },
  businessPlace: category(Endpoints.CATEGORY_STATUS_TEMPAT_USAHA),
  education: category(Endpoints.BORROWER_LIST_EDUCATION),
  employmentStatus: category(Endpoints.CATEGORY_EMPLOYMENT_STATUS),
  industry: category(Endpoints.CATEGORY_BUSINESS_UNIT),
  job: category(Endpoints.LOOKUP_JOB_UPL),
  lengthOfStay: category(Endpoints.BORROWER_LAMA_TINGGAL),
  maritalStatus: category(Endpoints.BORROWER_LIST_PERKAWINAN),
  nationality: { endpoint: Endpoints.BORROWER_LIST_KEWARNEGARAAN, list: 'nationalityType' },
  position: category(Endpoints.BORROWER_LIST_PEKERJAAN),
  purpose: category(Endpoints.BORROWER_DROP_LOAN_FOR_UPL_NEW),
  relationship: category(Endpoints.CATEGORY_KEKERABATAN),
  religion: category(Endpoints.BORROWER_LIST_RELIGION),
  residence: category(Endpoints.BORROWER_STATUS_TEMPAT_TINGGAL),
  source: category(Endpoints.BORROWER_DROP_MONEY_SOURCE_NEW),
  traderPurpose: category(Endpoints.BORROWER_DROP_LOAN_FOR_V2),
  traderSource: category(Endpoints.BORROWER_DROP_MONEY_SOURCE_V2),

  // Each is asked for with the ids of the regions above it. A village's value is its postal code.
  province: region(Endpoints.LENDER_DATA_PROVINCE, 'provinceId'),
  city: region(Endpoints.LENDER_DATA_CITY, 'cityId'),
  district: region(Endpoints.LENDER_DATA_DISTRICT, 'districtId'),
  village: region(Endpoints.LENDER_DATA_VILLAGE, 'postalCode'),
} satisfies Record<string, Lookup>;

export type LookupName = keyof typeof lookups;

const readItem = ({ id, name }: Lookup): Reader<PickerItem> => {
  if (!id || !name) return sent => (asText(sent) ? { pickerName: asText(sent), pickerValue: asText(sent) } : undefined);
  const read = recordOf({ [id]: asId, [name]: asText });
  return sent => {
    const entry = read(sent);
    return entry?.[name] ? { pickerName: asText(entry[name]), pickerValue: entry[id] ?? '' } : undefined;
  };
};

type Items = readonly PickerItem[] | Refusal | undefined;

interface Kept {
  items: Promise<Items>;
  isSameVisit: () => boolean;
  asked: number;
}
const kept = new Map<string, Kept>();
/** Rises when a list has other rows than were shown. */
const news = observable.map<string, number>();
onForget(() => {
  kept.clear();
  news.clear();
});

/** Fields that open together ask once. */
const MOMENT = 5000;
const questionOf = (name: LookupName, fields?: Record<string, unknown>) => JSON.stringify([name, fields]);

/** For observers: another number says that `loadLookup` has newer rows than it gave before. */
export const newsOf = (name: LookupName, fields?: Record<string, unknown>) => news.get(questionOf(name, fields)) ?? 0;

/**
 * The rows of a list, in the server's order; nothing when it didn't come. Its field says so, not a dialog.
 * Each opening of a field asks anew, but shows at once what is known.
 */
export function loadLookup(name: LookupName, fields?: Record<string, unknown>): Promise<Items> {
  const question = questionOf(name, fields);
  const last = kept.get(question);
  const known = last?.isSameVisit() ? last : undefined;
  if (known && Math.abs(Date.now() - known.asked) < MOMENT) return known.items;
  const asked = ask(name, fields);
  const entry: Kept = { items: known?.items ?? asked, isSameVisit: rememberVisit(), asked: Date.now() };
  kept.set(question, entry);
  void asked.then(async found => {
    if (kept.get(question) !== entry) return;
    if (unlessRefused(found)?.length) {
      const isNew = JSON.stringify(await entry.items) !== JSON.stringify(found);
      entry.items = asked;
      if (isNew) runInAction(() => news.set(question, newsOf(name, fields) + 1));
    } else if (!known) kept.delete(question);
  });
  return entry.items;
}

async function ask(name: LookupName, fields?: Record<string, unknown>): Promise<Items> {
  const lookup: Lookup = lookups[name];
  const reads = recordOf({ [lookup.list]: listOf(readItem(lookup)) });
  const answer = await postAPIBackground(lookup.endpoint, { fields, reads });
  return contentOf(answer)?.[lookup.list] ?? refusalOf(answer);
}
