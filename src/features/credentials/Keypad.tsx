import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { Icon } from '../../components/Icon';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { t } from '../../i18n/t';

const ROWS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['', '0', 'delete'],
] as const;

type Props = { onDigit: (digit: string) => void; onDelete: () => void };

/** Digits for a PIN, as fast as one can type. */
export function Keypad({ onDigit, onDelete }: Props) {
  const key = (name: (typeof ROWS)[number][number]) => {
    if (name === '') return <View key="gap" style={styles.key} />;
    const isDelete = name === 'delete';
    return (
      <Button
        key={name}
        action={() => (isDelete ? onDelete() : onDigit(name))}
        label={isDelete ? t('pin_delete_digit') : name}
        buttonStyle={styles.key}
        buttonRounded={36}
        buttonSpamAble
        highlight
      >
        {isDelete ? (
          <Icon iconType="material" iconName="backspace" iconSize={26} iconColor={Colors.WHITE} />
        ) : (
          <Text textLabel={name} textSize={30} textStyle={styles.digit} />
        )}
      </Button>
    );
  };
  return (
    <View style={styles.pad}>
      {ROWS.map(row => (
        <View key={row[1]} style={styles.row}>
          {row.map(key)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { gap: 4 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 28 },
  key: { width: 72, height: 72, justifyContent: 'center', overflow: 'hidden' },
  digit: { color: Colors.WHITE },
});
