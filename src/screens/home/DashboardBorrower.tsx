/*
 * Starts the home's loads once on mount, reloads them whenever the connection and the unlocked
 * state hold together again, and refreshes the unread messages on coming back. One menu gate
 * serves both the shortcuts and the loan card, so its question is drawn once, among the overlays.
 */
import { reaction } from 'mobx';
import { useEffect } from 'react';
import { BankPopUp } from '../../components/home/BankPopUp';
import { useComingBack } from '../../core/navigation/useComingBack';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { HomeBanners } from '../../features/banners/HomeBanners';
import { refreshUnread } from '../../features/inbox/inbox';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { LoanCard } from './card/LoanCard';
import { HomeFrame } from './HomeFrame';
import { reloadHome, startHome } from './loads/startHome';
import { ProductMenuButton } from './ProductMenuButton';
import { ShortcutRow } from './ShortcutRow';

/** The signed-in borrower's home: where he stands, and the ways on from there. */
export function DashboardBorrower() {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  useEffect(() => {
    startHome();
    // MobX skips the effect for the first value, so a mount that is already online and unlocked
    // loads through startHome alone. Turning false reloads nothing. Returning the disposer ends
    // the watch on unmount.
    return reaction(
      () => netInfoStore.isOnline && isUnlocked(),
      isBack => isBack && void reloadHome(),
    );
  }, []);
  // The service may have answered him.
  useComingBack(() => void refreshUnread());
  const overlays = (
    <>
      <BankPopUp />
      <HomeBanners />
      {updateQuestion}
    </>
  );
  return (
    <HomeFrame overlays={overlays}>
      <ShortcutRow menuIsOpen={menuIsOpen} />
      <LoanCard menuIsOpen={menuIsOpen} />
      <ProductMenuButton route="DASHBOARD_NAVIGATOR" />
    </HomeFrame>
  );
}
