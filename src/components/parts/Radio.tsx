import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { Colors } from '../theme/colors';

export interface ChoiceProps {
  toggleStatus?: boolean;
  action?: () => void;
  iconSize?: number;
  /** The option's text; or pass children, and `label` for screen readers. */
  textLabel?: string;
  label?: string;
  children?: ReactNode;
}

interface RadioV2Props {
  toggleStatus?: boolean;
  action?: () => void;
  /** What screen readers say; the children show the option and whether it holds. */
  label: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** An option that is drawn whole by the caller. */
export const RadioV2 = ({ toggleStatus = false, style, ...option }: RadioV2Props) => (
  <Button {...option} role="radio" checked={toggleStatus} buttonStyle={style} />
);

interface CheckBoxProps extends Omit<ChoiceProps, 'iconSize'> {
  checkboxColor?: string;
  checkboxSize?: number;
  checkboxStyle?: StyleProp<ViewStyle>;
}

/** Yes or no; every tap counts. */
export function CheckBox({
  toggleStatus = false,
  action,
  checkboxColor = Colors.DARK_BLACK,
  checkboxSize = 20,
  checkboxStyle,
  textLabel,
  label,
  children,
}: CheckBoxProps) {
  return (
    <Button
      action={action}
      buttonSpamAble
      role="checkbox"
      checked={toggleStatus}
      label={label ?? textLabel}
      buttonStyle={[styles.option, checkboxStyle]}
    >
      <Icon
        iconType="material"
        iconName={toggleStatus ? 'check-box' : 'check-box-outline-blank'}
        iconSize={checkboxSize}
        iconColor={checkboxColor}
      />
      {textLabel !== undefined && <Text textLabel={textLabel} kind="small" textStyle={styles.text} />}
      {children}
    </Button>
  );
}

const styles = StyleSheet.create({
  option: { paddingHorizontal: 5, gap: 8 },
  text: { flexShrink: 1 },
});
