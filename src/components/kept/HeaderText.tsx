/*
 * Builds a HeaderBar with a white back arrow at the left and a pressable text at the right. The
 * two sides have separate actions: one goes back, the other is the caller's.
 */
import { StyleSheet } from 'react-native';
import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { Button } from '../buttons/Button';
import { BackButton } from '../headers/HeaderButtons';
import { HeaderBar, type HeaderTitle } from '../parts/HeaderBar';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { typeSizes } from '../theme/type';

interface Props extends Omit<HeaderTitle, 'headerStyle'> {
  /**
   * The way back, not the press on the words; the page pops when it is left out.
   */
  action?: () => void;
  subTextLabel?: string;
  subTextColor?: string;
  subTextSize?: number;
  /**
   * Has no default, unlike the way back.
   */
  textAction?: () => void;
}

/** A title with a button in words at the right. */
export function HeaderText({
  action = PagePop,
  subTextLabel = 'Default',
  subTextColor = Colors.WHITE,
  subTextSize = typeSizes.body,
  textAction,
  ...title
}: Props) {
  // Hands over the arrow's action, so that both ways back do the same.
  useBackAction(action);
  return (
    <HeaderBar
      {...title}
      left={<BackButton color={Colors.WHITE} action={action} />}
      right={
        <Button action={textAction} buttonStyle={styles.words}>
          <Text textLabel={subTextLabel} textSize={subTextSize} textStyle={{ color: subTextColor }} />
        </Button>
      }
    />
  );
}

/**
 * The cap on the width keeps long words from pushing the title aside.
 */
const styles = StyleSheet.create({ words: { maxWidth: 110, paddingHorizontal: 10, justifyContent: 'center' } });
