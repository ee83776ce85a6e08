import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { netInfoStore } from '../core/stores/netInfoStore';
import { t } from '../i18n/t';
import { FilledButton } from './buttons/FilledButton';
import { Icon } from './Icon';
import { Text } from './Text';
import { Colors } from './theme/colors';

/** Stands where something that the server has should be, and says why it isn't there. */
export const LoadAgain = observer(function LoadAgain({ action }: { action: () => void }) {
  const { isOnline } = netInfoStore;
  return (
    <View style={styles.notice}>
      <Icon iconType="material" iconName="cloud-off" iconSize={40} iconColor={Colors.SOFT_GREY} />
      <Text textLabel={t(isOnline ? 'kit_not_loaded' : 'kit_shown_online')} kind="body" textFontAlign="center" />
      {isOnline && (
        <FilledButton textLabel={t('kit_load_again')} invertColor action={action} buttonStyle={styles.button} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 12, padding: 16 },
  button: { paddingHorizontal: 24 },
});
