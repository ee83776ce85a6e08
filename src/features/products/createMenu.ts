import { asNewest } from '../../core/asNewest';
import { OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { onForget } from '../../core/personalData';
import { createLoanNavigatorStore, type ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';
import { loginStore } from '../../core/stores/loginStore';
import { rememberVisit } from '../../core/visit';
import { t } from '../../i18n/t';
import { loadImageURL } from '../../network/fileLinks';
import { asFilled, asFlag, asId, asRecord, asText, listOf, type Reader, recordOf } from '../../network/readAnswer';
import { knownLoans } from './knownLoans';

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

/** What can be opened before the server's list is there. It will have the same loans on top. */
export const knownProducts = (): ProductMenuItem[] => [...knownLoans(), ...builtIn()];

const readFields = recordOf({
  codeName: asFilled,
  name: asText,
  description: asText,
  icon: asText,
  loanProductId: asId,
  productCode: sent => asText(sent) || null,
  isMaintenance: asFlag,
  maintenanceReason: asText,
});

/** The guests' list has other names for the product's name and picture. */
const readProduct: Reader<ProductMenuItem> = sent => {
  const { name, namaProduk, IconMenu, icon, ...product } = asRecord(sent);
  return readFields({ ...product, name: name ?? namaProduk, icon: IconMenu ?? icon });
};

/** The products of an answer, or of its kept copy; their `icon` is the picture's id. */
export const readProducts: Reader<ProductMenuItem[]> = sent => listOf(readProduct)(asRecord(sent).product);

/** By the picture's id. A new address would load the same picture once more; a new session needs one. */
let addresses: { session: string | null; of: Map<string, Promise<string>> } = { session: null, of: new Map() };
onForget(() => addresses.of.clear());

function addressOf(id: string): Promise<string> {
  const { session } = loginStore;
  if (addresses.session !== session) addresses = { session, of: new Map() };
  const address = addresses.of.get(id) ?? loadImageURL(id);
  addresses.of.set(id, address);
  return address;
}

const withPicture = async (product: ProductMenuItem): Promise<ProductMenuItem> => ({
  ...product,
  icon: product.icon && (await addressOf(product.icon)),
});

/**
 * Makes the product menu of the server's list; all at once, so that nobody sees half of it. An empty list leaves a menu
 * that is there. Tells whether it counts.
 */
export async function createMenu(product: ProductMenuItem[]): Promise<boolean> {
  if (!product.length && createLoanNavigatorStore.listMenuKelvoraWithProvider) return false;
  const isNewest = asNewest(createMenu);
  const isSameVisit = rememberVisit();
  const items = await Promise.all(product.map(withPicture));
  if (!isNewest() || !isSameVisit()) return false;
  createLoanNavigatorStore.listMenuFromCallback = { product };
  createLoanNavigatorStore.listMenuKelvoraWithProvider = [...items, ...builtIn()];
  return true;
}

/** Keeps the product list; the links of its pictures are made anew for each session. */
export function keepMenu(): void {
  const { telephone } = loginStore;
  const { listMenuFromCallback } = createLoanNavigatorStore;
  void saveToOffline(OfflineStoreKeys.CREATE_LOAN_NAVIGATOR_CONST, { telephone, listMenuFromCallback });
}
