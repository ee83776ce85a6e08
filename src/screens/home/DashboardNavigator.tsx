/*
 * Gives the shared product menu its signed-in behaviour: a tapped item goes to openProduct
 * together with the menu gate, and a reload checks the session first. If that check gives a falsy
 * result, populateMenu is not called and the result is passed on.
 */
import { BankPopUp } from '../../components/home/BankPopUp';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { openProduct } from '../../features/products/openProduct';
import { populateMenu } from '../../features/products/populateMenu';
import { checkSession } from '../../features/session/serverSession';
import { ProductMenu } from './menu/ProductMenu';

/** The signed-in borrower's products. */
export function DashboardNavigator() {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  return (
    <ProductMenu
      home="DASHBOARD_BORROWER"
      open={item => void openProduct(item, menuIsOpen)}
      reload={async () => (await checkSession()) && populateMenu()}
      overlays={
        <>
          <BankPopUp />
          {updateQuestion}
        </>
      }
    />
  );
}
