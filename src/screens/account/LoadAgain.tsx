/*
 * Shows a centred notice whose words depend on the connection: offline it is text alone, online it
 * says that loading failed and adds a button that runs the caller's `action`. As an observer of
 * `netInfoStore` it changes from one to the other while it stands there.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ButtonV3 } from '../../components/ButtonV2';
import { Text } from '../../components/Text';
import { Sizes } from '../../components/theme/sizes';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { t } from '../../i18n/t';

/** Stands where messages should be, and says why they aren't there. */
export const LoadAgain = observer(function LoadAgain({ action }: { action: () => void }) {
  const { isOnline } = netInfoStore;
  return (
    <View style={styles.notice}>
      <Text textLabel={t(isOnline ? 'chat_failed' : 'chat_offline')} textSize={Sizes.fnt_3} textFontAlign="center" />
      {isOnline && <ButtonV3 textLabel={t('kit_load_again')} action={action} />}
    </View>
  );
});

const styles = StyleSheet.create({ notice: { alignItems: 'center', gap: 12, padding: 16 } });
