import { StyleSheet, View } from 'react-native';
import { Colors } from '../../components/theme/colors';
import { t } from '../../i18n/t';
import { PIN_LENGTH } from './pinLength';

interface Props {
  filled: number;
  /** In a dialog instead of on the lock's dark ground. */
  onWhite?: boolean;
}

/** How many digits are in; never which. */
export function PinDots({ filled, onWhite = false }: Props) {
  const color = onWhite ? Colors.MAIN_PRIMARY : Colors.WHITE;
  return (
    <View
      accessible
      style={styles.row}
      role="progressbar"
      aria-label={t('pin_digits_entered')}
      aria-valuenow={filled}
      // Else the share of all of them is read out.
      aria-valuetext={`${filled}`}
      aria-valuemin={0}
      aria-valuemax={PIN_LENGTH}
    >
      {Array.from({ length: PIN_LENGTH }, (_, place) => place).map(place => (
        <View key={place} style={[styles.dot, { borderColor: color }, place < filled && { backgroundColor: color }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  dot: { width: 18, height: 18, borderRadius: 9, borderWidth: 2 },
});
