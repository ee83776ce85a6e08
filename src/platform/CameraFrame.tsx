import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraFrameProps } from './abilities';
import { timeLimit } from './timeLimit';

const PICTURE_TIME = 15_000;
const TRIES = 10;

/** A browser calls its camera ready a moment before the first frame has come; until then there is nothing to take. */
async function take(camera: CameraView) {
  for (let left = TRIES; ; left--) {
    try {
      return await camera.takePictureAsync({ quality: 1, imageType: 'jpg', shutterSound: false });
    } catch (error) {
      if (left === 1) throw error;
      await new Promise(resolve => setTimeout(resolve, 200));
    }
  }
}

/** The camera's live picture, filling its place. Draw frames and buttons above it. */
export function CameraFrame({ ref, facing, flash = 'off', onReady, onError, onBarcode }: CameraFrameProps) {
  const camera = useRef<CameraView>(null);
  const hasFailed = useRef(false);
  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!camera.current) throw new Error('the camera is not ready');
      const { uri, width, height } = await timeLimit(take(camera.current), PICTURE_TIME, 'picture');
      return { uri, width, height };
    },
  }));
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={facing}
      flash={flash}
      // A browser reports "ready" after a failure too.
      onCameraReady={() => !hasFailed.current && onReady?.()}
      onMountError={() => {
        hasFailed.current = true;
        onError?.();
      }}
      barcodeScannerSettings={{ barcodeTypes: ['qr', 'code128', 'code39', 'ean13', 'pdf417', 'datamatrix'] }}
      onBarcodeScanned={onBarcode && (({ type, data }) => onBarcode({ type, data }))}
    />
  );
}
