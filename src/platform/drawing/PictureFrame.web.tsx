import { type CSSProperties, useState } from 'react';
import { type ImageURISource, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PictureFrameProps } from '../abilities';

const fits = { contain: 'contain', stretch: 'fill', cover: 'cover' } as const;
const grounds = { contain: 'contain', stretch: '100% 100%', cover: 'cover' } as const;
const whole: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

const known = new Map<string, ViewStyle>();

/** One of our own pictures as a ground: a list with one in each row then loads it once, not for each row. */
function groundOf({ uri, width, height }: ImageURISource, resizeMode: PictureFrameProps['resizeMode']): ViewStyle {
  const key = `${resizeMode} ${uri}`;
  const earlier = known.get(key);
  if (earlier) return earlier;
  const { ground } = StyleSheet.create({
    ground: {
      width,
      height,
      backgroundImage: `url("${uri}")`,
      backgroundPosition: 'center',
      backgroundRepeat: 'no-repeat',
      backgroundSize: grounds[resizeMode],
    } as ViewStyle,
  });
  known.set(key, ground);
  return ground;
}

/** An image of the browser. The toolkit's measures itself, which makes the browser lay a long list out for each row. */
export function PictureFrame({ source, whileLoading, resizeMode, label, style, onError }: PictureFrameProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const picture = (source ?? {}) as ImageURISource;
  const { uri, width, height } = picture;
  const isOwn = uri?.startsWith('/');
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
      style={[isOwn ? groundOf(picture, resizeMode) : [styles.frame, { width, height }], style as ViewStyle]}
    >
      {whileLoading && !isLoaded && draw((whileLoading as ImageURISource).uri ?? '')}
      {uri && !isOwn && draw(uri, whileLoading ? () => setIsLoaded(true) : undefined)}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
