import { StyleSheet, View } from 'react-native';
import { Colors } from '../../components/theme/colors';
import { t } from '../../i18n/t';
import { PIN_LENGTH } from './pinLength';

/** How many digits are in; never which. */
export function PinDots({ filled }: { filled: number }) {
  return (
    <View
      style={styles.row}
      role="progressbar"
      aria-label={t('pin_digits_entered')}
      aria-valuenow={filled}
      aria-valuemin={0}
      aria-valuemax={PIN_LENGTH}
    >
      {Array.from({ length: PIN_LENGTH }, (_, place) => place).map(place => (
        <View key={place} style={[styles.dot, place < filled && styles.full]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  dot: { width: 18, height: 18, borderRadius: 9, borderWidth: 2, borderColor: Colors.WHITE },
  full: { backgroundColor: Colors.WHITE },
});
