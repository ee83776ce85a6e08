import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { netInfoStore } from '../core/stores/netInfoStore';
import { t } from '../i18n/t';
import { ButtonV3 } from './ButtonV2';
import { Text } from './Text';
import { Sizes } from './theme/sizes';

/** Stands where something that the server has should be, and says why it isn't there. */
export const LoadAgain = observer(function LoadAgain({ action }: { action: () => void }) {
  const { isOnline } = netInfoStore;
  return (
    <View style={styles.notice}>
      <Text
        textLabel={t(isOnline ? 'kit_not_loaded' : 'kit_shown_online')}
        textSize={Sizes.fnt_3}
        textFontAlign="center"
      />
      {isOnline && <ButtonV3 textLabel={t('kit_load_again')} action={action} />}
    </View>
  );
});

const styles = StyleSheet.create({ notice: { alignItems: 'center', gap: 12, padding: 16 } });
