import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Dialog } from '../../components/Dialog';
import { Panel } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { unbroken } from '../../components/unbroken';
import { ValueRow } from '../../components/ValueRow';
import { money } from '../../core/formatters';
import { t } from '../../i18n/t';
import { useKeyboardUp } from '../../platform/keys/useKeyboardUp';

/** As high is a page in which header, balance, one field and the button find room. */
const ROOM = 290;

/** What is left in the wallet. Where the keyboard leaves too little room, it gives way to the number that is typed. */
export function Balance({ amount }: { amount: string | number }) {
  const insets = useContext(SafeAreaInsetsContext);
  const isTyping = useKeyboardUp();
  const [height, setHeight] = useState(Infinity);
  const room = height - (insets?.top ?? 0) - (insets?.bottom ?? 0);
  return (
    <>
      {/* As high as the page, which ends where the keyboard begins. */}
      <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />
      {!(isTyping && room < ROOM) && (
        <Panel>
          <View style={styles.row}>
            <Text textLabel={t('LABEL_PULSA_SALDO_AKHIR')} kind="small" textStyle={styles.onNavy} />
            <Text textLabel={unbroken(money(amount))} kind="large" textStyle={[styles.onNavy, styles.amount]} />
          </View>
        </Panel>
      )}
    </>
  );
}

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
