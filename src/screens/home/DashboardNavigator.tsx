import { BankPopUp } from '../../components/home/BankPopUp';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { openProduct } from '../../features/products/openProduct';
import { reloadHome } from './loads/startHome';
import { ProductMenu } from './menu/ProductMenu';

/** The signed-in borrower's products. */
export function DashboardNavigator() {
  const { runMenu, updateQuestion } = useMenuGate();
  return (
    <ProductMenu
      home={RouteConstants.DASHBOARD_BORROWER}
      open={item => openProduct(item, runMenu)}
      reload={() => void reloadHome()}
      overlays={
        <>
          <BankPopUp />
          {updateQuestion}
        </>
      }
    />
  );
}
