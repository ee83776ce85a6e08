import type { Worker } from 'tesseract.js';
import type { TextLine } from './abilities';
import { timeLimit } from './timeLimit';

// The first reading loads 5 MB.
const READING_TIME = 60_000;
const FILES = '/ocr';
const LSTM_ONLY = 1;

let worker: Promise<Worker> | undefined;

const startWorker = async () => {
  // Loaded with the first picture: it is large, and few visits need it.
  const { default: tesseract } = await import('tesseract.js');
  return tesseract.createWorker('ind', LSTM_ONLY, {
    workerPath: `${FILES}/worker.min.js`,
    corePath: FILES,
    langPath: FILES,
    workerBlobURL: false,
    cacheMethod: 'none',
    // Failures reach the caller.
    errorHandler: () => {},
  });
};

/** Starting takes as long as reading does. */
export function getReadyToRead() {
  worker ??= startWorker();
  // A failure comes up again with the picture.
  worker.catch(() => {});
}

async function recognize(uri: string) {
  worker ??= startWorker();
  return (await worker).recognize(uri, {}, { blocks: true, text: false });
}

/** The lines of text in a picture, read in the browser itself: nothing leaves it. */
export const readText = async (uri: string): Promise<TextLine[]> => {
  const reading = timeLimit(recognize(uri), READING_TIME, 'text recognition');
  const { data } = await reading.catch(error => {
    // A broken worker stays broken: the next picture starts a new one.
    const broken = worker;
    worker = undefined;
    broken?.then(it => it.terminate()).catch(() => {});
    throw error;
  });
  return (data.blocks ?? []).flatMap(block =>
    block.paragraphs.flatMap(paragraph =>
      paragraph.lines.map(({ text, bbox, words }) => ({
        text: text.trim(),
        x: bbox.x0,
        y: bbox.y0,
        width: bbox.x1 - bbox.x0,
        height: bbox.y1 - bbox.y0,
        words: words.map(word => word.text),
      })),
    ),
  );
};
