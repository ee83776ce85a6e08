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

export interface Lack {
  balance: string | number;
  /** Once it is known. */
  price?: string | number;
}

interface TooSmallProps {
  /** As it was found. The dialog shows while there is some. */
  lack?: Lack;
  close: () => void;
}

/** Both figures, so that the borrower sees what is missing. */
export const BalanceTooSmall = ({ lack, close }: TooSmallProps) => (
  <Dialog
    visible={lack !== undefined}
    close={close}
    title={t('PREPAID_NO_SALDO')}
    button={{ label: 'OK', action: close }}
  >
    <ValueRow label={t('LABEL_PULSA_SALDO_AKHIR')} value={money(lack?.balance ?? null)} />
    {lack?.price !== undefined && <ValueRow label={t('prepaid_purchase_total_price')} value={money(lack.price)} />}
  </Dialog>
);

const styles = StyleSheet.create({
  onNavy: { color: Colors.WHITE },
  amount: { marginLeft: 'auto' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between', gap: 4 },
});
