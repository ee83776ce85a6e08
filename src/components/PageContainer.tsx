import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext } from 'react';
import { StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { netInfoStore } from '../core/stores/netInfoStore';
import { AboveKeyboard } from './parts/AboveKeyboard';
import { LayerHost } from './parts/LayerHost';
import { Typing } from './parts/Typing';
import { Colors } from './theme/colors';
import { isDark } from './theme/legible';

const OFFLINE_RED = '#b20000';

interface Props {
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the strip behind the phone's clock, while the phone is online. */
  statusBarColor?: string;
  children?: ReactNode;
}

/** The root of a screen, which ends where the keyboard begins; also what its pop-ups are drawn on. */
export const PageContainer = observer(function PageContainer({
  containerStyle,
  statusBarColor = Colors.WHITE,
  children,
}: Props) {
  const insets = useContext(SafeAreaInsetsContext);
  const barColor = netInfoStore.isOnline ? statusBarColor : OFFLINE_RED;
  return (
    <View style={[styles.page, containerStyle]}>
      <StatusBar animated barStyle={isDark(barColor) ? 'light-content' : 'dark-content'} />
      <AboveKeyboard style={styles.rest}>
        {/* Pop-ups cover this view, and so they end at the keyboard too. */}
        <View style={[styles.rest, { paddingBottom: insets?.bottom }]}>
          <View style={{ height: insets?.top ?? 0, backgroundColor: barColor }} />
          <LayerHost>
            <Typing>{children}</Typing>
          </LayerHost>
        </View>
      </AboveKeyboard>
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.WHITE }, rest: { flex: 1 } });
