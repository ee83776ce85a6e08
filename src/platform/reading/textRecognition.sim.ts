import type { TextLine } from '../abilities';

/** What the next pictures say: one list of lines each; then nothing. */
export const writtenTexts: TextLine[][] = [];

/** Whether the line brings what reads them. */
export const line = { isUp: true };

export const getReadyToRead = async (): Promise<boolean> => line.isUp;

export const readText = async (_uri: string): Promise<TextLine[]> => writtenTexts.shift() ?? [];
