import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext } from 'react';
import { StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { DrawerIsOpen } from '../core/navigation/DrawerIsOpen';
import { useOnTop } from '../core/navigation/useOnTop';
import { netInfoStore } from '../core/stores/netInfoStore';
import { AboveKeyboard } from './parts/AboveKeyboard';
import { LayerHost } from './parts/LayerHost';
import { Typing } from './parts/Typing';
import { useSettled } from './parts/useSettled';
import { TitlePlace, useTitle } from './parts/useTitle';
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
  const isPutAway = useContext(DrawerIsOpen) === false;
  const barColor = netInfoStore.isOnline ? statusBarColor : OFFLINE_RED;
  return (
    <View style={[styles.page, containerStyle]}>
      {!isPutAway && <ClockColor ground={barColor} />}
      <AboveKeyboard style={styles.rest}>
        {/* Pop-ups cover this view, and so they end at the keyboard too. */}
        <View style={styles.rest}>
          <LayerHost style={{ paddingBottom: insets?.bottom }}>
            <View style={{ height: insets?.top ?? 0, backgroundColor: barColor }} />
            <Typing>
              <Titled isPutAway={isPutAway}>{children}</Titled>
            </Typing>
          </LayerHost>
        </View>
      </AboveKeyboard>
    </View>
  );
});

/** Apart from the page, which needn't be drawn anew once it has settled. */
function Titled({ isPutAway, children }: { isPutAway: boolean; children: ReactNode }) {
  return <TitlePlace value={useTitle(useSettled() && !isPutAway)}>{children}</TitlePlace>;
}

/** Of all that are drawn the newest counts, also when it is covered or in a closed drawer: only the page in sight has one. */
function ClockColor({ ground }: { ground: string }) {
  return useOnTop() && <StatusBar animated barStyle={isDark(ground) ? 'light-content' : 'dark-content'} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.WHITE }, rest: { flex: 1 } });
