/*
 * Turns the server's product list into menu items, adds the built-in products and publishes the
 * result in the stores. Pictures are resolved first, which takes time, so a run may be overtaken
 * by a later one or by a change of visit; such a run writes nothing.
 */
import type { ServerId } from '../../../core/received';
import { createLoanNavigatorStore, type ProductMenuItem } from '../../../core/stores/createLoanNavigatorStore';
import { onBoardingBorrowerStore } from '../../../core/stores/onBoardingBorrowerStore';
import { rememberVisit } from '../../../core/visit';
import { t } from '../../../i18n/t';
import { loadImageURL } from '../../../network/fileLinks';
import { asFlag, asRecord, asRecords, asText } from '../../../network/readAnswer';

/**
 * A function, so that the texts are looked up anew for each menu.
 */
const builtIn = (): ProductMenuItem[] => [
  { codeName: 'prepaidPurchase', name: 'Transaksi Prabayar', description: t('DESC_PREPAID_PURCHASE') },
  {
    codeName: 'bankPravenko',
    name: 'Bank Pravenko',
    description: t('DESC_BANK_PRAVENKO'),
    loanProductId: null,
    productCode: null,
  },
];

/** The guests' list has other names for the product's name and picture. */
async function menuItem(product: Record<string, unknown>): Promise<ProductMenuItem> {
  // Only null or undefined falls through to the guests' field; an empty IconMenu wins and then
  // skips the image load below.
  const picture = asText(product.IconMenu ?? product.icon);
  return {
    codeName: asText(product.codeName),
    name: asText(product.name ?? product.namaProduk),
    description: asText(product.description),
    icon: picture && (await loadImageURL(picture)),
    loanProductId: product.loanProductId as ServerId,
    productCode: asText(product.productCode) || null,
    providerId: product.providerId as ServerId,
    isMaintenance: asFlag(product.isMaintenance),
    maintenanceReason: asText(product.maintenanceReason),
  };
}

/**
 * Number of the latest run. If run 1 still waits for pictures when run 2 starts, this is 2, and
 * run 1 gives up.
 */
let newest = 0;

/** Makes the product menu of the server's list; all at once, so that nobody sees half of it. Tells whether it counts. */
export async function createMenu(list: unknown): Promise<boolean> {
  const turn = ++newest;
  // Taken before the wait, to compare with the visit after it.
  const isSameVisit = rememberVisit();
  const items = await Promise.all(asRecords(asRecord(list).product).map(menuItem));
  // From here on nothing waits, so the three store writes belong together.
  if (turn !== newest || !isSameVisit()) return false;
  createLoanNavigatorStore.listMenuFromCallback = asRecord(list);
  createLoanNavigatorStore.listMenuKelvoraWithProvider = [...items, ...builtIn()];
  onBoardingBorrowerStore.contentAlreadyLoad = true;
  return true;
}
