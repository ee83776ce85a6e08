import { loadFromOffline, OfflineStoreKeys } from '../../../core/offlineStore';
import { createLoanNavigatorStore } from '../../../core/stores/createLoanNavigatorStore';
import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { createMenu, readProducts } from '../../../features/products/createMenu';
import { readUserInfo } from '../../../features/serverData/refreshUserInfo';
import { readTexts } from '../../../features/serverTexts/loadServerTexts';
import { restoreStanding } from '../../../features/standing/lastStanding';

/** Fills only what is still empty: an answer of this run is newer than anything stored. */
function fillGaps(store: object, kept: object | undefined): void {
  const target = store as Record<string, unknown>;
  for (const [field, value] of Object.entries(kept ?? {})) {
    if (target[field] === null || target[field] === '') target[field] = value;
  }
}

/** Brings back the product list of this borrower, or of guests, until a new one has come. */
export async function restoreMenu(): Promise<void> {
  const kept = await loadFromOffline(OfflineStoreKeys.CREATE_LOAN_NAVIGATOR_CONST);
  if (createLoanNavigatorStore.listMenuKelvoraWithProvider) return;
  const products = readProducts(kept?.listMenuFromCallback);
  if (products) await createMenu(products);
}

async function restoreInfo(): Promise<void> {
  const kept = await loadFromOffline(OfflineStoreKeys.USER_INFO_STORE_CONST);
  if (!kept) return;
  fillGaps(informationStoreBorrower, readUserInfo(kept));
  fillGaps(informationStoreBorrower, readTexts(kept));
}

/** Brings back what an earlier run has kept of this borrower. */
export const restoreLastKnown = () => Promise.all([restoreStanding(), restoreInfo(), restoreMenu()]);
