/*
 * Asks the browser's own face detector about the frame's video every 250 ms and reports the boxes
 * in the frame's coordinates, until the returned function or a failed detection stops the timer.
 */
import type { WatchFaces } from './abilities';

/** Some browsers can do this by themselves; the toolkit's types don't know it. */
type Detector = { detect(video: HTMLVideoElement): Promise<{ boundingBox: DOMRectReadOnly }[]> };
const { FaceDetector } = globalThis as { FaceDetector?: new () => Detector };

const INTERVAL = 250;

export const watchFaces: WatchFaces = (frame, { onFaces, onNoFaces }) => {
  const video = (frame as unknown as HTMLElement).querySelector('video');
  if (!FaceDetector || !video) {
    onNoFaces('unavailable');
    return () => {};
  }
  const detector = new FaceDetector();
  const timer = setInterval(async () => {
    try {
      const found = await detector.detect(video);
      // The picture fills the frame and is cut at its edges.
      const scale = Math.max(video.clientWidth / video.videoWidth, video.clientHeight / video.videoHeight);
      // Zero or negative, as the picture is at least as wide as the view: an 800 by 400 video in a
      // 400 by 400 view has scale 1 and left -200, so x 300 becomes 100.
      const left = (video.clientWidth - video.videoWidth * scale) / 2;
      const top = (video.clientHeight - video.videoHeight * scale) / 2;
      onFaces(
        found.map(({ boundingBox: { x, y, width, height } }) => ({
          x: left + x * scale,
          y: top + y * scale,
          width: width * scale,
          height: height * scale,
        })),
      );
    } catch (error) {
      clearInterval(timer);
      onNoFaces(error instanceof Error ? error.message : 'failed');
    }
  }, INTERVAL);
  return () => clearInterval(timer);
};
