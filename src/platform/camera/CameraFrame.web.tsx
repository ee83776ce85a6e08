/*
 * Shows the browser's camera in a video element and takes a picture by drawing the present frame
 * on a canvas. One effect opens a stream for `facing` and puts it in state once it plays; the
 * effects for the lamp and the detectors depend on that state, so they do nothing before. The
 * listeners sit in a ref that each render refreshes, so a new function is used at once without
 * opening the camera anew.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { CameraFrameProps, FaceBox } from '../abilities';
import { watchVideo } from './watchVideo';

/** A browser that isn't asked for more gives 640 pixels: too few to read a card. */
const LONG_SIDE = 1920;
const QUALITY = 0.95;

type Barcode = { format: string; rawValue: string };
type Face = { boundingBox: DOMRectReadOnly };

const openCamera = (facing: CameraFrameProps['facing']) =>
  navigator.mediaDevices.getUserMedia({
    audio: false,
    video: { facingMode: facing === 'front' ? 'user' : 'environment', width: { ideal: LONG_SIDE } },
  });

/**
 * Accepts no stream, because cleanup may run before the camera has opened.
 */
const close = (stream?: MediaStream) => {
  for (const track of stream?.getTracks() ?? []) track.stop();
};

/** From the pixels of the video to points of its frame, which it fills, cut at the edges. */
function placeIn(video: HTMLVideoElement, { x, y, width, height }: DOMRectReadOnly): FaceBox {
  // The larger ratio fills the frame, as `cover` does, and the overhang is split between both
  // sides. A 1920x1080 video in a 400x800 frame has scale 0.741 and is 1422 wide, so `left` is
  // -511 and a point at x 960 lands at 200, the middle.
  const scale = Math.max(video.clientWidth / video.videoWidth, video.clientHeight / video.videoHeight);
  const left = (video.clientWidth - video.videoWidth * scale) / 2;
  const top = (video.clientHeight - video.videoHeight * scale) / 2;
  return { x: left + x * scale, y: top + y * scale, width: width * scale, height: height * scale };
}

async function pictureOf(video: HTMLVideoElement) {
  const canvas = document.createElement('canvas');
  const size = { width: video.videoWidth, height: video.videoHeight };
  Object.assign(canvas, size);
  canvas.getContext('2d', { alpha: false })?.drawImage(video, 0, 0);
  const file = await new Promise<Blob | null>(done => canvas.toBlob(done, 'image/jpeg', QUALITY));
  // Lets go of the canvas's pixels. It has to wait for the blob, and the result takes its measures
  // from `size`, which this doesn't change.
  canvas.width = 0;
  if (!file) throw new Error('the picture could not be written');
  return { uri: URL.createObjectURL(file), ...size };
}

export function CameraFrame({ ref, facing, flash = 'off', ...listeners }: CameraFrameProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();
  const calls = useRef(listeners);
  calls.current = listeners;

  useEffect(() => {
    let isHere = true;
    let opened: MediaStream | undefined;
    const open = async () => {
      opened = await openCamera(facing);
      // The component may have gone, or `facing` changed, while the camera was opening. Cleanup
      // then found nothing in `opened`, so the stream must be closed here or the camera would stay
      // on.
      if (!isHere || !video.current) return close(opened);
      video.current.srcObject = opened;
      // Before it plays the picture is black.
      await video.current.play();
      if (!isHere) return;
      setStream(opened);
      calls.current.onReady?.();
    };
    // A refusal, a missing camera and a video that won't play all end here; after cleanup nobody
    // is told.
    open().catch(() => isHere && calls.current.onError?.());
    return () => {
      isHere = false;
      close(opened);
    };
  }, [facing]);

  useEffect(() => {
    // Not in the toolkit's types yet. A camera without a lamp refuses.
    const lamp = { advanced: [{ torch: flash === 'on' } as MediaTrackConstraintSet] };
    stream
      ?.getVideoTracks()[0]
      ?.applyConstraints(lamp)
      .catch(() => {});
  }, [stream, flash]);

  // Kept as booleans so that the watchers restart when a listener appears or goes, but not when it
  // is merely another function.
  const [readsBarcodes, findsFaces] = [listeners.onBarcode !== undefined, listeners.onFaces !== undefined];
  useEffect(() => {
    const shown = video.current;
    if (!stream || !shown) return undefined;
    const stops = [
      readsBarcodes &&
        watchVideo<Barcode>('BarcodeDetector', shown, found => {
          for (const { format, rawValue } of found) {
            // Brings the browser's names to those the phone's camera uses: "qr_code" becomes
            // "qrcode" and then "qr", "code_128" becomes "code128".
            const type = format.replaceAll('_', '').replace('qrcode', 'qr');
            calls.current.onBarcode?.({ type, data: rawValue });
          }
        }),
      findsFaces &&
        watchVideo<Face>(
          'FaceDetector',
          shown,
          found => calls.current.onFaces?.(found.map(({ boundingBox }) => placeIn(shown, boundingBox))),
          reason => calls.current.onNoFaces?.(reason),
        ),
    ];
    // Entries are false where there was no listener, so only real watchers are stopped.
    return () => {
      for (const stop of stops) if (stop) stop();
    };
  }, [stream, readsBarcodes, findsFaces]);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      // The width is 0 until the video knows its size, so this one check covers a missing element
      // and one without a frame.
      if (!video.current?.videoWidth) throw new Error('the camera is not ready');
      return pictureOf(video.current);
    },
  }));
  // People know their face from the mirror; writing must stay readable.
  const transform = facing === 'front' ? 'scaleX(-1)' : undefined;
  const style = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover', transform } as const;
  return <video ref={video} muted playsInline style={style} />;
}
