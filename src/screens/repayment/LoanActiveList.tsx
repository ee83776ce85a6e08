import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Legend } from '../../components/Legend';
import { PageContainer } from '../../components/PageContainer';
import { PagedList } from '../../components/PagedList/PagedList';
import { usePages } from '../../components/PagedList/usePages';
import { Text } from '../../components/Text';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useVisits } from '../../core/navigation/useOnTop';
import { productInProgress } from '../../core/productInProgress';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { populateOwnProductCode } from '../../features/products/populateProductCode';
import { keepReporting, sawLoans } from '../../features/standing/doubts';
import { t } from '../../i18n/t';
import { ActiveLoanRow } from './ActiveLoanRow';
import { type ActiveLoan, standings } from './activeLoan';
import { AllLoans, askLoans } from './allLoans';
import { InfoFrame } from './InfoCard';
import { loadActiveInstalments } from './instalments';
import { useInstalments } from './useInstalments';

const openHistory = () => RouterDirector('LOAN_PAYMENT_HISTORY_FILTER');

/** From home the one in progress is the cash loan, whose id the very first start may not know yet. */
function useAllLoans() {
  const [{ id }] = useState(productInProgress);
  const ownId = () => id ?? borrowerGlobalStore.loanProductIdHolvira;
  const own = usePages(async pageNumber => {
    if (ownId() === null) await populateOwnProductCode();
    return askLoans(ownId(), pageNumber);
  });
  const [all] = useState(() => new AllLoans(own, ownId));
  useEffect(() => all.start(), [all]);
  return { own, ownId, all };
}

/** His running loans; those that are paid in instalments open their table. */
export function LoanActiveList() {
  const { own, ownId, all } = useAllLoans();
  useVisits(() =>
    keepReporting(() => {
      const { rows, total, refusedAt } = own;
      // Before he sees that there are none, he hasn't looked.
      if (!rows.length && all.isComing) return;
      if ((total ?? refusedAt) !== undefined) void sawLoans(rows, ownId(), refusedAt);
    }),
  );
  const { open, table } = useInstalments(loadActiveInstalments);
  const renderLoan = useCallback((loan: ActiveLoan) => <ActiveLoanRow loan={loan} open={open} />, [open]);
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('borrowerActiveLoanHeader')} />
      <View style={styles.legend}>
        <Legend signs={Object.values(standings).map(({ colour, word }) => [colour, t(word)])} />
      </View>
      <PagedList
        pages={all}
        renderRow={renderLoan}
        empty={{ hint: t('repay_no_loans') }}
        footer={
          <>
            <TextButton role="link" text={t('repay_other_loans')} action={openHistory} />
            <PayoutHours />
          </>
        }
      />
      {table}
    </PageContainer>
  );
}

/** When the cash loan is paid out. */
const PayoutHours = () => (
  <InfoFrame>
    <View>
      <Text textLabel={t('repay_hours_title')} kind="small" strong textFontAlign="center" />
      <Text textLabel={t('repay_hours_own_bank')} kind="small" strong />
      <Text textLabel={t('repay_hours_own_time')} kind="small" />
      <Text textLabel={t('repay_hours_other_bank')} kind="small" strong />
      <Text textLabel={t('repay_hours_other_time')} kind="small" />
      <Text textLabel={t('repay_hours_holidays')} kind="small" strong />
    </View>
  </InfoFrame>
);

const styles = StyleSheet.create({ legend: { paddingHorizontal: 16, paddingTop: 12 } });
