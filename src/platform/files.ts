/*
 * Keeps named files in the app's documents folder. What is written or downloaded goes first to a
 * neighbour whose name ends in `.part` and is then moved to the real name, so a write or transfer
 * that fails doesn't touch the old file. Opening hands the file to another app: through the share
 * sheet on iPhones, through a view intent elsewhere.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import type { Files } from './abilities';
import { appPlatform } from './appPlatform';
import { CONNECT_TIME } from './connectTime';

const GRANT_READ = 1;
const PART = '.part';
const file = (name: string) => new File(Paths.document, name);

/** Writes beside the old file and swaps them, so that a crash leaves one of the two whole. */
async function replace(name: string, write: (part: File) => void) {
  const part = file(name + PART);
  part.create({ overwrite: true });
  write(part);
  await part.move(file(name), { overwrite: true });
}

export const files: Files = {
  exists: async name => file(name).exists,
  read: async name => file(name).text(),
  readBase64: async name => file(name).base64(),
  write: (name, text) => replace(name, part => part.write(text)),
  writeBase64: (name, base64) => replace(name, part => part.write(base64, { encoding: 'base64' })),
  remove: async name => {
    const old = file(name);
    if (old.exists) old.delete();
  },
  rename: (name, newName) => file(name).move(file(newName), { overwrite: true }),
  list: async () =>
    new Directory(Paths.document)
      .list()
      .filter(entry => entry instanceof File)
      .map(entry => entry.name),
  address: async name => {
    if (!file(name).exists) throw new Error('no such file');
    return file(name).uri;
  },
  take: ({ uri }, name) => new File(uri).move(file(name), { overwrite: true }),

  async download(url, name, onProgress) {
    const stop = new AbortController();
    // The limit covers only the wait for the first progress, which clears it; a long transfer may
    // take more time.
    const timer = setTimeout(() => stop.abort(), CONNECT_TIME);
    try {
      // With `idempotent`, a `.part` left over from an earlier try is overwritten instead of
      // failing the download.
      const part = await File.downloadFileAsync(url, file(name + PART), {
        idempotent: true,
        signal: stop.signal,
        onProgress: ({ bytesWritten, totalBytes }) => {
          clearTimeout(timer);
          // Without a known total there is no share to tell; 512 of 2048 bytes gives 0.25.
          if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
        },
      });
      await part.move(file(name), { overwrite: true });
      return file(name).uri;
    } finally {
      clearTimeout(timer);
    }
  },

  async open(name, mimeType) {
    if (appPlatform() === 'ios') return shareAsync(file(name).uri, { mimeType });
    // Other apps can't read our folder by themselves, so they get a content address together with
    // leave to read it.
    await startActivityAsync('android.intent.action.VIEW', {
      data: file(name).contentUri,
      type: mimeType,
      flags: GRANT_READ,
    });
  },
};
