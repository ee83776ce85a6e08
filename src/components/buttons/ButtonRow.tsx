import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../Icon';
import { useKeyboardButton } from '../parts/Typing';
import { Colors } from '../theme/colors';
import { FilledButton } from './FilledButton';

export interface RowButton {
  label: string;
  action?: () => void;
  /** Drawn before the label. */
  icon?: IconName;
  /** false: grey. It still answers a tap, so that the action can say what is missing. */
  ready?: boolean;
  /** Grey and deaf, for the moments in which there is nothing to say yet. */
  disabled?: boolean;
  /** Every press counts, however fast. */
  spamAble?: boolean;
  /** Where another button of the page is the filled one. */
  outlined?: boolean;
}

export interface ButtonRowProps {
  /** The one filled button. */
  button?: RowButton;
  /** The second choice, outlined: left of the filled one, or above it where both don't fit. */
  second?: RowButton;
}

/**
 * The buttons of a foot, a dialog or a card. One with another label is another button, which answers at once: a fast
 * second tap is held back only on the same one.
 */
export const ButtonRow = ({ button, second }: ButtonRowProps) => (
  <View style={styles.row}>
    {second && <Choice key={second.label} {...second} outlined />}
    {button && <Choice key={button.label} {...button} />}
  </View>
);

/** The buttons of a page or dialog: the keyboard's key presses the filled one after the last field. */
export function MainButtons(buttons: ButtonRowProps) {
  useKeyboardButton(buttons.button?.disabled ? undefined : buttons.button);
  return <ButtonRow {...buttons} />;
}

const Choice = ({ label, action, icon, ready = true, disabled, spamAble, outlined }: RowButton) => (
  <View style={styles.choice}>
    <FilledButton
      textLabel={label}
      action={action}
      disabled={disabled}
      // A grey button sends nothing, so its tap doesn't hold up the next one.
      buttonSpamAble={spamAble || !ready}
      invertColor={outlined}
      buttonColor={ready ? undefined : Colors.BUTTON_DISABLED}
      buttonStyle={styles.button}
      leading={
        icon && (
          <Icon
            {...icon}
            iconSize={24}
            iconColor={disabled ? Colors.DARK_GREY : outlined ? Colors.BUTTON_V2_BLUE : Colors.WHITE}
          />
        )
      }
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  choice: { flexGrow: 1, maxWidth: '100%' },
  // Two of them stand side by side from 320 points of width on. Short words all start from this width, so "Ya" becomes as
  // wide as "Tidak".
  button: { flexGrow: 1, minWidth: 130 },
});
