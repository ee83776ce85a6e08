/*
 * Draws one loan of the history as a card: its name and status, pairs of facts, and the open bill
 * below them. The loan comes ready to show, with its colour and status words; here only dates and
 * amounts are formatted. Two fields steer what appears: loanStatus tells a rejected loan,
 * loanHistoryStatus one that is paid off. The button for the instalments hands the whole loan back
 * through open.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilledButton } from '../../components/buttons/FilledButton';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { unbroken } from '../../components/unbroken';
import { millisToDate } from '../../core/dateHelpers';
import { rupiah } from '../../core/formatters';
import { t } from '../../i18n/t';
import type { PastLoan } from './pastLoan';

/**
 * The card is memoised and compares both props by identity: pass an open that stays the same, or
 * every card is drawn again, and a new loan object for a change, or none is.
 */
type Props = { loan: PastLoan; open: (loan: PastLoan) => void };

/**
 * A date that comes out empty shows as a dash, so its label never stands alone.
 */
const date = (value: string) => unbroken(millisToDate(value)) || '-';
const money = (value: number | null) => unbroken(rupiah(value));

/** A loan of the history, with its bill as long as one is open. */
export const PastLoanCard = memo(function PastLoanCard({ loan, open }: Props) {
  // A rejected loan gets neither the instalment button nor a bill, whatever its other status says.
  // One that is 'Lunas' loses just the bill: if it has instalments, their button stays.
  const isRejected = loan.loanStatus === 'REJECTED';
  return (
    <View style={styles.card}>
      <View>
        <Text textLabel={loan.productName} kind="title" />
        <View style={styles.status}>
          <View style={[styles.dot, { backgroundColor: loan.color }]} />
          <Text textLabel={loan.loanHistoryStatus} kind="body" strong />
        </View>
      </View>
      <View style={styles.line} />
      <View style={styles.row}>
        <Fact label={t('ELD_LOANAMOUNT')} value={money(loan.loanAmount)} />
        <Fact label={t('PENALTY')} value={money(loan.penalty)} />
      </View>
      <View style={styles.row}>
        <Fact label={t('LOAN_DURATION')} value={`${loan.tenor} ${loan.unit}`} />
        <Fact label={t('repay_status_payment')} value={loan.overdueStatus || '-'} />
      </View>
      <View style={styles.row}>
        <Fact label={t('LOAN_DATE')} value={date(loan.loanDate)} />
        {loan.isInstallment && !isRejected && (
          <FilledButton
            textLabel={t('repay_instalment')}
            invertColor
            buttonStyle={styles.button}
            action={() => open(loan)}
          />
        )}
      </View>
      {loan.loanHistoryStatus !== 'Lunas' && !isRejected && <OpenBill loan={loan} />}
    </View>
  );
});

/**
 * With instalments three facts share the row, so the last space of the due label becomes a line
 * break: 'a b c' turns into 'a b' above 'c'. A label of one word has no such space and stays as it
 * is. Without instalments two facts stand there, and the label keeps its one line.
 */
const OpenBill = ({ loan }: { loan: PastLoan }) => (
  <View style={styles.bill}>
    <Text textLabel={t('repay_bill_info')} kind="small" strong textFontAlign="center" />
    <View style={styles.billRow}>
      {/* Beside two others it may be no wider than the date. */}
      <Fact
        label={loan.isInstallment ? t('repay_due').replace(/ (?=\S+$)/, '\n') : t('repay_due')}
        value={date(loan.overDueDate)}
        look={styles.stays}
      />
      <Fact label={t('LABEL_GLOBAL_BILL')} value={money(loan.totalBill)} look={styles.stays} />
      {loan.isInstallment && (
        <Fact label={t('repay_instalment_number')} value={loan.countInstallment || '-'} look={styles.stays} />
      )}
    </View>
  </View>
);

/** In the bill's row the figures are as wide as they must be. */
const Fact = ({ label, value, look = styles.fact }: { label: string; value: string; look?: object }) => (
  <View style={look}>
    <Text textLabel={label} kind="small" />
    <Text textLabel={value} kind="small" strong />
  </View>
);

/**
 * Two facts of 45% take 90% of a row, and the gap of 12 fits into the rest on any card at least
 * 120 wide inside; a third would need 135% and wraps. The automatic left margin pushes the button
 * to the right edge, also when it has wrapped onto a line of its own.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: Colors.SHADE_GREY, borderRadius: Sizes.bdr_rds_4 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  line: { height: 1, backgroundColor: Colors.SHADE_GREY },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 12 },
  // Two to a row; one that needs more has its own.
  fact: { flexGrow: 1, flexBasis: '45%', gap: 2 },
  stays: { gap: 2 },
  button: { minHeight: 44, marginLeft: 'auto' },
  billRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 8,
  },
  bill: { gap: 8, padding: 12, borderRadius: Sizes.bdr_rds_1, backgroundColor: Colors.ICON_BACKGROUND },
});
