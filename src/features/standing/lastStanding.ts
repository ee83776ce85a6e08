import { loadFromOffline, OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { loginStore } from '../../core/stores/loginStore';
import { asId, asNumber, asText, listOf, type Reader, recordOf } from '../../network/readAnswer';
import { readBill } from './readBills';
import { type Fact, type LoanInProcess, standingStore } from './standingStore';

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

const factOf = <Value>(value: Reader<Value>): Reader<Fact<Value>> =>
  recordOf({ value, knownAt: asNumber, failed: () => false });

const readProcess = recordOf<LoanInProcess>({ title: asText, lines: listOf(asText), note: asText });

const readKept = recordOf({
  codes: readCodes,
  bills: factOf(listOf(readBill)),
  inProcess: factOf(kept => (kept === null ? null : readProcess(kept))),
});

/** Keeps, enciphered, what the next start draws before the server has answered. */
export function keepStanding(): void {
  const { telephone } = loginStore;
  if (telephone === null) return;
  const { bills, inProcess } = standingStore;
  const codes = readCodes(borrowerGlobalStore);
  void saveToOffline(OfflineStoreKeys.ALL_PRODUCT_CODE_CONST, { telephone, codes, bills, inProcess });
}

/** An application went out whose answer got lost: until the server says what is in process, nobody is offered a loan. */
export function doubtProcess(): void {
  Object.assign(standingStore.inProcess, { knownAt: 0, failed: false });
  keepStanding();
}

/** Brings back what an earlier run has kept of this borrower. An answer of this run is newer. */
export async function restoreStanding(): Promise<void> {
  const kept = readKept(await loadFromOffline(OfflineStoreKeys.ALL_PRODUCT_CODE_CONST));
  if (!kept) return;
  if (borrowerGlobalStore.loanProductIdHolvira === null) Object.assign(borrowerGlobalStore, kept.codes);
  if (standingStore.bills.knownAt === 0) standingStore.bills = kept.bills;
  if (standingStore.inProcess.knownAt === 0) standingStore.inProcess = kept.inProcess;
}
