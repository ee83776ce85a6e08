import { useState } from 'react';
import { ValidationNoLogin } from '../../components/overlays/ValidationNoLogin';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { openGuestProduct } from '../../features/products/openProduct';
import { routerSignUp } from '../../features/signUp/routerSignUp';
import { populateGuestMenu } from './loads/startGuestHome';
import { ProductMenu } from './menu/ProductMenu';

/** The products for whoever has no account: what is open to guests, and the ways to one for the rest. */
export function DashboardNavigatorNoLogin() {
  const { runMenu, updateQuestion } = useMenuGate();
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const close = () => setAsksToSignIn(false);
  const closeAnd = (next: () => void) => () => {
    close();
    next();
  };
  return (
    <ProductMenu
      home={RouteConstants.DASHBOARD_BORROWER_NO_LOGIN}
      open={item => openGuestProduct(item, runMenu, () => setAsksToSignIn(true))}
      reload={() => void populateGuestMenu()}
      overlays={
        <>
          <ValidationNoLogin
            verificationVisible={asksToSignIn}
            verificationClose={close}
            actionYes={closeAnd(() => void routerSignUp())}
            actionNo={closeAnd(() => RouterDirector(RouteConstants.LOGIN))}
          />
          {updateQuestion}
        </>
      }
    />
  );
}
