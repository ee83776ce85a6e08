import { accepted } from '../../network/accepted';
import { postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { checkUpgradePlafonUPL } from '../cashLoan/checkUpgradePlafonUPL';
import { standingStore } from '../standing/standingStore';
import { createMenu, keepMenu, readProducts } from './createMenu';

/** Loads the products on offer; with the cash loan among them, also whether its limit may rise. */
export async function populateMenu(): Promise<void> {
  const answer = accepted(
    await postAPIEncryptBackground(Endpoints.BORROWER_LOAN_NAVIGATOR_LIST, { reads: readProducts }),
  );
  if (!answer || !(await createMenu(answer.value))) return;
  keepMenu();
  // The last one counts.
  const product = answer.value.findLast(({ codeName }) => codeName === 'KASVIRO_FORM');
  if (!product) {
    standingStore.offersUpgrade = false;
    return;
  }
  await checkUpgradePlafonUPL(product.loanProductId ?? null);
}
