import { useState } from 'react';
import { Image, type ImageProps, type ImageURISource, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PictureFrameProps } from '../abilities';

export function PictureFrame({ source, whileLoading, resizeMode, label, style, onError }: PictureFrameProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const look: ImageProps = { resizeMode, resizeMethod: 'resize' };
  const picture: ImageProps = {
    ...look,
    source,
    onError,
    alt: label,
    role: label === undefined ? undefined : 'img',
    'aria-label': label,
    'aria-hidden': label === undefined || undefined,
  };
  // One of our own is a number, and here at once.
  if (typeof source !== 'object') return <Image {...picture} style={style} />;
  const { width, height } = source as ImageURISource;
  // What the toolkit offers for the meantime stands still on Android, and isn't drawn on iPhones.
  return (
    <View style={[styles.frame, { width, height }, style as ViewStyle]}>
      {whileLoading && !isLoaded && <Image {...look} source={whileLoading} aria-hidden style={styles.whole} />}
      <Image {...picture} onLoad={() => setIsLoaded(true)} style={styles.whole} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
