import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValue } from '../abilities';
import { files } from '../files/files';
import { timeLimit } from '../timeLimit';
import { isBrowserEntry } from './browserEntries';
import type { StoredName } from './storedValues';

// Android's store takes 6 MB in all and about 2 MB a row, a browser's 5 MB: long texts go to a file.
const LONGEST_ENTRY = 200_000;
// No kept JSON. Without a zero, up to which alone React Native hands texts over on iPhones.
const IN_FILE = '<file>';
const STORAGE_TIME = 10_000;
// Phones would read "%2F" as the end of a folder's name.
const fileOf = (key: string) => `entry-${encodeURIComponent(key).replaceAll('%', '=')}.txt`;

// Changes of a key run one after another, or a long and a short text could leave each other's half behind.
const running = new Map<string, Promise<unknown>>();
function inTurn<T>(key: string, change: () => Promise<T>): Promise<T> {
  const turn = (running.get(key) ?? Promise.resolve()).then(change, change);
  running.set(key, turn);
  const leave = () => running.get(key) === turn && running.delete(key);
  turn.then(leave, leave);
  return turn;
}

async function write(key: string, text: string) {
  if (text.length > LONGEST_ENTRY) {
    await files.write(fileOf(key), text);
    await AsyncStorage.setItem(key, IN_FILE);
    return;
  }
  const wasInFile = (await AsyncStorage.getItem(key)) === IN_FILE;
  await AsyncStorage.setItem(key, text);
  if (wasInFile) await files.remove(fileOf(key));
}

async function read(key: string) {
  const text = await AsyncStorage.getItem(key);
  if (text !== IN_FILE) return text;
  // A file that is gone is an entry that is gone.
  return (await files.exists(fileOf(key))) ? files.read(fileOf(key)) : null;
}

async function remove(key: string) {
  const wasInFile = (await AsyncStorage.getItem(key)) === IN_FILE;
  await AsyncStorage.removeItem(key);
  if (wasInFile) await files.remove(fileOf(key));
}

const inTime = <T>(work: Promise<T>) => timeLimit(work, STORAGE_TIME, 'storage');

/** What a full storage did not take, for as long as the app runs: a text, or null for one that is to go. */
const unsaved = new Map<string, string | null>();

const change = (key: string, text: string | null) =>
  inTurn(key, async () => {
    try {
      await inTime(text === null ? remove(key) : write(key, text));
      unsaved.delete(key);
    } catch (error) {
      unsaved.set(key, text);
      throw error;
    }
  });

export const keyValue: KeyValue = {
  get: key => inTurn(key, async () => unsaved.get(key) ?? (unsaved.has(key) ? null : inTime(read(key)))),
  set: change,
  remove: key => change(key, null),
  keys: async () => {
    // Also what is being written right now.
    await Promise.allSettled(running.values());
    const kept = new Set([...(await inTime(AsyncStorage.getAllKeys())), ...unsaved.keys()]);
    return [...kept].filter(key => !isBrowserEntry(key)) as StoredName[];
  },
};
