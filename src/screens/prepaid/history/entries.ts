import type { ListPage } from '../../../components/PagedList/usePages';
import { Colors } from '../../../components/theme/colors';
import { type Refusal, unlessRefused } from '../../../core/Refusal';
import type { ServerId } from '../../../core/received';
import { t } from '../../../i18n/t';
import { accepted, refusalOf } from '../../../network/accepted';
import { isEmpty } from '../../../network/answer';
import { postAPI, postAPIBackground } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { asId, asNumber, asText, listIfAny, recordOf } from '../../../network/readAnswer';

/** A purchase as the server remembers it. */
export interface PrepaidHistoryEntry {
  provider: string;
  /** The number it was for. */
  msisdn: string;
  productType: string;
  productName: string;
  productPrice: number | null;
  /** A time in milliseconds, or the text of one. */
  transactionDate: string | number | null;
  transactionCode: string;
  status: string;
  /** The token of an electricity purchase. */
  sn: string;
  /** The provider's picture. */
  iconId: ServerId;
}

export const readPurchase = recordOf<PrepaidHistoryEntry>({
  provider: asText,
  msisdn: asText,
  productType: asText,
  productName: asText,
  productPrice: sent => asNumber(sent) ?? null,
  transactionDate: asId,
  transactionCode: asText,
  status: asText,
  sn: asText,
  iconId: asId,
});

/** Not each has a code, or has it from the start. */
const isSame = (one: PrepaidHistoryEntry, other: PrepaidHistoryEntry) =>
  one.msisdn === other.msisdn &&
  (one.transactionCode && other.transactionCode
    ? one.transactionCode === other.transactionCode
    : one.transactionDate === other.transactionDate && one.productName === other.productName);

export interface Range {
  from: number;
  to: number;
}

/** A page of what was bought on these days. */
export async function loadPurchases(
  { from, to }: Range,
  pageNumber: number,
  post = postAPIBackground,
): Promise<ListPage<PrepaidHistoryEntry> | Refusal | undefined> {
  const answer = await post(Endpoints.PURCHASE_PULSA_HISTORY, {
    fields: { pageNumber, fromDate: from, toDate: to },
    reads: recordOf({ transactionHistories: listIfAny(readPurchase), lastPage: sent => asNumber(sent) ?? 1 }),
  });
  if (isEmpty(answer)) return { rows: [], total: 0, limit: 1 };
  const page = accepted(answer)?.value;
  // The server counts pages, not purchases.
  return page ? { rows: page.transactionHistories, total: page.lastPage, limit: 1 } : refusalOf(answer);
}

/** A purchase of these days as the server knows it now. Why it can't be had, the borrower has been told. */
export async function findPurchase(
  range: Range,
  purchase: PrepaidHistoryEntry,
): Promise<PrepaidHistoryEntry | undefined> {
  for (let pageNumber = 1, last = 1; pageNumber <= last; pageNumber++) {
    const page = unlessRefused(await loadPurchases(range, pageNumber, postAPI));
    const found = page?.rows.find(row => isSame(row, purchase));
    if (found) return found;
    last = page?.rows.length ? page.total : 0;
  }
  return undefined;
}

/** The kinds of purchases that there are. Nothing on screen chooses among them yet. */
export const loadFilters = ({ from, to }: Range) =>
  postAPIBackground(Endpoints.PURCHASE_PULSA_HISTORY_FILTER, {
    fields: { pageNumber: 1, fromDate: from, toDate: to },
  });

const isStatus = (status: string, key: 'SUCCESS' | 'FAILED') => status.toUpperCase() === t(key);

/** Electricity comes as a token, unless the purchase failed. */
export const hasToken = ({ provider, status }: PrepaidHistoryEntry) =>
  provider === 'PLN' && !isStatus(status, 'FAILED');

export function statusColour(status: string): string {
  if (isStatus(status, 'SUCCESS')) return Colors.GREEN;
  return isStatus(status, 'FAILED') ? Colors.RED : Colors.LIGHT_YELLOW;
}
