/*
 * Offers the cash loan and, above it, a row for a higher limit when standingStore says there is
 * one. As an observer it redraws when the standing or the steps done change. The card's tap goes
 * straight to startProduct, which gets the menu gate, while the upgrade runs its own checks here.
 */
import { observer } from 'mobx-react-lite';
import { CardRow } from '../../../components/CardRow';
import { Images } from '../../../components/theme/images';
import { checkAhead } from '../../../core/navigation/deviceCheck';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { productInProgress } from '../../../core/productInProgress';
import { openUpgrade } from '../../../features/cashLoan/checkUpgradePlafonUPL';
import { stepsDone } from '../../../features/cashLoan/progress';
import type { MenuIsOpen } from '../../../features/menuGate/useMenuGate';
import { rememberProduct, startProduct } from '../../../features/products/openProduct';
import { checkSession } from '../../../features/session/serverSession';
import { standingStore } from '../../../features/standing/standingStore';
import { t } from '../../../i18n/t';
import { TransactionIdentities } from '../../../network/transactionIdentities';
import { OfferCard } from './OfferCard';

interface Props {
  menuIsOpen: MenuIsOpen;
}

/** For whoever owes nothing: the cash loan, and a higher limit when the server offers one. */
export const CashLoanOffer = observer(function CashLoanOffer({ menuIsOpen }: Props) {
  // The product is remembered only after the checks have passed, so a tap that stops early leaves
  // the product in progress alone.
  const upgrade = async () => {
    // The session is asked for only if the menu is open.
    if (!(await menuIsOpen(TransactionIdentities.UPGRADE_UPL)) || !(await checkSession())) return;
    // Promise.resolve lets whileLoading wait for the answer whether it comes as a promise or as a
    // plain value.
    if (!(await whileLoading(Promise.resolve(checkAhead())))) return;
    // Has to come before the next line, which reads the id of the product in progress.
    rememberProduct('KASVIRO_FORM');
    await openUpgrade(productInProgress().id);
  };
  return (
    <>
      {standingStore.offersUpgrade && (
        <CardRow picture={Images.DefaultBannerUpgradeKasviro} text={t('home_upgrade')} action={() => void upgrade()} />
      )}
      <OfferCard done={stepsDone()} open={() => void startProduct('KASVIRO_FORM', menuIsOpen)} />
    </>
  );
});
