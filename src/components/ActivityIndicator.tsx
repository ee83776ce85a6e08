import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { t } from '../i18n/t';
import { StartImages } from './theme/startImages';

const TURN = 3000;

/** The loading mark: a ring that turns around the logo. */
export function ActivityIndicator({ indicatorSize = 75 }: { indicatorSize?: number }) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN,
        easing: Easing.linear,
        useNativeDriver: true,
        // In browsers, long lists would wait with most of their rows for its end, also behind another page.
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [turn]);

  const ring = (175 * indicatorSize) / 75;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View
      style={[styles.mark, { width: ring, height: ring }]}
      accessible
      role="progressbar"
      aria-label={t('kit_loading')}
    >
      <Animated.Image
        source={StartImages.KelvoraLogo}
        resizeMode="stretch"
        style={{ width: indicatorSize, height: indicatorSize }}
      />
      <Animated.Image
        source={StartImages.OverlayLoading}
        resizeMode="stretch"
        style={[styles.ring, { width: ring, height: ring, transform: [{ rotate }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderRadius: 25 },
});
