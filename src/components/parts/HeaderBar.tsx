import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { typeSizes } from '../theme/type';
import { Settling } from './Settling';

export interface HeaderTitle {
  textLabel?: string;
  textSize?: number;
  textColor?: string;
  backgroundColor?: string;
  /** Laid over the bar's own style. */
  headerStyle?: StyleProp<ViewStyle>;
}

interface Props extends HeaderTitle {
  left?: ReactNode;
  right?: ReactNode;
}

/** A title between two places of equal width, so that it stands in the middle whatever they hold. */
export function HeaderBar({
  textLabel = 'Default',
  textSize = typeSizes.title,
  textColor = Colors.WHITE,
  backgroundColor = Colors.MAIN_PRIMARY,
  headerStyle,
  left,
  right,
}: Props) {
  return (
    // Two taps on the way back would otherwise leave two pages.
    <Settling style={[styles.bar, { backgroundColor }, headerStyle]}>
      <View style={styles.side}>{left}</View>
      <View style={styles.title}>
        <Text
          role="heading"
          textLabel={textLabel}
          textSize={textSize}
          textFontAlign="center"
          textLines={2}
          textStyle={{ color: textColor }}
        />
      </View>
      <View style={[styles.side, styles.right]}>{right}</View>
    </Settling>
  );
}

const styles = StyleSheet.create({
  // One point over what follows: where pixels don't divide evenly, a line would show before another navy ground.
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 53, marginBottom: -1, zIndex: 1 },
  side: { minWidth: 55, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  title: { flex: 1, paddingVertical: 4 },
});
