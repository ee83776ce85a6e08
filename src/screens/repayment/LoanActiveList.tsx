/*
 * Lists the running loans of all his products, those of the product in progress first, and reports
 * to the doubts what he has seen of that product. AllLoans does the asking and offers two views:
 * inSight feeds the list, while own holds the answer for the product in progress. Starting it is
 * left to an effect, so the first render shows it before anything is asked. The instalment table
 * lies beside the list and is opened from its rows.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Legend } from '../../components/Legend';
import { PageContainer } from '../../components/PageContainer';
import { PagedList } from '../../components/PagedList/PagedList';
import { Text } from '../../components/Text';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useVisits } from '../../core/navigation/useOnTop';
import { productInProgress } from '../../core/productInProgress';
import { keepReporting, sawLoans } from '../../features/standing/doubts';
import { t } from '../../i18n/t';
import { ActiveLoanRow } from './ActiveLoanRow';
import { type ActiveLoan, standings } from './activeLoan';
import { AllLoans } from './allLoans';
import { InfoFrame } from './InfoCard';
import { loadActiveInstalments } from './instalments';
import { useInstalments } from './useInstalments';

const openHistory = () => RouterDirector('LOAN_PAYMENT_HISTORY_FILTER');

/** His running loans; those that are paid in instalments open their table. */
export const LoanActiveList = observer(function LoanActiveList() {
  // The function itself is passed, so React calls it at the first render only. The page keeps this
  // id even if another product is begun while it is open, and AllLoans and sawLoans speak of the
  // same one.
  const [{ id }] = useState(productInProgress);
  const [loans] = useState(() => new AllLoans(id));
  // What start() returns is handed to React as the cleanup, which ends the asking when the page
  // goes.
  useEffect(() => loans.start(), [loans]);
  useVisits(() =>
    keepReporting(() => {
      // Before there is any answer own may be undefined; then rows is empty and both other values
      // are undefined, so nothing is reported.
      const { rows = [], total, refusedAt } = loans.own ?? {};
      // Before he sees that there are none, he hasn't looked.
      if (!rows.length && loans.isComing) return;
      // A total of 0 counts as an answer, since ?? passes over null and undefined only. A refusal
      // counts by its refusedAt, and with neither of them he hasn't seen anything yet.
      if ((total ?? refusedAt) !== undefined) void sawLoans(rows, id, refusedAt);
    }),
  );
  const { open, table } = useInstalments(loadActiveInstalments);
  // Keeps its identity as long as open does, so the list needn't draw its rows anew at every
  // change of the page.
  const renderLoan = useCallback((loan: ActiveLoan) => <ActiveLoanRow loan={loan} open={open} />, [open]);
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('borrowerActiveLoanHeader')} />
      <View style={styles.legend}>
        <Legend signs={Object.values(standings).map(({ colour, word }) => [colour, t(word)])} />
      </View>
      <PagedList
        pages={loans.inSight}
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
});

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
