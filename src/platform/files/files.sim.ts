/*
 * Acts as the file store in memory: `downloads` answers for servers, `disk` holds what was stored,
 * and `openedFiles` lists names in the order of opening. All three are shared by whoever imports
 * them and keep their entries until these are changed. A missing file or address rejects.
 */
import type { Files } from '../abilities';

/** The documents folder: name to text. */
export const disk = new Map<string, string>();
/** What servers send: address to text. */
export const downloads = new Map<string, string>();
export const openedFiles: string[] = [];

const find = (name: string) => {
  const text = disk.get(name);
  if (text === undefined) throw new Error('no such file');
  return text;
};
const address = (name: string) => `file:///documents/${name}`;

export const files: Files = {
  exists: async name => disk.has(name),
  read: async name => find(name),
  // In latin1 one character is one byte, so what `writeBase64` stored comes back unchanged;
  // characters above U+00FF would not survive.
  readBase64: async name => Buffer.from(find(name), 'latin1').toString('base64'),
  write: async (name, text) => void disk.set(name, text),
  writeBase64: async (name, base64) => void disk.set(name, Buffer.from(base64, 'base64').toString('latin1')),
  remove: async name => void disk.delete(name),
  async rename(name, newName) {
    // `find` throws before anything is changed when the old name is missing.
    disk.set(newName, find(name));
    disk.delete(name);
  },
  list: async () => [...disk.keys()],
  hasRoom: async () => true,
  async address(name) {
    // Called for its error alone: a missing file gets no address.
    find(name);
    return address(name);
  },
  // Begins as a JPEG does.
  take: async ({ uri }, name) => void disk.set(name, `\xff\xd8\xff${uri}`),
  async download(url, name, onProgress) {
    const text = downloads.get(url);
    if (text === undefined) throw new Error('download: status 404');
    onProgress?.(1);
    disk.set(name, text);
    return address(name);
  },
  async open(name) {
    find(name);
    openedFiles.push(name);
  },
};
