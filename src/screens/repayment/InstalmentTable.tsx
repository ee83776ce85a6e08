import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Dialog } from '../../components/Dialog';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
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

/** Narrower than this the table scrolls sideways. */
const NARROWEST = 328;

const amount = (value: number | null) => DigitSeperator(value, t('languageType')) || '-';
const date = (value: string) => millisToTableDate(value) || '-';

/** What was paid of a loan and what is still to come; the next instalment is marked. */
export function InstalmentTable({ title, rows = [], close }: Props) {
  const { width } = useWindowDimensions();
  const paid = rows.filter(({ paidOn }) => paidOn !== '').length;
  const next = rows.findIndex(({ paidOn }) => paidOn === '');
  const heads = ['', t('repay_due_day'), t('repay_instalment'), t('repay_paid_day'), t('LABEL_DASHBOARD_PAY')];
  return (
    <Dialog visible={rows.length > 0} close={close} title={title} showCross>
      <Text textLabel={t('repay_paid_of', { paid, count: rows.length })} textSize={Sizes.fnt_3} />
      <ScrollView horizontal contentContainerStyle={{ width: Math.max(width - 32, NARROWEST) }}>
        <View style={styles.table}>
          <Row cells={heads} look={styles.head} isBold />
          {rows.map((row, index) => (
            <Row
              key={row.number || index}
              cells={[row.number, date(row.due), amount(row.amount), date(row.paidOn), amount(row.paid)]}
              look={index === next && styles.next}
              isBold={index === next}
            />
          ))}
        </View>
      </ScrollView>
    </Dialog>
  );
}

/** Of the columns, in parts: number, day, amount, day, amount. */
const widths = [1, 3.4, 3, 3.4, 3];

interface RowProps {
  cells: string[];
  look?: object | false;
  isBold?: boolean;
}

const Row = ({ cells, look, isBold }: RowProps) => (
  <View style={[styles.row, look]}>
    {cells.map((cell, column) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its column.
      <View key={column} style={[styles.cell, { flex: widths[column] }]}>
        <Text
          textLabel={cell}
          textSize={Sizes.fnt_3}
          textFontWeight={isBold ? 'bold' : 'normal'}
          textColor={Colors.MAIN_PRIMARY}
          textFontAlign="center"
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: { flex: 1, borderTopWidth: 1, borderLeftWidth: 1, borderColor: Colors.SHADE_GREY },
  row: { flexDirection: 'row', minHeight: 40 },
  head: { backgroundColor: Colors.WHITE_GREY },
  next: { backgroundColor: Colors.ICON_BACKGROUND },
  cell: {
    justifyContent: 'center',
    paddingVertical: 6,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.SHADE_GREY,
  },
});
