/*
 * Draws one option as a button with the radio role. It holds no state: the parent passes
 * toggleStatus and must change it after the action.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import type { ChoiceProps } from '../parts/Radio';
import { Text } from '../Text';
import { Colors } from '../theme/colors';

/** One of several options, of which one holds. */
export function Radio({ toggleStatus = false, action, iconSize = 22, textLabel, label, children }: ChoiceProps) {
  // The spoken label falls back to the visible text. An empty text is still drawn, as just
  // undefined leaves it out.
  return (
    <Button action={action} role="radio" checked={toggleStatus} label={label ?? textLabel} buttonStyle={styles.option}>
      <Icon
        iconType="material"
        iconName={toggleStatus ? 'radio-button-checked' : 'radio-button-unchecked'}
        iconSize={iconSize}
        iconColor={toggleStatus ? Colors.BUTTON_V2_BLUE : Colors.SOFT_GREY}
      />
      {textLabel !== undefined && <Text textLabel={textLabel} kind="body" textStyle={styles.text} />}
      {children}
    </Button>
  );
}

/**
 * Shrinking lets a long text wrap beside the icon.
 */
const styles = StyleSheet.create({
  option: { paddingHorizontal: 5, gap: 8 },
  text: { flexShrink: 1 },
});
