import { loadFromOffline, OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { sentCount } from '../../core/sentCount';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { dataPenghasilanStore } from '../../core/stores/dataPenghasilanStore';
import { loginStore } from '../../core/stores/loginStore';
import { t } from '../../i18n/t';
import { asFilled, asId, asNumber, asText, listOf, type Reader, recordOf } from '../../network/readAnswer';
import { restoreChosen } from './chosenBill';
import { readBill } from './readBills';
import { type Fact, type LoanInProcess, learn, standingStore } from './standingStore';

const readCodes = recordOf({
  codeNamePedagangPulsa: asText,
  loanProductIdPedagangPulsa: asId,
  namePedagangPulsa: asText,
  productCodePedagangPulsa: asText,
  codeNameHolvira: asText,
  loanProductIdHolvira: asId,
  nameHolvira: asText,
  productCodeHolvira: asText,
});

const factOf = <Value>(value: Reader<Value>): Reader<Omit<Fact<Value>, 'isAsked'>> =>
  recordOf({ value, knownAt: asNumber, count: () => null, failed: () => false, refusedAt: () => Infinity });

const readProcess = recordOf<LoanInProcess>({ title: asText, lines: listOf(asText), note: asText });

const readKept = recordOf({
  codes: readCodes,
  bills: factOf(listOf(readBill)),
  inProcess: factOf(kept => (kept === null ? null : readProcess(kept))),
  chosen: kept => (kept ? readBill(kept) : null),
});

/** Keeps, enciphered, what the next start draws before the server has answered. */
export function keepStanding(): void {
  const { telephone } = loginStore;
  if (telephone === null) return;
  const { bills, inProcess } = standingStore;
  const codes = readCodes(borrowerGlobalStore);
  const chosen = dataPenghasilanStore.selectedLoan;
  void saveToOffline(OfflineStoreKeys.ALL_PRODUCT_CODE_CONST, { telephone, codes, bills, inProcess, chosen });
}

/** What went out may have changed where the borrower stands: nothing is known until the server has said so anew. */
export function doubtStanding(): void {
  const unknown = { knownAt: 0, count: sentCount(), failed: false, refusedAt: Infinity };
  Object.assign(standingStore.bills, { value: [], ...unknown });
  Object.assign(standingStore.inProcess, { value: null, ...unknown });
  keepStanding();
}

/** The server has taken an application for the cash loan: nobody needs to ask whether one is in process. */
export function knowApplication(): void {
  const product = asFilled(borrowerGlobalStore.nameHolvira);
  learn(standingStore.inProcess, { title: t('home_filed'), lines: product ? [product] : [], note: '' });
  keepStanding();
}

/** Brings back what an earlier run has kept of this borrower. An answer of this run is newer. */
export async function restoreStanding(): Promise<void> {
  const kept = readKept(await loadFromOffline(OfflineStoreKeys.ALL_PRODUCT_CODE_CONST));
  if (!kept) return;
  if (borrowerGlobalStore.loanProductIdHolvira === null) Object.assign(borrowerGlobalStore, kept.codes);
  if (standingStore.bills.count === null) Object.assign(standingStore.bills, kept.bills);
  if (standingStore.inProcess.count === null) Object.assign(standingStore.inProcess, kept.inProcess);
  restoreChosen(kept.chosen);
}
