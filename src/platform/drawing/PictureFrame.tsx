import { Image, type ImageURISource } from 'react-native';
import type { PictureFrameProps } from '../abilities';

export const PictureFrame = ({ source, whileLoading, resizeMode, label, style, onError }: PictureFrameProps) => (
  <Image
    source={source}
    // A bundled picture is a number to the platform, though its types ask for a record here.
    defaultSource={whileLoading as ImageURISource}
    loadingIndicatorSource={whileLoading as ImageURISource}
    onError={onError}
    resizeMode={resizeMode}
    resizeMethod="resize"
    alt={label}
    role={label === undefined ? undefined : 'img'}
    aria-label={label}
    aria-hidden={label === undefined || undefined}
    style={style}
  />
);
