import type { ReactNode } from 'react';
import { Pressable, type Role, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pressKey } from '../../platform/keys/pressKey';
import { Growing } from '../parts/Growing';
import { useHeard } from './useHeard';
import { type PressGuard, usePressGuard } from './usePressGuard';

export interface ButtonProps extends PressGuard {
  action?: () => void;
  actionIn?: () => void;
  actionOut?: () => void;
  buttonColor?: string;
  buttonRounded?: number;
  buttonBorder?: number;
  buttonBorderColor?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Darkens under the finger, as whatever has a ground of its own does, instead of fading. */
  highlight?: boolean;
  /** false: no visible answer to a press. */
  animated?: boolean;
  disabled?: boolean;
  /** What a screen reader says; needed where the content holds no text. */
  label?: string;
  role?: Role;
  checked?: boolean;
  selected?: boolean;
  expanded?: boolean;
  children?: ReactNode;
}

/** Whatever can be tapped. Its content stands in a row; the target is never smaller than a fingertip. */
export function Button({
  action,
  actionIn,
  actionOut,
  buttonColor,
  buttonRounded = 0,
  buttonBorder = 0,
  buttonBorderColor = 'transparent',
  buttonStyle,
  highlight = false,
  animated = true,
  disabled = false,
  label,
  role = 'button',
  checked,
  selected,
  expanded,
  children,
  ...guard
}: ButtonProps) {
  const [isHeard, press] = useHeard(usePressGuard(action, guard));
  // What isn't given stays unset: in the browser a 0 would beat a single side or corner of `buttonStyle`.
  const look: ViewStyle = {
    ...(buttonColor && { backgroundColor: buttonColor }),
    ...(buttonRounded > 0 && { borderRadius: buttonRounded }),
    ...(buttonBorder > 0 && { borderWidth: buttonBorder, borderColor: buttonBorderColor }),
  };
  const { backgroundColor, borderRadius } = StyleSheet.flatten([look, buttonStyle]) ?? look;
  const darkens = highlight || (backgroundColor ?? 'transparent') !== 'transparent';
  return (
    <Pressable
      {...(!disabled && pressKey(role, press))}
      onPress={press}
      onPressIn={actionIn}
      onPressOut={actionOut}
      disabled={disabled}
      role={role}
      aria-label={label}
      aria-disabled={disabled || undefined}
      aria-checked={checked}
      aria-selected={selected}
      aria-expanded={expanded}
      style={({ pressed }) => [styles.button, look, buttonStyle, pressed && animated && !darkens && styles.pressed]}
    >
      {({ pressed }) => (
        <>
          {pressed && animated && darkens && <View style={[styles.underlay, { borderRadius }]} />}
          {isHeard && (
            <View aria-hidden style={[styles.whole, { borderRadius }]}>
              <Growing testID="heard" style={styles.heard} />
            </View>
          )}
          {children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', minHeight: 44, minWidth: 44 },
  pressed: { opacity: 0.5 },
  // A finger that lands on it, at the second of two quick taps, would end with it.
  underlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.08)', pointerEvents: 'none' },
  whole: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  heard: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.12)' },
});
