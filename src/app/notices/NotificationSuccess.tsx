/*
 * Confirms a finished task with a picture and two texts, and leaves through its button alone. The
 * screen's parameters supply the destination, the texts and an optional action, and those left out
 * fall back to the borrower's home and general wording. Back presses are held while the page is
 * mounted, so the user does not slip back into the task just completed.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../../components/ButtonV2';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { AppConstants } from '../../core/appConstants';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { t } from '../../i18n/t';
import { hardwareBack } from '../../platform/hardwareBack';

/** Says that something was done, and leads on with its one button. */
export function NotificationSuccess({
  goTo = RouteConstants.DASHBOARD_BORROWER,
  textTop = t('INFO_GLOBAL_CONGRATS_WILL_PROCESS'),
  textBottom = t('INFO_GLOBAL_CHECK_LATER'),
  action,
  type,
}: ScreenParams['NotificationSuccess']) {
  // Returning true marks the press as handled. What listen returns becomes the effect's cleanup,
  // which has to end the listening, or back would stay held on later screens.
  useEffect(() => hardwareBack.listen(() => true), []);
  // The action runs first, and the navigation waits for a later turn of the event loop, so
  // whatever the action does synchronously is done before the page changes. A promise it returns
  // is not awaited.
  const leave = () => {
    action?.();
    setTimeout(() => RouterDirector(goTo, { from: 'notificationSuccess' }), 0);
  };
  // The type affects nothing but the picture: one value selects the approval image, and any other,
  // or none, the check mark.
  return (
    <PageContainer>
      <View style={styles.content}>
        <Image
          imageSource={type === AppConstants.UPL_DATA_COMPLETE ? Images.GifApprovalOk : Images.GifCheck}
          imageStyle={styles.picture}
        />
        <Text textLabel={textTop} textSize={Sizes.fnt_4} textFontAlign="center" role="heading" />
        <Text textLabel={textBottom} textSize={Sizes.fnt_4} textFontAlign="center" />
      </View>
      <ButtonV2
        textLabel={t('LABEL_GLOBAL_CAPS_CLOSE')}
        buttonRounded={10}
        buttonStyle={styles.button}
        action={leave}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 10 },
  picture: { width: 150, height: 150, marginBottom: 30 },
  button: { margin: 20 },
});
