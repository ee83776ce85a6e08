/*
 * Draws a still logo with a turning ring over it, both sized from one number, and presents the
 * pair to screen readers as a single progress bar.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { t } from '../i18n/t';
import { useTurning } from '../platform/drawing/turning';
import { StartImages } from './theme/startImages';

/** The loading mark: a ring that turns around the logo. */
export function ActivityIndicator({ indicatorSize = 75 }: { indicatorSize?: number }) {
  // Keeps the ring at 175/75 of the logo: a logo of 75 gets a ring of 175, one of 32 a ring of
  // about 74.7.
  const ring = (175 * indicatorSize) / 75;
  const turning = useTurning();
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
        style={[styles.ring, { width: ring, height: ring }, turning]}
      />
    </View>
  );
}

/**
 * Taken out of the flow, the ring lies over the logo without pushing it aside.
 */
const styles = StyleSheet.create({
  mark: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderRadius: 25 },
});
