/*
 * Lists the past loans that match a filter, page by page, with a bar that shows their number and
 * leads back to the filter. The filter comes in as a screen parameter and feeds both the requests
 * and the hint for an empty list. Each card gets `open` from `useInstalments`, and the table that
 * belongs to it is rendered once, after the list.
 */
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Icon } from '../../components/Icon';
import { PageContainer } from '../../components/PageContainer';
import { PagedList } from '../../components/PagedList/PagedList';
import { usePages } from '../../components/PagedList/usePages';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { unbroken } from '../../components/unbroken';
import { millisToDate } from '../../core/dateHelpers';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { askPage } from '../../features/askPage';
import { t } from '../../i18n/t';
import { Endpoints } from '../../network/endpoints';
import { listOf } from '../../network/readAnswer';
import { loadPastInstalments } from './instalments';
import { PastLoanCard } from './PastLoanCard';
import { type PastLoan, readPastLoan } from './pastLoan';
import { type PaymentFilterSelection, queryOf } from './paymentFilter';
import { useInstalments } from './useInstalments';

/**
 * Takes the filter first and gives back a function of the page number alone, the form that
 * `usePages` is handed. `pageNumber` stands after the spread so that nothing in the filter can
 * replace it. Page 1 goes under a different word than the pages after it.
 */
const askHistory = (filter: PaymentFilterSelection) => (pageNumber: number) =>
  askPage(Endpoints.BORROWER_LOAN_HISTORY, { ...queryOf(filter), pageNumber }, listOf(readPastLoan), {
    word: pageNumber === 1 ? 'LOAN PAYMENT HISTORY' : 'LOAD MORE',
  });

/**
 * Hands over no filter, unlike `openFilter` below, which passes on the present one.
 */
const backToFilter = () => RouterDirector('LOAN_PAYMENT_HISTORY_FILTER');

/** The loans that the filter lets through. */
export const PaymentHistory = observer(function PaymentHistory({
  defaultFilterPayment: filter,
}: ScreenParams['PaymentHistory']) {
  // The filter is bound here, so every page is asked for with the same conditions.
  const pages = usePages(askHistory(filter));
  // `loadPastInstalments` is the loader for the history; active loans have another endpoint and
  // other field names.
  const { open, table } = useInstalments(loadPastInstalments);
  // Stays the same function as long as `open` does, so a redraw of this screen alone doesn't give
  // the list a new `renderRow`.
  const renderLoan = useCallback((loan: PastLoan) => <PastLoanCard loan={loan} open={open} />, [open]);
  // With the present filter passed along, the form starts from what the list was asked with.
  const openFilter = () => RouterDirector('LOAN_PAYMENT_HISTORY_FILTER', { defaultFilterPayment: filter });
  // Says which status and period found nothing, with the dates turned from milliseconds into text,
  // and offers the filter as the way on.
  const empty = {
    hint: t('repay_none_found', {
      status: filter.pickerFundLabel,
      from: unbroken(millisToDate(filter.pickerfilterDateFrom)),
      until: unbroken(millisToDate(filter.pickerfilterDateTo)),
    }),
    second: { label: t('LABEL_GLOBAL_FILTER'), action: openFilter },
  };
  // A total of 0 or one not yet known leaves the count empty, but its `Text` stays in the bar,
  // where `flex: 1` keeps its share of the room.
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('PAYMENT_HISTORY_TITLE')} action={backToFilter} />
      <Button action={openFilter} buttonStyle={styles.bar}>
        <Text
          textLabel={pages.total ? `${pages.total} ${t('LABEL_GLOBAL_LOANS')}` : ''}
          kind="body"
          strong
          textStyle={styles.count}
        />
        <Icon iconType="material" iconName="filter-list" iconSize={24} iconColor={Colors.BUTTON_V2_BLUE} />
        <Text textLabel={t('LABEL_GLOBAL_FILTER')} kind="body" textFontWeight="500" textColor={Colors.BUTTON_V2_BLUE} />
      </Button>
      <PagedList pages={pages} renderRow={renderLoan} empty={empty} />
      {table}
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  bar: {
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.SHADE_GREY,
  },
  count: { flex: 1 },
});
