import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { toggleImage } from '../core/overlays/toggleImage';
import { PictureFrame } from '../platform/drawing/PictureFrame';
import { Button } from './buttons/Button';
import { StartImages } from './theme/startImages';

interface ImageProps {
  /** A picture of the registry, or `{ uri }`. */
  imageSource?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  imageResizeMode?: 'contain' | 'stretch' | 'cover';
  /** A tap shows the picture large. */
  showAble?: boolean;
  /** What the picture shows; without it screen readers pass it over. */
  label?: string;
  /** Drawn over the picture. */
  children?: ReactNode;
}

export function Image({ showAble = false, children, ...props }: ImageProps) {
  const { imageSource, imageStyle, label } = props;
  if (showAble) {
    const fills = StyleSheet.flatten(imageStyle)?.height === undefined;
    return (
      <Button label={label} action={() => toggleImage(true, imageSource)} buttonStyle={fills && styles.whole}>
        <Picture {...props} label={undefined} />
      </Button>
    );
  }
  if (!children) return <Picture {...props} />;
  return (
    <View style={imageStyle}>
      <Picture {...props} imageStyle={styles.behind} />
      {children}
    </View>
  );
}

function Picture({ imageSource, imageStyle, imageResizeMode = 'contain', label }: ImageProps) {
  const address = imageSource && typeof imageSource === 'object' && 'uri' in imageSource ? imageSource.uri : undefined;
  const [failed, setFailed] = useState<string>();
  // Our own pictures are numbers to a phone and paths to a browser; in both they are here at once. A server may have none.
  const isHere = !address || address.startsWith('/');
  const whileLoading = isHere || address === failed ? undefined : StartImages.loadingBuffering;
  return (
    <PictureFrame
      // A new address makes a new picture, so that the old one isn't shown while the new one loads.
      key={address}
      source={address === '' ? undefined : imageSource}
      whileLoading={whileLoading}
      onError={() => setFailed(address)}
      resizeMode={imageResizeMode}
      label={label}
      style={imageStyle}
    />
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, alignItems: 'stretch' },
  behind: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
