/*
 * Loads the guest data on mount and offers three ways on: the cost simulation, the product menu
 * and the account buttons. The simulation passes two checks in turn, connection and then menu
 * gate, and the gate's own question appears among the overlays.
 */
import { useEffect } from 'react';
import { Text } from '../../components/Text';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { HomeBanners } from '../../features/banners/HomeBanners';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { AccountButtons } from '../../features/signUp/AccountButtons';
import { t } from '../../i18n/t';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { OfferCard } from './card/OfferCard';
import { HomeFrame } from './HomeFrame';
import { startGuestHome } from './loads/startGuestHome';
import { ProductMenuButton } from './ProductMenuButton';

/** The home of whoever looks around without an account. */
export function DashboardBorrowerNoLogin() {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  // An effect may return nothing but a cleanup function, so void drops the call's result.
  useEffect(() => void startGuestHome(), []);
  const openSimulation = async () => {
    // Offline ends here with a message; online, a refusal by the gate just leaves the guest on
    // this page.
    if (!netInfoStore.isOnline) tell(t('INFO_GLOBAL_OFFLINE'));
    else if (await menuIsOpen(TransactionIdentities.HOLVIRA)) RouterDirector('CREATE_LOAN_UPL_NO_LOGIN');
  };
  // The heading's margin of -8 cuts the frame's gap of 16 to 8, which ties it to the product
  // button below.
  return (
    <HomeFrame
      overlays={
        <>
          <HomeBanners guest />
          {updateQuestion}
        </>
      }
    >
      <OfferCard open={() => void openSimulation()} />
      <Text role="heading" textLabel={t('DASHBOARD_PRODUCT_TITLE')} textStyle={{ marginBottom: -8 }} />
      <ProductMenuButton route="DASHBOARD_NAVIGATOR_NO_LOGIN" />
      <AccountButtons outlined />
    </HomeFrame>
  );
}
