/*
 * Sums up a list of bills in one tappable row: how many, how much in all, and when the first is
 * due. A single bill with a null amount turns the whole sum null, so no partial total passes for
 * the full one. Both BillCard and LoanInProcessCard use it as their lower part and leave it out
 * when there are no bills.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { Chevron } from '../../../components/Chevron';
import { Text } from '../../../components/Text';
import { unbroken } from '../../../components/unbroken';
import { rupiah } from '../../../core/formatters';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { LoanBillItem } from '../../../core/stores/dataPenghasilanStore';
import { t } from '../../../i18n/t';

/** One amount that isn't known leaves the sum unknown. */
const sum = (bills: LoanBillItem[]) =>
  bills.reduce<number | null>(
    (total, { totalTagihan }) => (total === null || totalTagihan === null ? null : total + totalTagihan),
    0,
  );

/** The bills after the most urgent one; a tap lists them all. */
export function OtherBills({ bills }: { bills: LoanBillItem[] }) {
  // The first bill stands for the earliest, so the list has to come in order of due date.
  const day = bills[0]?.dueDate;
  // Bills of the same day share one due text; a single different date changes it to the wording
  // for the first one.
  const due = t(bills.every(({ dueDate }) => dueDate === day) ? 'home_due_on' : 'home_first_due_on');
  return (
    <Button action={() => RouterDirector('HOW_TO_PAY_LIST_LOAN')} buttonStyle={styles.row}>
      <View style={styles.words}>
        <Text textLabel={t('home_other_bills', { count: bills.length })} kind="small" />
        <Text textLabel={unbroken(rupiah(sum(bills)))} kind="title" />
        {day ? <Text textLabel={`${due} ${unbroken(day)}`} kind="small" /> : null}
      </View>
      <Chevron />
    </Button>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1, gap: 2 },
});
