import type { lateTexts } from './lateTexts';
import { app } from './texts/app';
import { general } from './texts/general';
import { kit } from './texts/kit';

const startTexts = { ...general, ...app, ...kit };

/**
 * Every text of the app. Each area has its own file; a key is used letter for letter, odd spellings included. Those that
 * only later screens show come with the first of these (see lateTexts.ts), so that the start stays small.
 */
export const texts = startTexts as typeof startTexts & typeof lateTexts;

export type TextKey = keyof typeof texts;
