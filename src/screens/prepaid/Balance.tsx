import { StyleSheet, View } from 'react-native';
import { Dialog } from '../../components/Dialog';
import { Panel } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { unbroken } from '../../components/unbroken';
import { ValueRow } from '../../components/ValueRow';
import { money } from '../../core/formatters';
import { t } from '../../i18n/t';

/** What is left in the wallet. */
export const Balance = ({ amount }: { amount: string | number }) => (
  <Panel>
    <View style={styles.row}>
      <Text textLabel={t('LABEL_PULSA_SALDO_AKHIR')} kind="small" textStyle={styles.onNavy} />
      <Text textLabel={unbroken(money(amount))} kind="large" textStyle={[styles.onNavy, styles.amount]} />
    </View>
  </Panel>
);

interface TooSmallProps {
  visible: boolean;
  close: () => void;
  balance: string;
  /** Once it is known. */
  price?: string;
}

/** Both figures, so that the borrower sees what is missing. */
export const BalanceTooSmall = ({ visible, close, balance, price }: TooSmallProps) => (
  <Dialog visible={visible} close={close} title={t('PREPAID_NO_SALDO')} button={{ label: 'OK', action: close }}>
    <ValueRow label={t('LABEL_PULSA_SALDO_AKHIR')} value={balance} />
    {price && <ValueRow label={t('prepaid_purchase_total_price')} value={price} />}
  </Dialog>
);

const styles = StyleSheet.create({
  onNavy: { color: Colors.WHITE },
  amount: { marginLeft: 'auto' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between', gap: 4 },
});
