import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../components/theme/colors';
import { lockStore } from '../core/lockStore';
import { onBackground, onForeground } from '../platform/appState';

/**
 * Covers account data while the app is away: nobody reads it in the phone's list of apps, and whoever comes back
 * after the session's time sees the lock before anything else.
 */
export function PrivacyCover() {
  const [isAway, setIsAway] = useState(false);
  useEffect(() => {
    const stops = [onBackground(() => setIsAway(lockStore.unlocked)), onForeground(() => setIsAway(false))];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return isAway && <View style={styles.cover} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.MAIN_PRIMARY } });
