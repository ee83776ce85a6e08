/*
 * Builds a tall and a low button from one shared FilledButton. Each translates invertColor into
 * colour and border properties before handing over, so FilledButton needs to know nothing of it;
 * there the fill and the text colour are settled and passed to Button.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { legible } from './theme/legible';
import { Sizes } from './theme/sizes';

export interface FilledButtonProps extends ButtonProps {
  /** The button's text; or pass children. */
  textLabel?: string;
  /** The second choice beside a filled button. */
  invertColor?: boolean;
  /** Stands before the text. */
  leading?: ReactNode;
}

/** The tall main button at the foot of forms and notices. */
export function ButtonV2({
  invertColor = false,
  buttonRounded = Sizes.bdr_rds_1,
  buttonStyle,
  ...props
}: FilledButtonProps) {
  // Left out for a disabled button, which then turns grey without the blue border. It is spread
  // after the caller's properties and so wins over their buttonColor.
  const outline = { buttonColor: Colors.WHITE, buttonBorder: 2, buttonBorderColor: legible(Colors.BUTTON_V2_BLUE) };
  return (
    <FilledButton
      {...props}
      {...(invertColor && !props.disabled && outline)}
      buttonRounded={buttonRounded}
      textColor={invertColor ? Colors.BUTTON_V2_BLUE : undefined}
      textSize={Sizes.fnt_5}
      buttonStyle={[styles.tall, buttonStyle]}
    />
  );
}

/** The lower button inside pop-ups. */
export function ButtonV3({
  invertColor = false,
  buttonRounded = Sizes.bdr_rds_1,
  buttonStyle,
  ...props
}: FilledButtonProps) {
  // Inverted, the button has neither fill nor border, and buttonRounded isn't handed on.
  return (
    <FilledButton
      {...props}
      {...(invertColor ? { buttonColor: 'transparent', buttonBorder: 0 } : { buttonRounded })}
      textColor={invertColor ? Colors.BUTTON_V2_BLUE : undefined}
      textSize={Sizes.fnt_4}
      buttonStyle={[styles.low, buttonStyle]}
    />
  );
}

type LookProps = Omit<FilledButtonProps, 'invertColor'> & { textColor?: string; textSize: number };

function FilledButton({
  textLabel,
  textColor,
  textSize,
  buttonColor,
  buttonStyle,
  leading,
  children,
  ...props
}: LookProps) {
  // Passing BUTTON_DISABLED as the colour gives the grey look without setting disabled. Either way
  // the label turns dark grey, even when a textColor was given.
  const pale = props.disabled || buttonColor === Colors.BUTTON_DISABLED;
  const fill = pale ? Colors.SHADE_GREY : legible(buttonColor ?? Colors.BUTTON_V2_BLUE);
  return (
    <Button {...props} buttonColor={fill} buttonStyle={[styles.centred, buttonStyle]}>
      {leading}
      {textLabel !== undefined && (
        <Text
          textLabel={textLabel}
          textColor={pale ? Colors.DARK_GREY : (textColor ?? Colors.WHITE)}
          textSize={textSize}
          textFontWeight="500"
          textFontAlign="center"
          textStyle={styles.label}
        />
      )}
      {children}
    </Button>
  );
}

/**
 * These are least heights, not fixed ones, so a long label can wrap and make the button taller
 * than 52 or 44.
 */
const styles = StyleSheet.create({
  centred: { justifyContent: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  tall: { minHeight: 52 },
  low: { minHeight: 44 },
  label: { flexShrink: 1 },
});
