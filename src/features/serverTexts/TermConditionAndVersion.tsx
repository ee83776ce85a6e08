/*
 * Draws the links and the version at once, without waiting for the texts it requests when it
 * mounts. The loaders put those texts into `informationStoreBorrower` themselves; nothing here
 * reads them, and a press only navigates.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { VERSION_APK } from '../../core/settings';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import { getprivacyHTML, getTNCHTML } from './loadServerTexts';

/** Links to the terms and the privacy policy, which it loads anew, and the app's version. */
export function TermConditionAndVersion() {
  useEffect(() => {
    // The result of `accepted` is dropped, since the loader has already stored the text by then.
    // If another caller has the same load underway, this one joins it instead of sending a second
    // request.
    for (const load of [getTNCHTML, getprivacyHTML]) void load().then(answer => accepted(answer));
  }, []);
  return (
    <View style={styles.block}>
      <Link text={t('TNC_ATTENTION')} route="ATTENTION" />
      <View style={styles.links}>
        <Link text={t('TNC_S_K')} route="WEBVIEW_TNC" />
        <Text textLabel="|" strong textColor={Colors.BUTTON_V2_BLUE} />
        <Link text={t('TNC_K_P')} route="WEBVIEW_PRIVACY_POLICY" />
      </View>
      <Text textLabel={t('TNC_VERSION') + VERSION_APK} kind="note" />
    </View>
  );
}

/**
 * The arrow around `RouterDirector` matters: called directly, it would navigate during rendering.
 */
const Link = ({ text, route }: { text: string; route: PlainDestination }) => (
  <TextButton role="link" text={text} action={() => RouterDirector(route)} />
);

const styles = StyleSheet.create({
  block: { minHeight: 90, alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  links: { flexDirection: 'row', alignItems: 'center' },
});
