import { createLoanNavigatorStore, type ProductMenuItem } from '../../../core/stores/createLoanNavigatorStore';
import { remember } from '../../../features/products/remember';
import { standingStore } from '../../../features/standing/standingStore';
import { accepted } from '../../../network/accepted';
import { postAPIEncryptBackground } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { checkUpgradePlafonUPL } from './checkUpgradePlafonUPL';
import { createMenu, readProducts } from './createMenu';
import { keepMenu } from './lastKnown';
import { onHome } from './onHome';

/** The cash loan as the product list has it; the last one counts. */
export const cashLoan = (): ProductMenuItem | undefined =>
  createLoanNavigatorStore.listMenuKelvoraWithProvider?.findLast(({ codeName }) => codeName === 'KASVIRO_FORM');

/** Makes the cash loan the product in progress, whose id the later screens send. */
export function chooseCashLoan(): void {
  const product = cashLoan();
  if (product) remember(product);
}

/** Loads the products on offer; with the cash loan among them, also whether its limit may rise. */
export async function populateMenu(): Promise<void> {
  const answer = accepted(
    await postAPIEncryptBackground(Endpoints.BORROWER_LOAN_NAVIGATOR_LIST, { reads: readProducts }),
  );
  if (!answer) return;
  if (await createMenu(answer.value)) keepMenu();
  const product = cashLoan();
  if (!product) {
    standingStore.offersUpgrade = false;
    return;
  }
  onHome(chooseCashLoan);
  await checkUpgradePlafonUPL(product.loanProductId ?? null);
}
