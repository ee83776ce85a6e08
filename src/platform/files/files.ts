import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import type { Files } from '../abilities';
import { CONNECT_TIME } from '../connection/connectTime';
import { appPlatform } from '../device/appPlatform';
import { timeLimit } from '../timeLimit';
import { PHOTO_ROOM } from './photoRoom';

const GRANT_READ = 1;
const FILE_TIME = 20_000;
const inTime = <T>(work: Promise<T>) => timeLimit(work, FILE_TIME, 'file');
/** Ends the name of what is still being written, and of what is whole and about to take its place. */
const PART = '.part';
const WHOLE = '.whole';
const placeOf = (name: string) => new File(Paths.document, name);

/** Phones delete the old file before they move the new one there. After a crash in between, the new one still waits. */
function file(name: string) {
  const found = placeOf(name);
  const waiting = placeOf(name + WHOLE);
  if (!found.exists && waiting.exists) waiting.moveSync(found);
  return found;
}

function settle(part: File, name: string) {
  part.moveSync(placeOf(name + WHOLE), { overwrite: true });
  part.moveSync(placeOf(name), { overwrite: true });
}

/** Writes beside the old file and swaps them, so that a crash leaves one of the two whole. */
async function replace(name: string, write: (part: File) => void) {
  const part = placeOf(name + PART);
  part.create({ overwrite: true });
  write(part);
  settle(part, name);
}

export const files: Files = {
  exists: async name => file(name).exists,
  read: async name => inTime(file(name).text()),
  readBase64: async name => inTime(file(name).base64()),
  write: (name, text) => replace(name, part => part.writeSync(text)),
  writeBase64: (name, base64) => replace(name, part => part.writeSync(base64, { encoding: 'base64' })),
  remove: async name => {
    const old = file(name);
    if (old.exists) old.delete();
  },
  rename: async (name, newName) => inTime(file(name).move(file(newName), { overwrite: true })),
  list: async () =>
    new Directory(Paths.document)
      .list()
      .filter(entry => entry instanceof File)
      .map(entry => entry.name),
  hasRoom: async () => Paths.availableDiskSpace >= PHOTO_ROOM,
  address: async name => {
    if (!file(name).exists) throw new Error('no such file');
    return file(name).uri;
  },
  take: async ({ uri }, name) => inTime(new File(uri).move(file(name), { overwrite: true })),

  async download(url, name, onProgress) {
    const stop = new AbortController();
    const timer = setTimeout(() => stop.abort(), CONNECT_TIME);
    try {
      const part = await File.downloadFileAsync(url, placeOf(name + PART), {
        idempotent: true,
        signal: stop.signal,
        onProgress: ({ bytesWritten, totalBytes }) => {
          clearTimeout(timer);
          if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
        },
      });
      settle(part, name);
      return placeOf(name).uri;
    } finally {
      clearTimeout(timer);
    }
  },

  async open(name, mimeType) {
    if (appPlatform() === 'ios') return shareAsync(file(name).uri, { mimeType });
    await startActivityAsync('android.intent.action.VIEW', {
      data: file(name).contentUri,
      type: mimeType,
      flags: GRANT_READ,
    });
  },
};
