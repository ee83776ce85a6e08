import { type StoredName, storedValues } from '../platform/storedValues';

type Listed = keyof typeof storedValues;
type OcrCacheKey = Extract<Listed, `OCR${string}`>;

const names = Object.keys(storedValues) as Listed[];

/** Every name of the key-value store that may hold data of the person; drafts have names of their own. */
export const PERSONAL_KEYS = names.filter(name => storedValues[name] === 'person');
export const isDraft = (name: StoredName) => name.startsWith('draft/');

/** The ID card's last reviewed values; each key is "OCR" and the field's name. */
export const OcrCacheKeys = names.filter((name): name is OcrCacheKey => name.startsWith('OCR'));

/**
 * Files that may hold papers or pictures of the person: opened documents, photos on their way to the server, pictures
 * of push messages, and what an interrupted write or download has left. The session file is the session's own concern.
 */
export const PERSONAL_FILES = /^(download-|shown-|icon-|bigPict-|photo-)|\.part$/;
