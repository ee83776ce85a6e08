import type { TextLine } from './abilities';

/** What the next pictures say: one list of lines each; then nothing. */
export const writtenTexts: TextLine[][] = [];

export const getReadyToRead = () => {};

export const readText = async (_uri: string): Promise<TextLine[]> => writtenTexts.shift() ?? [];
