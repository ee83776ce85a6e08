import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Dialog } from '../../components/Dialog';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { millisToTableDate } from '../../core/dateHelpers';
import { DigitSeperator } from '../../core/formatters';
import { t } from '../../i18n/t';
import type { Instalment } from './instalments';

interface Props {
  /** Of the loan. */
  title?: string;
  /** None: the table is closed. */
  rows?: Instalment[];
  close: () => void;
}

const amount = (value: number | null) => DigitSeperator(value, t('languageType')) || '-';
const date = (value: string) => millisToTableDate(value) || '-';

const cellsOf = ({ number, due, amount: owed, paidOn, paid }: Instalment) => [
  number,
  date(due),
  amount(owed),
  date(paidOn),
  amount(paid),
];

/** As wide as any date or amount of so many letters; measured, as browsers can enlarge the letters. */
const SAMPLE = '05/05/2026';
const USUAL_WIDTH = 74;
const NARROWEST = 22;

/** What was paid of a loan and what is still to come; the next instalment is marked. */
export function InstalmentTable({ title, rows = [], close }: Props) {
  const [sampleWidth, setSampleWidth] = useState(USUAL_WIDTH);
  const paid = rows.filter(({ paidOn }) => paidOn !== '').length;
  const next = rows.findIndex(({ paidOn }) => paidOn === '');
  const heads = ['', t('repay_due_day'), t('repay_instalment'), t('repay_paid_day'), t('LABEL_DASHBOARD_PAY')];
  const table = rows.map(cellsOf);
  // No amount or date breaks: the table scrolls sideways where it is wider than the screen.
  const widths = heads.map((head, column) => {
    const longest = Math.max(head.length, ...table.map(cells => cells[column]?.length ?? 0));
    return Math.max(NARROWEST, ((longest + 0.5) * sampleWidth) / SAMPLE.length);
  });
  return (
    <Dialog visible={rows.length > 0} close={close} title={title} showCross>
      <Text textLabel={t('repay_paid_of', { paid, count: rows.length })} kind="small" />
      <View
        aria-hidden
        style={styles.sample}
        onLayout={({ nativeEvent }) => setSampleWidth(nativeEvent.layout.width || USUAL_WIDTH)}
      >
        <Text textLabel={SAMPLE} kind="small" strong />
      </View>
      <ScrollView horizontal contentContainerStyle={styles.wide}>
        <View style={styles.table}>
          <Row cells={heads} widths={widths} look={styles.head} isBold />
          {table.map((cells, index) => (
            <Row
              key={cells[0] || index}
              cells={cells}
              widths={widths}
              label={heads.map((head, column) => `${head} ${cells[column]}`).join(', ')}
              look={index === next && styles.next}
              isBold={index === next}
            />
          ))}
        </View>
      </ScrollView>
    </Dialog>
  );
}

interface RowProps {
  cells: string[];
  widths: number[];
  /** For screen readers, which read the row as one. */
  label?: string;
  look?: object | false;
  isBold?: boolean;
}

const Row = ({ cells, widths, label, look, isBold }: RowProps) => (
  <View style={[styles.row, look]} accessible={label !== undefined} aria-label={label}>
    {cells.map((cell, column) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its column.
      <View key={column} style={[styles.cell, { width: widths[column] }]}>
        <Text textLabel={cell} kind="small" strong={isBold} textColor={Colors.MAIN_PRIMARY} textFontAlign="center" />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sample: { position: 'absolute', opacity: 0 },
  wide: { flexGrow: 1 },
  table: { flexGrow: 1, borderTopWidth: 1, borderLeftWidth: 1, borderColor: Colors.SHADE_GREY },
  row: { flexDirection: 'row', minHeight: 40 },
  head: { backgroundColor: Colors.WHITE_GREY },
  next: { backgroundColor: Colors.ICON_BACKGROUND },
  cell: {
    flexGrow: 1,
    flexShrink: 0,
    justifyContent: 'center',
    paddingVertical: 6,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.SHADE_GREY,
  },
});
