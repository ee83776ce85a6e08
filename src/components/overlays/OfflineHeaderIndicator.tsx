/*
 * Draws the offline strip from netInfoStore and records its height in offlineBar, a shared object,
 * for code elsewhere to read.
 */
import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { t } from '../../i18n/t';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { offlineBar } from './offlineBar';

/** A red strip above the screens while the device is offline. */
export const OfflineHeaderIndicator = observer(function OfflineHeaderIndicator() {
  // The context is read before the early return, because hooks must run in the same order on each
  // draw. It may be null, which counts as an inset of 0.
  const insets = useContext(SafeAreaInsetsContext);
  if (netInfoStore.isOnline) return null;
  return (
    <View
      style={[styles.bar, { paddingTop: (insets?.top ?? 0) + 5 }]}
      onLayout={({ nativeEvent }) => {
        // The height includes the inset: with a top inset of 47 the text starts at 52.
        offlineBar.height = nativeEvent.layout.height;
      }}
    >
      <Text
        role="alert"
        textLabel={t('INFO_GLOBAL_OFFLINE')}
        kind="note"
        textFontAlign="center"
        textColor={Colors.WHITE}
      />
    </View>
  );
});

const styles = StyleSheet.create({ bar: { paddingBottom: 5, backgroundColor: '#b20000' } });
