import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { checkIsLogin } from '../../features/session/checkIsLogin';
import { checkSession } from '../../features/session/serverSession';
import { TransactionIdentities } from '../../network/transactionIdentities';

/** Opens the form of the collateral loan, unless the server says that nobody can apply now. The screen draws `updateQuestion`. */
export function useLoanForm() {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  async function buttonOmbrevixCreateLoan(): Promise<void> {
    if (!checkIsLogin()) return;
    checkAhead();
    const isOpen = (await menuIsOpen(TransactionIdentities.CREATE_OMBREVIX_LOAN_TRANSACTION)) && (await checkSession());
    if (isOpen) RouterDirector('OMBREVIX_CREATE_LOAN');
  }
  return { buttonOmbrevixCreateLoan, updateQuestion };
}
