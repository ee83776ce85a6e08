/*
 * Shows the most urgent bill with its due date, amount and penalty, a button to pay it, and a
 * summary of further bills below. LoanCard hands in the bills already ordered and the time they
 * arrived. That time decides whether the server's count of days may still be shown, and payBill
 * gets it along with the bill. As a side effect the card records that the borrower's data was
 * handed in when one of the bills belongs to the cash loan.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonRow } from '../../../components/buttons/ButtonRow';
import { Figure } from '../../../components/Panel';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { unbroken } from '../../../components/unbroken';
import { isToday } from '../../../core/dateHelpers';
import { rupiah } from '../../../core/formatters';
import { borrowerGlobalStore } from '../../../core/stores/borrowerGlobalStore';
import type { LoanBillItem } from '../../../core/stores/dataPenghasilanStore';
import { handedIn } from '../../../features/cashLoan/progress';
import { isSameName } from '../../../features/lookups/findItem';
import { payBill } from '../../../features/standing/chosenBill';
import { t } from '../../../i18n/t';
import { HomeCard } from './HomeCard';
import { OtherBills } from './OtherBills';

interface Props {
  bill: LoanBillItem;
  /**
   * May be empty; the card then has no lower part.
   */
  others: LoanBillItem[];
  /** When the server sent it. */
  knownAt: number;
}

/** The server says so in words; a penalty says the same. */
const isLate = ({ dueDatedescription, penalty }: LoanBillItem) =>
  /terlambat/i.test(dueDatedescription) || Boolean(penalty);

/** Whoever has a bill of the cash loan has handed in his data, perhaps on another phone. */
const isOfCashLoan = ({ productName }: LoanBillItem) => isSameName(productName, borrowerGlobalStore.nameHolvira ?? '');

/** What is owed, and when. Only a late bill is red. */
export const BillCard = observer(function BillCard({ bill, others, knownAt }: Props) {
  // The others are searched too, since the bill of the cash loan need not be the most urgent one.
  const hasCashLoan = [bill, ...others].some(isOfCashLoan);
  // Runs after drawing, and again only when the answer flips, so a reload that brings the same
  // kinds of bills doesn't record it twice.
  useEffect(() => {
    if (hasCashLoan) handedIn();
  }, [hasCashLoan]);
  // The server counts the days; a count of yesterday is wrong today.
  const counts = !bill.dueDate || isToday(knownAt);
  // Decides the band's colour, its icon and the colour of the days. A penalty of 50,000 makes the
  // bill late even where the description lacks the word; a penalty of 0 or null does not.
  const late = isLate(bill);
  return (
    <HomeCard
      title={t('LABEL_DASHBOARD_PLEASE_PAY').replace('\n', ' ')}
      color={late ? Colors.RED : undefined}
      icon={late ? 'error-outline' : 'info-outline'}
      more={others.length > 0 && <OtherBills bills={others} />}
    >
      <View style={styles.words}>
        {bill.productName ? <Text textLabel={bill.productName} kind="title" /> : null}
        <View style={styles.due}>
          <View style={styles.words}>
            <Text textLabel={counts ? bill.dueDatedescription : t('home_due_on')} kind="small" />
            <Text textLabel={unbroken(bill.dueDate)} kind="body" strong />
          </View>
          {counts && <Days {...bill} color={late ? Colors.RED : Colors.MAIN_PRIMARY} />}
        </View>
      </View>
      <View style={styles.line} />
      <View>
        <Figure onWhite large label={t('LABEL_DASHBOARD_AMOUNT_PAY')} value={rupiah(bill.totalTagihan)} />
        {bill.penalty ? (
          <Text
            textLabel={t('home_penalty', { amount: unbroken(rupiah(bill.penalty)) })}
            kind="small"
            textFontWeight="500"
            textColor={Colors.DARK_RED}
          />
        ) : null}
      </View>
      <ButtonRow button={{ label: t('LABEL_DASHBOARD_PAY'), action: () => payBill(bill, knownAt) }} />
    </HomeCard>
  );
});

/**
 * Drawn only while the count holds. For a bill with a due date that arrived yesterday, counts is
 * false: this figure goes and the label turns from the server's description into the plain due
 * text beside the date. A bill without a due date keeps its count at any age, as there is no date
 * to show instead.
 */
const Days = ({ dueDateByDay, dueDateByDayUnit, color }: LoanBillItem & { color: string }) => (
  <Text
    kind="figure"
    textColor={color}
    textLabel={
      <>
        {dueDateByDay}
        <Text textLabel={`\u00a0${dueDateByDayUnit}`} kind="body" strong textColor={color} />
      </>
    }
  />
);

const styles = StyleSheet.create({
  due: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  words: { flexGrow: 1, gap: 2 },
  line: { height: 1, backgroundColor: Colors.SHADE_GREY },
});
