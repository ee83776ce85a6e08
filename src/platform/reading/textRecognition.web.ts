import type { Worker } from 'tesseract.js';
import type { TextLine } from '../abilities';
import { timeLimit } from '../timeLimit';
import { readPrint } from './print';

const READING_TIME = 30_000;
/** For the engine's 5 MB. On a slower line they go on loading for the next picture. */
const LOADING_TIME = 60_000;
const FILES = '/ocr';
const LSTM_ONLY = 1;

let worker: Promise<Worker> | undefined;

async function startWorker() {
  // Loaded when it is needed: it is large, and few visits come to it.
  const { default: tesseract } = await import('tesseract.js');
  const engine = await new Promise<Worker>((resolve, reject) => {
    const files = { workerPath: `${FILES}/worker.min.js`, corePath: FILES, langPath: FILES };
    // Only this handler hears that the language didn't come. Once the engine runs, failures reach the caller.
    const settings = { ...files, workerBlobURL: false, cacheMethod: 'none', errorHandler: reject };
    tesseract.createWorker('ind', LSTM_ONLY, settings).then(resolve, reject);
  });
  // Nothing is white on black once the light is even; looking for it takes a fifth of the time.
  await engine.setParameters({ tessedit_do_invert: '0' });
  return engine;
}

function engine(): Promise<Worker> {
  worker ??= startWorker().catch(error => {
    worker = undefined;
    throw error;
  });
  return worker;
}

const readyEngine = () => timeLimit(engine(), LOADING_TIME, 'loading of the text recognition');

/** Loads the engine, which can begin ahead of the first picture. Gives false when the line doesn't bring it. */
export const getReadyToRead = (): Promise<boolean> =>
  readyEngine().then(
    () => true,
    () => false,
  );

async function pixelsOf(uri: string): Promise<ImageData> {
  const image = await createImageBitmap(await (await fetch(uri)).blob());
  const { width, height } = image;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const drawing = canvas.getContext('2d', { willReadFrequently: true });
  if (!drawing) throw new Error('the picture could not be drawn');
  drawing.drawImage(image, 0, 0);
  image.close();
  return drawing.getImageData(0, 0, width, height);
}

/** The lines of text in a picture, read in the browser itself: nothing leaves it. */
export const readText = async (uri: string): Promise<TextLine[]> => {
  const photo = await pixelsOf(uri);
  const ready = await readyEngine();
  return timeLimit(readPrint(ready, photo), READING_TIME, 'text recognition').catch(error => {
    // A broken engine stays broken: the next picture starts a new one.
    worker = undefined;
    void ready.terminate();
    throw error;
  });
};
