import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { openGuestProduct } from '../../features/products/openProduct';
import { useSignInPrompt } from '../../features/signUp/useSignInPrompt';
import { populateGuestMenu } from './loads/startGuestHome';
import { ProductMenu } from './menu/ProductMenu';

/** The products for whoever has no account: what is open to guests, and the ways to one for the rest. */
export function DashboardNavigatorNoLogin() {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  return (
    <ProductMenu
      home="DASHBOARD_BORROWER_NO_LOGIN"
      open={item => void openGuestProduct(item, menuIsOpen, askToSignIn)}
      reload={populateGuestMenu}
      overlays={
        <>
          {signInPrompt}
          {updateQuestion}
        </>
      }
    />
  );
}
