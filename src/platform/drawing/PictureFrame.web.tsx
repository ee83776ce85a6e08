import { type CSSProperties, useState } from 'react';
import { type ImageURISource, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PictureFrameProps } from '../abilities';

const fits = { contain: 'contain', stretch: 'fill', cover: 'cover' } as const;
const whole: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

/** An image of the browser. The toolkit's measures itself, which makes the browser lay a long list out for each row. */
export function PictureFrame({ source, whileLoading, resizeMode, label, style, onError }: PictureFrameProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const { uri, width, height } = (source ?? {}) as ImageURISource;
  const draw = (address: string, onLoad?: () => void) => (
    <img
      alt=""
      src={address}
      draggable={false}
      onLoad={onLoad}
      onError={onError}
      style={{ ...whole, objectFit: fits[resizeMode] }}
    />
  );
  return (
    <View
      role={label === undefined ? undefined : 'img'}
      aria-label={label}
      aria-hidden={label === undefined || undefined}
      style={[styles.frame, { width, height }, style as ViewStyle]}
    >
      {whileLoading && !isLoaded && draw((whileLoading as ImageURISource).uri ?? '')}
      {uri && draw(uri, () => setIsLoaded(true))}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
