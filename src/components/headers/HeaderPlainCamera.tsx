/*
 * Draws a back button and a white title in a strip laid over the top of the screen. One `action`
 * serves the button and `useBackAction`, and it pops the page unless the screen passes its own.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { Sizes } from '../theme/sizes';
import { BackButton } from './HeaderButtons';

interface Props {
  action?: () => void;
  headerText?: string;
  headerIconBackImage?: ImageSourcePropType;
}

/** Lies over the camera's picture, without a ground of its own. */
export function HeaderPlainCamera({
  action = PagePop,
  headerText = '',
  headerIconBackImage = Images.IcoBackRounded,
}: Props) {
  useBackAction(action);
  // "box-none" lets touches on the empty parts of the strip through to what lies beneath, while
  // the button still takes its own. Without it the strip, at least 150 high, would swallow them.
  return (
    <View style={styles.header} pointerEvents="box-none">
      <BackButton picture={headerIconBackImage} size={40} action={action} />
      <Text
        role="heading"
        textLabel={headerText}
        textSize={Sizes.fnt_7}
        textFontWeight="bold"
        textColor={Colors.WHITE}
        textStyle={styles.title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, minHeight: 150, paddingTop: 24, paddingHorizontal: 12 },
  title: { marginVertical: 10, marginHorizontal: 8 },
});
