import { observer } from 'mobx-react-lite';
import { CardRow } from '../../../components/CardRow';
import { Images } from '../../../components/theme/images';
import { borrowerGlobalStore } from '../../../core/stores/borrowerGlobalStore';
import { rememberProduct, startCashLoan } from '../../../features/products/openProduct';
import { setSessionAction } from '../../../features/session/serverSession';
import { singleLogin } from '../../../features/session/singleLogin';
import { standingStore } from '../../../features/standing/standingStore';
import { t } from '../../../i18n/t';
import { TransactionIdentities, type TransactionIdentity } from '../../../network/transactionIdentities';
import { openUpgrade } from '../loads/checkUpgradePlafonUPL';
import { OfferCard } from './OfferCard';

interface Props {
  runMenu: (menu: TransactionIdentity, next: () => void) => Promise<void>;
}

/** For whoever owes nothing: the cash loan, and a higher limit when the server offers one. */
export const CashLoanOffer = observer(function CashLoanOffer({ runMenu }: Props) {
  const upgrade = () => {
    rememberProduct('KASVIRO_FORM');
    singleLogin(() => void openUpgrade(borrowerGlobalStore.borrowerLoanProductId), 0, true);
  };
  return (
    <>
      {standingStore.offersUpgrade && (
        <CardRow
          picture={Images.DefaultBannerUpgradeKasviro}
          text={t('home_upgrade')}
          action={() => void runMenu(TransactionIdentities.UPGRADE_UPL, () => void setSessionAction(upgrade))}
        />
      )}
      <OfferCard open={() => startCashLoan(runMenu)} />
    </>
  );
});
