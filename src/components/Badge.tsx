/*
 * Shows a short count as a coloured pill whose width follows its text and which sits in a corner
 * of its parent or in the normal flow.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { legible } from './theme/legible';

type Position = 'TOP-RIGHT' | 'TOP-LEFT' | 'BOTTOM-LEFT' | 'BOTTOM-RIGHT' | 'ANY';

/**
 * ANY adds no position, so the badge stays in the flow. badgeStyle is applied after these and can
 * move a badge out of its corner.
 */
const corners: Record<Position, ViewStyle> = {
  'TOP-RIGHT': { position: 'absolute', top: 0, right: 0 },
  'TOP-LEFT': { position: 'absolute', top: 0, left: 0 },
  'BOTTOM-LEFT': { position: 'absolute', bottom: 0, left: 0 },
  'BOTTOM-RIGHT': { position: 'absolute', bottom: 0, right: 0 },
  ANY: {},
};

interface Props {
  badgeLabel?: string | number | null;
  badgeColor?: string;
  badgePosition?: Position;
  badgeStyle?: StyleProp<ViewStyle>;
  textColor?: string;
  textSize?: number;
}

/** A counter in a pill; nothing at all for a count of 0. */
export function Badge({
  badgeLabel,
  badgeColor = Colors.BLUE,
  badgePosition = 'ANY',
  badgeStyle,
  textColor = Colors.WHITE,
  textSize = 12,
}: Props) {
  // null and undefined become '' and draw nothing, just as 0 and '0' do.
  const label = String(badgeLabel ?? '');
  if (label === '' || label === '0') return null;
  // Each character adds 4 to the width: '5' gives 24, '12' gives 28 and '100' gives 32.
  const pill = { width: 20 + 4 * label.length, backgroundColor: legible(badgeColor) };
  return (
    <View style={[styles.pill, pill, corners[badgePosition], badgeStyle]}>
      <Text textLabel={label} textColor={textColor} textSize={textSize} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 20,
    borderRadius: 10,
    padding: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
