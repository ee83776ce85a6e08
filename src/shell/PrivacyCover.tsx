import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../components/theme/colors';
import { createStore } from '../core/createStore';
import { isInForeground, onBackground, onForeground } from '../platform/device/appState';

// A store, as its changes are drawn before the next frame; the state of a component may come later on a busy phone.
const cover = createStore(() => ({ isDrawn: false }));

/**
 * Covers the app while it is away: nobody reads an account, or what was typed, in the phone's list of apps, and whoever
 * comes back after the session's time sees the lock before anything else. For Android's list it comes too late: there
 * `plugins/androidWindow.js` keeps the picture out.
 */
export const PrivacyCover = observer(function PrivacyCover() {
  useEffect(() => {
    const draw = (isDrawn: boolean) => {
      cover.isDrawn = isDrawn;
    };
    // Android makes the window anew when the size of letters or the language changes, and may have told before.
    if (isInForeground()) draw(false);
    const stops = [onBackground(() => draw(true)), onForeground(() => draw(false))];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return cover.isDrawn && <View style={styles.cover} />;
});

const styles = StyleSheet.create({
  // Above every dialog.
  cover: { ...StyleSheet.absoluteFill, zIndex: 20, elevation: 20, backgroundColor: Colors.MAIN_PRIMARY },
});
