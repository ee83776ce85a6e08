/*
 * Thin wrappers around `View` that give layout parts a name and a style prop of their own.
 * `Container` and `Row` also pass touch handlers on; the others only lay out.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';

type Style = StyleProp<ViewStyle>;
/**
 * Returns true to claim a touch that has just begun, which keeps it from going on to the views
 * further out.
 */
type Asked = (event: GestureResponderEvent) => boolean;

interface ContainerProps {
  containerStyle?: Style;
  onStartShouldSetResponder?: Asked;
  children?: ReactNode;
}

export function Container({ containerStyle, onStartShouldSetResponder, children }: ContainerProps) {
  return (
    <View style={containerStyle} onStartShouldSetResponder={onStartShouldSetResponder}>
      {children}
    </View>
  );
}

export function Body({ bodyStyle, children }: { bodyStyle?: Style; children?: ReactNode }) {
  return <View style={bodyStyle}>{children}</View>;
}

export function Section({ sectionStyle, children }: { sectionStyle?: Style; children?: ReactNode }) {
  return <View style={sectionStyle}>{children}</View>;
}

interface RowProps {
  rowStyle?: Style;
  onStartShouldSetResponder?: Asked;
  /**
   * Runs once the row has got the touch, so it needs `onStartShouldSetResponder` to return true
   * first.
   */
  onResponderGrant?: (event: GestureResponderEvent) => void;
  children?: ReactNode;
}

/**
 * The caller's style comes after the direction, so it can add to the row or even turn it, for
 * example with "row-reverse".
 */
export function Row({ rowStyle, onStartShouldSetResponder, onResponderGrant, children }: RowProps) {
  return (
    <View
      style={[{ flexDirection: 'row' }, rowStyle]}
      onStartShouldSetResponder={onStartShouldSetResponder}
      onResponderGrant={onResponderGrant}
    >
      {children}
    </View>
  );
}

export function Column({ columnStyle, children }: { columnStyle?: Style; children?: ReactNode }) {
  return <View style={[{ flexDirection: 'column' }, columnStyle]}>{children}</View>;
}
