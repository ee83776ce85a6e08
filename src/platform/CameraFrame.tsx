/*
 * Draws the live camera and gives the parent a handle for taking pictures. Once the camera reports
 * ready, `getReady` chooses a picture size, waits until the picture plays and only then calls
 * `onReady` and lets the watch for faces begin. A mount error is remembered, so that a later
 * "ready" is ignored.
 */
import { CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CameraFrameProps } from './abilities';
import { pictureSizeNear } from './pictureSizeNear';
import { timeLimit } from './timeLimit';
import { unmirror } from './unmirror';
import { untilPlaying } from './untilPlaying';
import { watchFaces } from './watchFaces';

/**
 * In milliseconds, for one picture.
 */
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
  const frame = useRef<View>(null);
  const camera = useRef<CameraView>(null);
  // A ref, not state: `getReady` must see the failure at once, without waiting for a new render.
  const hasFailed = useRef(false);
  const [size, setSize] = useState<string>();
  const [isReady, setIsReady] = useState(false);

  /** A phone's whole picture would take 48 MB in memory. */
  async function getReady() {
    // A browser reports "ready" after a failure too.
    if (hasFailed.current) return;
    // A size chosen earlier is the only one offered when "ready" comes again, so the choice stays
    // the same. If the question fails, an empty list goes on and getting ready continues.
    const offered = size ? [size] : await camera.current?.getAvailablePictureSizesAsync().catch(() => []);
    setSize(pictureSizeNear(longSide, offered));
    if (facing === 'back') unmirror(frame.current);
    await untilPlaying(frame.current);
    setIsReady(true);
    onReady?.();
  }

  useImperativeHandle(ref, () => ({
    async takePicture() {
      // The method is `async`, so the caller gets a rejected promise, not an exception at the
      // call.
      if (!camera.current) throw new Error('the camera is not ready');
      const picture = camera.current.takePictureAsync({ quality: 1, imageType: 'jpg', shutterSound: false });
      const { uri, width, height } = await timeLimit(picture, PICTURE_TIME, 'picture');
      return { uri, width, height };
    },
  }));
  // Renewed at each render, so the running watch calls the newest functions. As dependencies of
  // the effect, inline functions of the parent would stop and restart the watch at every render.
  const faces = useRef({ onFaces, onNoFaces });
  faces.current = { onFaces, onNoFaces };
  // Only `onFaces` starts a watch; `onNoFaces` alone doesn't.
  const wantsFaces = onFaces !== undefined;
  useEffect(() => {
    if (!wantsFaces || !isReady || !frame.current) return undefined;
    // React runs what this returns as the clean-up, when the frame goes or `onFaces` is no longer
    // given.
    return watchFaces(frame.current, {
      onFaces: found => faces.current.onFaces?.(found),
      onNoFaces: reason => faces.current.onNoFaces?.(reason),
    });
  }, [wantsFaces, isReady]);
  return (
    <View ref={frame} key={facing} style={StyleSheet.absoluteFill}>
      <CameraView
        ref={camera}
        style={StyleSheet.absoluteFill}
        facing={facing}
        flash={flash}
        pictureSize={size}
        onCameraReady={() => void getReady()}
        onMountError={() => {
          hasFailed.current = true;
          onError?.();
        }}
        barcodeScannerSettings={{ barcodeTypes: ['qr', 'code128', 'code39', 'ean13', 'pdf417', 'datamatrix'] }}
        onBarcodeScanned={onBarcode && (({ type, data }) => onBarcode({ type, data }))}
      />
    </View>
  );
}
