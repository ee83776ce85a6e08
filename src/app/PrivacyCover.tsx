import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../components/theme/colors';
import { createStore } from '../core/createStore';
import { lockStore } from '../core/lockStore';
import { onBackground, onForeground } from '../platform/appState';

// A store, as its changes are drawn before the next frame; the state of a component may come later on a busy phone.
const cover = createStore(() => ({ isDrawn: false }));

/**
 * Covers account data while the app is away: nobody reads it in the phone's list of apps, and whoever comes back
 * after the session's time sees the lock before anything else.
 */
export const PrivacyCover = observer(function PrivacyCover() {
  useEffect(() => {
    const draw = (isDrawn: boolean) => {
      cover.isDrawn = isDrawn;
    };
    const stops = [onBackground(() => draw(lockStore.unlocked)), onForeground(() => draw(false))];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return cover.isDrawn && <View style={styles.cover} />;
});

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.MAIN_PRIMARY } });
