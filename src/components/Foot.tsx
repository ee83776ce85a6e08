import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardUp } from '../platform/keys/useKeyboardUp';
import { type ButtonRowProps, MainButtons } from './buttons/ButtonRow';
import { Settling } from './parts/Settling';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { unbroken } from './unbroken';
import { ValueRow } from './ValueRow';

export interface FootProps extends ButtonRowProps {
  /** What comes next, or what is still missing. */
  line?: string;
  /** With the keyboard up, too: he may leave without putting it away. */
  lineStays?: boolean;
  /** What the borrower agrees to with the button. */
  amount?: {
    label: string;
    value: string;
    /** What belongs to it, such as the instalment and its day; "-" while it isn't known, so that nothing jumps. */
    terms?: readonly (readonly [label: string, value: string])[];
  };
}

/** The foot of a page: a line, an amount, one filled button. With the keyboard up only the buttons stay. */
export function Foot({ line, lineStays = false, amount, button, second }: FootProps) {
  const isTyping = useKeyboardUp();
  // Nobody agrees to terms that he can't see. Any press puts the keyboard away, and so brings them back.
  const hidesTerms = isTyping && Boolean(amount?.terms?.length);
  return (
    <FootFrame isLow={isTyping}>
      {line && (lineStays || !isTyping) ? <Text textLabel={line} kind="small" textFontAlign="center" /> : null}
      {!isTyping && amount && (
        <View style={styles.amount}>
          <Text textLabel={amount.label} kind="body" textStyle={styles.label} />
          <Text textLabel={unbroken(amount.value)} kind="large" />
        </View>
      )}
      {!isTyping && amount?.terms?.map(([label, value]) => <ValueRow key={label} label={label} value={value} />)}
      <MainButtons button={button && hidesTerms ? { ...button, action: undefined } : button} second={second} />
    </FootFrame>
  );
}

/**
 * The place of the foot, for buttons that bring their own work. The next page has its button at the same place: whoever
 * taps twice would leave that page unseen.
 */
export const FootFrame = ({ isLow = false, children }: { isLow?: boolean; children: ReactNode }) => (
  <Settling style={[styles.foot, isLow && styles.low]}>{children}</Settling>
);

const styles = StyleSheet.create({
  foot: {
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.SHADE_GREY,
    backgroundColor: Colors.WHITE,
  },
  low: { paddingTop: 8, paddingBottom: 8 },
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between', gap: 4 },
  label: { flexShrink: 1 },
});
