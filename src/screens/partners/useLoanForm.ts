import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { checkIsLogin } from '../../features/session/checkIsLogin';
import { setSessionAction } from '../../features/session/serverSession';
import { TransactionIdentities } from '../../network/transactionIdentities';

/** Opens the form of the collateral loan, unless the server says that nobody can apply now. The screen draws `updateQuestion`. */
export function useLoanForm() {
  const { runMenu, updateQuestion } = useMenuGate();
  const open = () => void setSessionAction(() => RouterDirector('OMBREVIX_CREATE_LOAN'));
  const openLoanForm = () =>
    checkIsLogin(() => {
      checkAhead();
      void runMenu(TransactionIdentities.CREATE_OMBREVIX_LOAN_TRANSACTION, open);
    });
  return { openLoanForm, updateQuestion };
}
