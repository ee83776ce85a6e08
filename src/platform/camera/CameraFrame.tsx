/*
 * Shows the phone's camera and gives the parent a `takePicture` through the ref. When the camera
 * is ready, the sizes it offers are read and one is chosen, and only then is `onReady` called.
 * Scanned barcodes are passed straight on.
 */
import { CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraFrameProps } from '../abilities';
import { timeLimit } from '../timeLimit';
import { pictureSizeNear } from './pictureSizeNear';

const PICTURE_TIME = 15_000;

/** The camera's live picture, filling its place. Draw frames and buttons above it. */
export function CameraFrame({
  ref,
  facing,
  flash = 'off',
  longSide = 1600,
  onReady,
  onError,
  onBarcode,
  onFaces,
  onNoFaces,
}: CameraFrameProps) {
  const camera = useRef<CameraView>(null);
  const [size, setSize] = useState<string>();

  /** A phone's whole picture would take 48 MB in memory. */
  async function getReady() {
    // If the camera reports ready again, the size already chosen is the only one offered, so the
    // list isn't read twice. A failed reading counts as an empty list: the size stays undefined
    // and `onReady` is still called.
    const offered = size ? [size] : await camera.current?.getAvailablePictureSizesAsync().catch(() => []);
    setSize(pictureSizeNear(longSide, offered));
    onReady?.();
  }

  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!camera.current) throw new Error('the camera is not ready');
      // Not awaited here, so that the time limit on the next line covers the taking itself.
      const picture = camera.current.takePictureAsync({ quality: 1, imageType: 'jpg', shutterSound: false });
      const { uri, width, height } = await timeLimit(picture, PICTURE_TIME, 'picture');
      return { uri, width, height };
    },
  }));
  // Only whether there is a listener counts, so a new function on a later render doesn't repeat
  // the message.
  const wantsFaces = onFaces !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone's camera library finds no faces, which is said once
  useEffect(() => {
    if (wantsFaces) onNoFaces?.('unavailable');
  }, [wantsFaces]);
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={facing}
      flash={flash}
      pictureSize={size}
      onCameraReady={() => void getReady()}
      onMountError={() => onError?.()}
      barcodeScannerSettings={{ barcodeTypes: ['qr', 'code128', 'code39', 'ean13', 'pdf417', 'datamatrix'] }}
      onBarcodeScanned={onBarcode && (({ type, data }) => onBarcode({ type, data }))}
    />
  );
}
