import { useFonts } from 'expo-font';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { RootOverlays } from '../components/overlays/RootOverlays';
import { Colors } from '../components/theme/colors';
import { fontFiles } from '../components/theme/fonts';
import { hardwareBack } from '../platform/hardwareBack';
import { AppNavigator } from './AppNavigator';
import { backHandler } from './backHandler';
import { GalleryPage, isGallery } from './GalleryPage';
import { fetchScreensAhead } from './loadScreen';
import { MoveMark } from './MoveMark';
import { PrivacyCover } from './PrivacyCover';
import { PHONE_WIDTH } from './phoneWidth';
import { startListening } from './startListening';

startListening();

/** The whole app: the navigator, and above it the overlays that any code may open. */
export function AppRoot() {
  // Texts show in the phone's own font until ours is there.
  useFonts(fontFiles);
  useEffect(() => hardwareBack.listen(backHandler), []);
  useEffect(fetchScreensAhead, []);
  return (
    <SafeAreaProvider style={styles.ground}>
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
