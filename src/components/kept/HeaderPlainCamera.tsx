/*
 * Draws a see-through bar with a back arrow and a centred title over whatever lies below it.
 */
import { StyleSheet, View } from 'react-native';
import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { BackButton } from '../headers/HeaderButtons';
import { Text } from '../Text';
import { Colors } from '../theme/colors';

interface Props {
  /**
   * Left out, it pops the page.
   */
  action?: () => void;
  headerText?: string;
}

/** Lies over the camera's picture, without a ground of its own. */
export function HeaderPlainCamera({ action = PagePop, headerText = '' }: Props) {
  // The hook gets the same action as the drawn arrow, so the two ways back cannot part.
  useBackAction(action);
  // With "box-none" the bar itself takes no touches, so they reach the view below, while its
  // children still can.
  return (
    <View style={styles.header} pointerEvents="box-none">
      <View style={styles.back}>
        <BackButton color={Colors.WHITE} action={action} />
      </View>
      <Text role="heading" textLabel={headerText} textFontAlign="center" textStyle={styles.title} />
      <View style={styles.side} />
    </View>
  );
}

/**
 * The empty side at the right offsets the arrow at the left, which keeps the title near the
 * middle.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 8,
  },
  // Seen on a bright picture too.
  back: { borderRadius: 28, backgroundColor: 'rgba(40, 52, 74, 0.7)' },
  title: { flex: 1, color: Colors.WHITE },
  side: { width: 55 },
});
