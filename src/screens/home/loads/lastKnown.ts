import { offlineDecryptor } from '../../../core/cryptoHelpers';
import { OfflineStoreKeys, saveToOffline } from '../../../core/offlineStore';
import { borrowerGlobalStore } from '../../../core/stores/borrowerGlobalStore';
import { createLoanNavigatorStore } from '../../../core/stores/createLoanNavigatorStore';
import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { loginStore } from '../../../core/stores/loginStore';
import { asRecord } from '../../../network/readAnswer';
import { createMenu } from './createMenu';
import { homeStore } from './homeStore';

const CODES = [
  'codeNamePedagangPulsa',
  'loanProductIdPedagangPulsa',
  'namePedagangPulsa',
  'productCodePedagangPulsa',
  'codeNameHolvira',
  'loanProductIdHolvira',
  'nameHolvira',
  'productCodeHolvira',
] as const;

/** Fills only what is still empty: an answer of this run is newer than anything stored. */
function fillGaps(store: object, kept: Record<string, unknown>): void {
  const target = store as Record<string, unknown>;
  for (const field of Object.keys(target)) {
    const isEmpty = target[field] === null || target[field] === '' || target[field] === undefined;
    if (isEmpty && kept[field] !== undefined) target[field] = kept[field];
  }
}

/** Keeps the product list; the links of its pictures are made anew for each session. */
export function keepMenu(): void {
  const { telephone } = loginStore;
  const { listMenuFromCallback } = createLoanNavigatorStore;
  void saveToOffline(OfflineStoreKeys.CREATE_LOAN_NAVIGATOR_CONST, { telephone, listMenuFromCallback });
}

/** Brings back the product list of this borrower, or of guests, until a new one has come. */
export async function restoreMenu(): Promise<void> {
  const kept = await offlineDecryptor(OfflineStoreKeys.CREATE_LOAN_NAVIGATOR_CONST);
  if (createLoanNavigatorStore.listMenuKelvoraWithProvider || kept?.telephone !== loginStore.telephone) return;
  await createMenu(kept.listMenuFromCallback);
}

/** Keeps, enciphered, what the next start draws before the server has answered. */
export function keepLastKnown(): void {
  const { telephone } = loginStore;
  if (telephone === null) return;
  const { loan_amount, stastusActiveLoan } = borrowerGlobalStore;
  const codes = Object.fromEntries(CODES.map(field => [field, borrowerGlobalStore[field]]));
  const { bill, inProcess } = homeStore;
  void saveToOffline(OfflineStoreKeys.ALL_PRODUCT_CODE_CONST, {
    ...codes,
    loan_amount,
    stastusActiveLoan,
    home: { telephone, bill, inProcess },
  });
}

/** Brings back what an earlier run has kept of this borrower. */
export async function restoreLastKnown(): Promise<void> {
  const { telephone } = loginStore;
  const [codes, info] = await Promise.all([
    offlineDecryptor(OfflineStoreKeys.ALL_PRODUCT_CODE_CONST),
    offlineDecryptor(OfflineStoreKeys.USER_INFO_STORE_CONST),
    restoreMenu(),
  ]);
  if (telephone === null || loginStore.telephone !== telephone) return;
  const home = asRecord(codes?.home);
  if (codes && home.telephone === telephone) {
    fillGaps(borrowerGlobalStore, codes);
    for (const name of ['bill', 'inProcess'] as const) {
      if (homeStore[name].knownAt === 0) Object.assign(homeStore[name], home[name], { failed: false });
    }
  }
  if (info?.telephone === telephone) fillGaps(informationStoreBorrower, { ...info, imageURL: null });
}
