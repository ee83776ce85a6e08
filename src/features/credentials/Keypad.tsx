import { memo, useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Icon } from '../../components/Icon';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { useVisits } from '../../core/navigation/useOnTop';
import { showPinKeys } from '../../core/overlays/ignoreSecondTap';
import { t } from '../../i18n/t';
import { useFingers } from './useFingers';

const ON_NAVY = 'rgba(255, 255, 255, 0.1)';

const ROWS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['', '0', 'delete'],
] as const;

/** The height of all keys together, with the room between them: as usual, and the least that the four rows need. */
const USUAL = 4 * 64 + 3 * 12;
const LEAST = 4 * 44 + 3 * 8;
/** What a dialog can give them of the window's height, below large letters; in a lower window it scrolls. */
const SHARE = 0.46;

interface Props {
  onDigit: (digit: string) => void;
  onDelete: () => void;
  /** In a dialog instead of on the lock's dark ground. */
  onWhite?: boolean;
}

/** Digits for a PIN, as fast as one can type. */
export const Keypad = memo(function Keypad({ onDigit, onDelete, onWhite = false }: Props) {
  const { height } = useWindowDimensions();
  useVisits(showPinKeys);
  const press = useCallback((name: string) => (name === 'delete' ? onDelete() : onDigit(name)), [onDigit, onDelete]);
  const { held, listeners } = useFingers(ROWS, press);
  return (
    <View {...listeners} style={[styles.pad, onWhite ? { height: Math.min(USUAL, height * SHARE) } : styles.fitting]}>
      {ROWS.map(row => (
        <View key={row[1]} style={styles.row}>
          {row.map(name =>
            name === '' ? (
              <View key="gap" style={styles.key} />
            ) : (
              <Key key={name} name={name} press={press} isHeld={held.includes(name)} onWhite={onWhite} />
            ),
          )}
        </View>
      ))}
    </View>
  );
});

interface KeyProps {
  name: string;
  press: (name: string) => void;
  /** Under a finger that the button doesn't hear. */
  isHeld: boolean;
  onWhite: boolean;
}

const Key = memo(function Key({ name, press, isHeld, onWhite }: KeyProps) {
  const color = onWhite ? Colors.MAIN_PRIMARY : Colors.WHITE;
  const isDelete = name === 'delete';
  return (
    <Button
      action={() => press(name)}
      label={isDelete ? t('pin_delete_digit') : name}
      buttonStyle={styles.key}
      buttonColor={isDelete ? undefined : onWhite ? Colors.WHITE_GREY : ON_NAVY}
      buttonRounded={32}
      buttonSpamAble
      highlight
    >
      {isHeld && <View style={styles.held} />}
      {isDelete ? (
        <Icon iconType="material" iconName="backspace" iconSize={26} iconColor={color} />
      ) : (
        <Text textLabel={name} kind="figure" strong={false} textStyle={{ color }} />
      )}
    </Button>
  );
});

const styles = StyleSheet.create({
  // The keys move together where the screen is narrow.
  pad: {
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: 8,
    width: '100%',
    maxWidth: 256,
    minHeight: LEAST,
  },
  // All of the lock is in sight on a small phone, too.
  fitting: { flexGrow: 1, flexBasis: LEAST, maxHeight: USUAL },
  row: { flexGrow: 1, flexBasis: 44, maxHeight: 64, flexDirection: 'row', justifyContent: 'space-between' },
  key: { aspectRatio: 1, justifyContent: 'center', overflow: 'hidden' },
  // As under a finger that it hears. Another finger's touch would end with it.
  held: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.08)', pointerEvents: 'none' },
});
