/*
 * Draws one bill as a card that is a button: the due date on a tab, then product, penalty and
 * total, each as a Line. A tap hands the bill to payBill together with the rows of its list and
 * the time they were asked for. The row itself navigates nowhere and keeps no state.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Chevron } from '../../components/Chevron';
import type { Pages } from '../../components/PagedList/usePages';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import { unbroken } from '../../components/unbroken';
import { rupiah } from '../../core/formatters';
import type { LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { payBill } from '../../features/standing/chosenBill';
import { t } from '../../i18n/t';

/**
 * Both props are compared by identity, as the row is memoized: a new list object redraws it even
 * if the bill is the same, and so the tap gets the newer rows and time.
 */
interface Props {
  bill: LoanBillItem;
  /** In which it stands. */
  list: Pages<LoanBillItem>;
}

/** A bill; a tap makes it the one to pay. */
export const BillRow = memo(function BillRow({ bill, list }: Props) {
  // A list without a time counts as asked for at 0, the start of the epoch, and so as very old
  // rather than fresh.
  const pay = () => payBill(bill, list.askedAt ?? 0, list.rows);
  return (
    <Button action={pay} buttonStyle={styles.card}>
      <View style={styles.column}>
        <View style={styles.tab}>
          <Text textLabel={unbroken(bill.dueDate)} kind="body" strong textStyle={styles.date} />
        </View>
        <View style={styles.lines}>
          <Line label={t('borrowerCrateLoanNavHeader')} value={bill.productName} />
          <Line
            label={t('PENALTY')}
            value={unbroken(rupiah(bill.penalty))}
            color={bill.penalty ? Colors.DARK_RED : undefined}
          />
          <Line label={t('LABEL_GLOBAL_BILL')} value={unbroken(rupiah(bill.totalTagihan))} large />
        </View>
      </View>
      <Chevron />
    </Button>
  );
});

type LineProps = { label: string; value: string; color?: string; large?: boolean };

/**
 * The default colour also applies when color is passed as undefined. So a bill with a penalty of 0
 * shows it in the usual colour, and one of 5000 in dark red.
 */
const Line = ({ label, value, color = Colors.MAIN_PRIMARY, large }: LineProps) => (
  <View style={styles.line}>
    <Text textLabel={label} kind="small" textStyle={styles.label} />
    <Text
      textLabel={value}
      kind={large ? 'large' : 'small'}
      textFontWeight={large ? 'bold' : '500'}
      textColor={color}
      textStyle={styles.value}
    />
  </View>
);

/**
 * The labels' minimum width of 76 lines the values up below each other as long as the labels fit
 * in it; a longer label pushes its own value to the right. A value that finds no room beside its
 * label wraps below it. The date is white, hence the tab's blue goes through legible.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    paddingRight: 16,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: Sizes.bdr_rds_4,
    backgroundColor: Colors.WHITE,
  },
  column: { flex: 1 },
  tab: {
    alignSelf: 'flex-start',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderBottomRightRadius: Sizes.bdr_rds_1,
    backgroundColor: legible(Colors.BUTTON_V2_BLUE),
  },
  date: { color: Colors.WHITE },
  lines: { gap: 2, padding: 16, paddingTop: 8, paddingRight: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  label: { minWidth: 76, paddingRight: 8 },
  value: { flexShrink: 1 },
});
