import { type StoredName, storedValues } from '../platform/storage/storedValues';

type Listed = keyof typeof storedValues;
export type OcrCacheKey = Extract<Listed, `OCR${string}`>;

const names = Object.keys(storedValues) as Listed[];

/** Every name of the key-value store that may hold data of the person; drafts have names of their own. */
export const PERSONAL_KEYS = names.filter(name => storedValues[name] === 'person');

/** Under these lies the ID card that was read last, until the registration has it. */
export const OcrCacheKeys = names.filter((name): name is OcrCacheKey => name.startsWith('OCR'));

export const isDraft = (name: StoredName) => name.startsWith('draft/');

/**
 * Files that may hold papers or pictures of the person: opened documents, photos on their way to the server, pictures
 * of push messages, and what an interrupted write or download has left. The session file is the session's own concern.
 */
export const PERSONAL_FILES = /^(download-|shown-|icon-|bigPict-|photo-)|\.(part|whole)$/;
