import { keyValue } from '../platform/storage/keyValue';
import type { StoredName } from '../platform/storage/storedValues';

export type { DraftName, StoredName } from '../platform/storage/storedValues';

// The door to the phone's key-value store. When the storage fails, the app goes on as if nothing had been kept; who must
// know gives `failed`.

type Failed = (error: unknown) => void;
const goOn: Failed = () => {};

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // Kept by an older version, or by hand.
    return text;
  }
}

/** The value as it was kept; null when there is none, undefined when that can't be told. */
export async function read(name: StoredName, failed = goOn): Promise<unknown> {
  try {
    const text = await keyValue.get(name);
    return text === null ? null : parse(text);
  } catch (error) {
    return failed(error);
  }
}

export const keep = (name: StoredName, value: unknown, failed = goOn): Promise<void> =>
  keyValue.set(name, JSON.stringify(value ?? null)).catch(failed);

export const forget = (name: StoredName, failed = goOn): Promise<void> => keyValue.remove(name).catch(failed);

/** Under which there is something. */
export const keptNames = () => keyValue.keys();
