import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { legible } from '../theme/legible';
import { Sizes } from '../theme/sizes';
import { Button, type ButtonProps } from './Button';

interface FilledButtonProps extends ButtonProps {
  /** The button's text; or pass children. */
  textLabel?: string;
  /** Outlined: the second choice beside a filled button. */
  invertColor?: boolean;
  /** Stands before the text. */
  leading?: ReactNode;
}

/** A button with words on a ground of its own. At the foot of a page or dialog `ButtonRow` places it. */
export function FilledButton({
  textLabel,
  invertColor = false,
  buttonColor,
  buttonRounded = Sizes.bdr_rds_1,
  buttonStyle,
  leading,
  children,
  ...props
}: FilledButtonProps) {
  const outlined = invertColor && !props.disabled;
  const pale = props.disabled || (buttonColor === Colors.BUTTON_DISABLED && !outlined);
  const fill = pale ? Colors.SHADE_GREY : legible(buttonColor ?? Colors.BUTTON_V2_BLUE);
  return (
    <Button
      {...props}
      buttonColor={outlined ? Colors.WHITE : fill}
      {...(outlined && { buttonBorder: 2, buttonBorderColor: legible(Colors.BUTTON_V2_BLUE) })}
      buttonRounded={buttonRounded}
      buttonStyle={[styles.button, buttonStyle]}
    >
      {leading}
      {textLabel !== undefined && (
        <Text
          textLabel={textLabel}
          kind="title"
          textFontWeight="500"
          textColor={pale ? Colors.DARK_GREY : outlined ? Colors.BUTTON_V2_BLUE : Colors.WHITE}
          textFontAlign="center"
          textStyle={styles.label}
        />
      )}
      {children}
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 52, justifyContent: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  label: { flexShrink: 1 },
});
