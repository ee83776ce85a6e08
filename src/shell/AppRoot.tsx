import { useEffect, useLayoutEffect } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { RootOverlays } from '../components/overlays/RootOverlays';
import { Colors } from '../components/theme/colors';
import { fontFiles } from '../components/theme/fonts';
import { gates } from '../core/navigation/gates';
import { afterNextFrame } from '../platform/drawing/afterNextFrame';
import { fonts } from '../platform/drawing/fonts';
import { hardwareBack } from '../platform/keys/hardwareBack';
import { AppNavigator } from './AppNavigator';
import { backHandler } from './backHandler';
import { GalleryPage, isGallery } from './GalleryPage';
import { fetchScreensAhead } from './loadScreen';
import { MoveMark } from './MoveMark';
import { PrivacyCover } from './PrivacyCover';
import { PHONE_WIDTH } from './phoneWidth';
import { startListening } from './startListening';

startListening();

/** Without them nothing is drawn before the edges have been measured. Browsers tell them later, and rarely have any. */
const metrics = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: Dimensions.get('window').width, height: Dimensions.get('window').height },
};

const loadFonts = () =>
  void afterNextFrame()
    .then(() => Promise.all(Object.entries(fontFiles).map(([name, file]) => fonts.load(name, file))))
    .catch(() => {});

/** The whole app: the navigator, and above it the overlays that any code may open. */
export function AppRoot() {
  // Texts show in the phone's own font until ours is there, or if it never comes.
  useEffect(loadFonts, []);
  useEffect(() => hardwareBack.listen(backHandler), []);
  useEffect(() => void fetchScreensAhead(), []);
  // The window that Android makes in its place begins at the PIN: what comes until then must wait for that.
  useLayoutEffect(() => () => gates.endSession(), []);
  return (
    <SafeAreaProvider initialMetrics={metrics} style={styles.ground}>
      <View id="column" style={styles.column}>
        <RootOverlays>{isGallery ? <GalleryPage /> : <AppNavigator />}</RootOverlays>
        <MoveMark />
        <PrivacyCover />
      </View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  // Seen only beside the column, in a wide window.
  ground: { backgroundColor: Colors.GREY_V2 },
  column: { flex: 1, width: '100%', maxWidth: PHONE_WIDTH, alignSelf: 'center', backgroundColor: 'white' },
});
