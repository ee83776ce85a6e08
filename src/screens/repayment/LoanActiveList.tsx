import { useCallback, useState } from 'react';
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
import { loginStore } from '../../core/stores/loginStore';
import { askPage } from '../../features/askPage';
import { menuItemOf } from '../../features/products/listedProducts';
import { keepReporting, sawLoans } from '../../features/standing/doubts';
import { t } from '../../i18n/t';
import { Endpoints } from '../../network/endpoints';
import { listOf } from '../../network/readAnswer';
import { ActiveLoanRow } from './ActiveLoanRow';
import { type ActiveLoan, readActiveLoan, standings } from './activeLoan';
import { InfoFrame } from './InfoCard';
import { loadActiveInstalments } from './instalments';
import { useInstalments } from './useInstalments';

const askLoans = (pageNumber: number) =>
  askPage(
    Endpoints.BORROWER_ACTIVE_LOAN_LIST,
    { username: loginStore.telephone, loanProductId: productInProgress().id, pageNumber },
    listOf(readActiveLoan),
  );

const openHistory = () => RouterDirector('LOAN_PAYMENT_HISTORY_FILTER');

/** The running loans of the product in progress; those that are paid in instalments open their table. */
export function LoanActiveList() {
  const pages = usePages(askLoans);
  const [{ id, codeName }] = useState(productInProgress);
  const [product] = useState(() => menuItemOf(codeName).name);
  useVisits(() =>
    keepReporting(() => {
      const { rows, total, refusedAt } = pages;
      if ((total ?? refusedAt) !== undefined) void sawLoans(rows, id, refusedAt);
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
        pages={pages}
        renderRow={renderLoan}
        empty={{ hint: t('repay_no_loans', { product }) }}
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
