import { recognizeText } from 'expo-mlkit-ocr';
import type { TextLine } from '../abilities';
import { timeLimit } from '../timeLimit';

const READING_TIME = 20_000;

/** Prepares for a picture to come; a phone is always ready. */
export const getReadyToRead = async (): Promise<boolean> => true;

/** The lines of text in a picture, read on the phone itself. */
export const readText = async (uri: string): Promise<TextLine[]> => {
  const { blocks } = await timeLimit(recognizeText(uri), READING_TIME, 'text recognition');
  return blocks.flatMap(block =>
    block.lines.map(({ text, boundingBox, elements }) => ({
      text,
      ...boundingBox,
      words: elements.map(word => ({ text: word.text, ...word.boundingBox })),
    })),
  );
};
