import { useEffect, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { CameraFrameProps, Picture } from '../abilities';

/** What the camera sees; without a picture it fails to start. */
export const cameraView = {
  picture: { uri: 'file:///photo.jpg', width: 1280, height: 720 } as Picture | undefined,
  /** Of the camera that is open, when it reads barcodes. */
  readBarcode: undefined as CameraFrameProps['onBarcode'],
  /** The same for faces. */
  findFaces: undefined as CameraFrameProps['onFaces'],
};

export function CameraFrame({ ref, facing, onReady, onError, onBarcode, onFaces }: CameraFrameProps) {
  cameraView.readBarcode = onBarcode;
  cameraView.findFaces = onFaces;
  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!cameraView.picture) throw new Error('the camera is not ready');
      return cameraView.picture;
    },
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a camera starts once
  useEffect(() => (cameraView.picture ? onReady?.() : onError?.()), []);
  return <View testID={`camera-${facing}`} />;
}
