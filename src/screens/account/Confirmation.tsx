/*
 * Shows a fixed success page whose one way onward is the button at its foot. It keeps no state and
 * calls no server: the texts and the picture are constants, and pressing the button hands
 * `USERS_PAGE` to `RouterDirector`. The page therefore has nothing to wait for, and whatever opens
 * it must have finished its work before.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';

/** Says that an account has been created. */
export const Confirmation = () => (
  <PageContainer statusBarColor={Colors.MAIN_PRIMARY}>
    <HeaderPlain textLabel="Login" />
    <View style={styles.content}>
      <Text
        textLabel={'Your account has \nbeen created'}
        textSize={Sizes.fnt_8}
        textFontAlign="center"
        role="heading"
      />
      <Image imageSource={Images.IcoCheck} imageStyle={styles.picture} />
      <Text textLabel="Congratulations!" textSize={Sizes.fnt_5} textColor={Colors.SOFT_GREY} />
      <Text
        textLabel={'Your account is now active. Please\n login to continue'}
        textSize={Sizes.fnt_3}
        textFontAlign="center"
      />
    </View>
    <Button
      buttonColor={legible(Colors.BUTTON_PRIMARY)}
      buttonRounded={Sizes.bdr_rds_11}
      buttonStyle={styles.button}
      action={() => RouterDirector(RouteConstants.USERS_PAGE)}
    >
      <Text textLabel="LOGIN" textSize={Sizes.fnt_4} textStyle={styles.label} />
    </Button>
  </PageContainer>
);

/**
 * Read while the component renders, by which time the module has been evaluated, so it may stand
 * below its use; a use at module level above it would throw. `flex: 1` lets the content take the
 * height that header and button leave, which pushes the button to the bottom edge.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', paddingTop: 80, gap: 20, paddingHorizontal: 20 },
  picture: { width: 120, height: 120 },
  button: { margin: 20, minHeight: 52, justifyContent: 'center' },
  label: { color: Colors.WHITE },
});
