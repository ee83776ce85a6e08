/*
 * Draws one running loan as a card: a coloured strip for its standing, then name and date, then
 * amount, penalty and standing beside the bill. The same content goes into a button or a plain
 * view, depending on whether the loan is paid in instalments. The row keeps no state; a tap hands
 * the loan back to the caller through open.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { unbroken } from '../../components/unbroken';
import { millisToDate } from '../../core/dateHelpers';
import { rupiah } from '../../core/formatters';
import { t } from '../../i18n/t';
import { type ActiveLoan, standingOf } from './activeLoan';

/**
 * The row is memoized and compares both props by identity: an open made anew at each render would
 * redraw it every time, and a loan changed in place would not redraw it.
 */
type Props = { loan: ActiveLoan; open: (loan: ActiveLoan) => void };

/** A running loan; only one that is paid in instalments has more to show. */
export const ActiveLoanRow = memo(function ActiveLoanRow({ loan, open }: Props) {
  // Colour and word come from one call, so the strip and the text can't contradict each other.
  const { colour, word } = standingOf(loan);
  // A penalty of 0 still has its line, in normal weight and the default colour; one of 5000 would
  // be heavier and dark red.
  const content = (
    <>
      <View style={[styles.status, { backgroundColor: colour }]} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text
            textLabel={loan.productName}
            kind="body"
            strong
            // Blue is what a tap opens.
            textColor={loan.isInstallment ? Colors.BUTTON_PRIMARY : Colors.MAIN_PRIMARY}
            textStyle={styles.name}
          />
          <View style={styles.end}>
            <Text textLabel={t('LOAN_DATE')} kind="note" />
            <Text textLabel={unbroken(millisToDate(loan.loanDate))} kind="small" />
          </View>
        </View>
        <View style={styles.line}>
          <View>
            <Text textLabel={`${t('borrowerCrateLoanNavHeader')} ${unbroken(rupiah(loan.amount))}`} kind="small" />
            <Text
              textLabel={`${t('PENALTY')} ${unbroken(rupiah(loan.penalty))}`}
              kind="small"
              textFontWeight={loan.penalty ? '500' : 'normal'}
              textColor={loan.penalty ? Colors.DARK_RED : undefined}
            />
            <Text textLabel={t(word)} kind="note" strong />
          </View>
          <View style={styles.end}>
            <Text textLabel={t('LABEL_GLOBAL_BILL')} kind="note" />
            <Text textLabel={unbroken(rupiah(loan.totalTagihan))} kind="title" />
          </View>
        </View>
      </View>
    </>
  );
  // Without instalments there is nothing to open, so the card is no button and doesn't answer a
  // tap.
  if (!loan.isInstallment) return <View style={styles.card}>{content}</View>;
  return (
    <Button action={() => open(loan)} buttonStyle={styles.card}>
      {content}
    </Button>
  );
});

/**
 * The strip has a width but no height: stretch makes it as tall as the words, and the hidden
 * overflow cuts it to the card's round corners. Where a line is too narrow and wraps, the
 * automatic left margin of end still keeps its block on the right.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'stretch',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: Sizes.bdr_rds_4,
    backgroundColor: Colors.WHITE,
  },
  status: { width: 10 },
  words: { flex: 1, gap: 6, padding: 12 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  name: { flexShrink: 1, alignSelf: 'flex-start' },
  end: { alignItems: 'flex-end', marginLeft: 'auto' },
});
