import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { createLoanNavigatorStore, type ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { t } from '../../i18n/t';
import type { useMenuGate } from '../menuGate/useMenuGate';
import { checkIsLogin } from '../session/checkIsLogin';
import { setSessionAction } from '../session/serverSession';
import { tellDebt, whenDebtFree } from '../standing/whenDebtFree';
import { type Product, type ProductCode, productOf } from './catalogue';
import { askEmployer, checkEmployer, checkStatus } from './checkStatus';
import { knownLoans } from './knownLoans';
import { remember } from './remember';

/** From `useMenuGate()` of the screen on which the tap was made. */
export type RunMenu = ReturnType<typeof useMenuGate>['runMenu'];

/** The product's own questions, then its first screen. */
function begin({ start, oneAtATime }: Product, employer?: ReturnType<typeof askEmployer>): void {
  if (typeof start === 'string') {
    RouterDirector(start);
    return;
  }
  const check = () => void checkStatus(start);
  const ask = employer ? () => void checkEmployer(employer, check) : check;
  if (oneAtATime) void whenDebtFree(ask);
  else ask();
}

const whenOnline = (action: () => void) => (netInfoStore.isOnline ? action() : CustomAlert(t('INFO_GLOBAL_OFFLINE')));

/** Starts a product for the signed-in borrower: maintenance, sign-in, connection, debts, menu gate, session, one device. */
function start(item: ProductMenuItem, product: Product, runMenu: RunMenu): void {
  if (item.isMaintenance) {
    CustomAlert(item.maintenanceReason);
    return;
  }
  checkIsLogin(() =>
    whenOnline(() => {
      if (product.oneAtATime && tellDebt()) return;
      if (!product.isPurchase) remember(item);
      // None of these needs another's answer, so they go out with the menu's question; what follows waits for all.
      const whenHeldHere = checkAhead();
      const employer = product.asksEmployer && askEmployer();
      const go = () => begin(product, employer);
      // Opening a screen waits for the check of the device by itself; questions to the server don't.
      const waitsHere = typeof product.start !== 'string' && !product.skipsSingleLogin;
      void runMenu(product.menu, () => void setSessionAction(waitsHere ? () => whenHeldHere(go) : go));
    }),
  );
}

/** A tap on a card of the signed-in product menu. */
export function openProduct(item: ProductMenuItem, runMenu: RunMenu): void {
  const product = productOf(item.codeName);
  if (product) start(item, product, runMenu);
  else CustomAlert(`err. 443. Produk belum tersedia ${item.codeName}`);
}

/** A tap on a card of the guests' product menu; `askToSignIn` for what isn't open to them. */
export function openGuestProduct(item: ProductMenuItem, runMenu: RunMenu, askToSignIn: () => void): void {
  const { menu, guestRoute } = productOf(item.codeName) ?? {};
  if (!menu || !guestRoute) askToSignIn();
  else if (item.isMaintenance) CustomAlert(item.maintenanceReason);
  else whenOnline(() => void runMenu(menu, () => RouterDirector(guestRoute)));
}

/** The product as the server's list has it; before that has come, what the app's start has learnt. */
function listed(codeName: ProductCode): ProductMenuItem {
  const list = [...knownLoans(), ...(createLoanNavigatorStore.listMenuKelvoraWithProvider ?? [])];
  return list.findLast(item => item.codeName === codeName) ?? { codeName, name: '', description: '' };
}

/** Makes a product the one in progress, without any question. */
export const rememberProduct = (codeName: ProductCode): void => remember(listed(codeName));

/** Starts a product that isn't a card: the home's cash-loan offer, or what a banner advertises. */
export function startProduct(codeName: ProductCode, runMenu: RunMenu): void {
  const product = productOf(codeName);
  if (product) start(listed(codeName), product, runMenu);
}

/** The cash-loan offer of the signed-in home, and its banner. */
export const startCashLoan = (runMenu: RunMenu): void => startProduct('KASVIRO_FORM', runMenu);
