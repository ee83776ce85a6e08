import { when } from 'mobx';
import { tell } from '../../core/dialogs';
import { joinUnderway } from '../../core/joinUnderway';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { beginProduct, type ProductKey } from '../../core/productInProgress';
import { createLoanNavigatorStore, type ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { t } from '../../i18n/t';
import type { MenuIsOpen } from '../menuGate/useMenuGate';
import { checkIsLogin } from '../session/checkIsLogin';
import { checkSession } from '../session/serverSession';
import { isDebtFree, tellDebt } from '../standing/isDebtFree';
import { type Product, type ProductCode, productOf } from './catalogue';
import { acceptsEmployer, checkStatus } from './checkStatus';
import { menuItemOf, productKey } from './listedProducts';

function isOnline(): boolean {
  if (!netInfoStore.isOnline) tell(t('INFO_GLOBAL_OFFLINE'));
  return netInfoStore.isOnline;
}

/** Asks all that stands before a product. Whoever may not begin it has been told why. */
async function mayBegin({ menu, start, skipsSingleLogin }: Product, menuIsOpen: MenuIsOpen): Promise<boolean> {
  if (!(await checkSession())) return false;
  // Goes out beside the menu's question.
  const isHeldHere = checkAhead();
  if (!(await menuIsOpen(menu))) return false;
  // Opening a screen waits for the check of the device by itself; questions to the server don't.
  return typeof start === 'string' || skipsSingleLogin || isHeldHere;
}

/** The product's own questions, then its first screen. */
async function begin({ start, oneAtATime, asksEmployer, isPurchase }: Product, key: ProductKey): Promise<void> {
  if (typeof start === 'string') {
    if (!isPurchase) beginProduct(key);
    RouterDirector(start);
  } else if ((!oneAtATime || (await isDebtFree())) && (!asksEmployer || (await acceptsEmployer(key)))) {
    await checkStatus(start, key);
  }
}

/** How long a tap waits for the list of products, in milliseconds; the client may try twice. */
const LIST_TIME = 8000;

/** Of two taps in one moment the first counts. */
const startOnce = joinUnderway(async (item: ProductMenuItem, product: Product, menuIsOpen: MenuIsOpen) => {
  if (await whileLoading(mayBegin(product, menuIsOpen), 'loading_menu')) await begin(product, productKey(item));
});

/** Starts a product for the signed-in borrower. */
async function start(item: ProductMenuItem, product: Product, menuIsOpen: MenuIsOpen): Promise<void> {
  if (item.isMaintenance) tell(item.maintenanceReason);
  else if (checkIsLogin() && isOnline() && !(product.oneAtATime && tellDebt())) {
    await startOnce(item, product, menuIsOpen);
  }
}

/** A tap on a card of the signed-in product menu. */
export async function openProduct(item: ProductMenuItem, menuIsOpen: MenuIsOpen): Promise<void> {
  const product = productOf(item.codeName);
  if (product) await start(item, product, menuIsOpen);
  else tell(`err. 443. Produk belum tersedia ${item.codeName}`);
}

/** A tap on a card of the guests' product menu; `askToSignIn` for what isn't open to them. */
export async function openGuestProduct(
  item: ProductMenuItem,
  menuIsOpen: MenuIsOpen,
  askToSignIn: () => void,
): Promise<void> {
  const { menu, guestRoute } = productOf(item.codeName) ?? {};
  if (!menu || !guestRoute) askToSignIn();
  else if (item.isMaintenance) tell(item.maintenanceReason);
  else if (isOnline() && (await menuIsOpen(menu))) RouterDirector(guestRoute, { product: item.name });
}

/** Makes a product the one in progress, without any question. */
export const rememberProduct = (codeName: ProductCode): void => beginProduct(productKey(menuItemOf(codeName)));

/** Starts a product that isn't a card: the home's cash-loan offer, or what a banner advertises. */
export async function startProduct(codeName: ProductCode, menuIsOpen: MenuIsOpen): Promise<void> {
  const product = productOf(codeName);
  if (!product) return;
  const isKnown = () =>
    product.isPurchase ||
    menuItemOf(codeName).loanProductId !== undefined ||
    createLoanNavigatorStore.listMenuKelvoraWithProvider !== null;
  // A banner may be quicker than the home's list, which names most products.
  if (!isKnown() && netInfoStore.isOnline) {
    await whileLoading(when(isKnown, { timeout: LIST_TIME }).catch(() => tell(t('products_failed'))));
    if (!isKnown()) return;
  }
  await start(menuItemOf(codeName), product, menuIsOpen);
}
