/** Browsers can find some things in a picture by themselves, though not all do; the toolkit's types don't know it. */
type Detector<Found> = new () => { detect(video: HTMLVideoElement): Promise<Found[]> };

const INTERVAL = 250;

/** Tells several times a second what the browser's detector of this name sees, until the function it gives back is called. */
export function watchVideo<Found>(
  name: 'FaceDetector' | 'BarcodeDetector',
  video: HTMLVideoElement,
  onFound: (found: Found[]) => void,
  onFailed: (reason: string) => void = () => {},
): () => void {
  const Kind = (globalThis as unknown as Record<string, Detector<Found> | undefined>)[name];
  if (!Kind) {
    onFailed('unavailable');
    return () => {};
  }
  const detector = new Kind();
  const timer = setInterval(async () => {
    try {
      onFound(await detector.detect(video));
    } catch (error) {
      clearInterval(timer);
      onFailed(error instanceof Error ? error.message : 'failed');
    }
  }, INTERVAL);
  return () => clearInterval(timer);
}
