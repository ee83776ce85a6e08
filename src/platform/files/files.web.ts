/*
 * Keeps documents in the browser's Cache storage, each as a response under a path made from its
 * name. `find` fails for a missing name, and `put` replaces what is there. Whoever needs an
 * address gets an object URL from `link`, which remembers it in `links`, so that the next one for
 * the same name, or the removal of the file, revokes it.
 */
import type { Files } from '../abilities';
import { blobToBase64 } from './blobToBase64';
import { fetchFile } from './fetchFile';
import { PHOTO_ROOM } from './photoRoom';

// The browser's documents folder is a cache of its own, which takes far more than local storage.
const folder = () => caches.open('documents');
const ROOT = '/documents/';
/**
 * Encoding keeps a slash or question mark within the name: `a/b.pdf` is stored at
 * `/documents/a%2Fb.pdf`, and `list` cuts off the root and decodes the rest.
 */
const place = (name: string) => ROOT + encodeURIComponent(name);

async function find(name: string): Promise<Response> {
  const file = await (await folder()).match(place(name));
  if (!file) throw new Error('no such file');
  return file;
}

const put = async (name: string, body: BodyInit, type = 'text/plain') =>
  (await folder()).put(place(name), new Response(body, { headers: { 'content-type': type } }));

// One link for each name: a link keeps its file in memory until it is revoked.
const links = new Map<string, string>();
async function link(name: string, type?: string): Promise<string> {
  const file = await (await find(name)).blob();
  const old = links.get(name);
  // Whoever still holds the earlier address of this name can't load it from now on, so ask anew
  // rather than keep one.
  if (old) URL.revokeObjectURL(old);
  const made = URL.createObjectURL(type ? new Blob([file], { type }) : file);
  links.set(name, made);
  return made;
}

/** Passes the bytes on and tells how much has come. */
function counted(response: Response, onProgress: (share: number) => void) {
  // A missing header gives 0: then the bytes pass without any progress being told.
  const total = Number(response.headers.get('content-length'));
  let received = 0;
  return response.body?.pipeThrough(
    new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
      transform(part, out) {
        received += part.length;
        // The header counts compressed bytes, the stream unpacked ones: 1200 received of 1000
        // would be 1.2 without the cap.
        if (total > 0) onProgress(Math.min(1, received / total));
        out.enqueue(part);
      },
    }),
  );
}

export const files: Files = {
  exists: async name => (await (await folder()).match(place(name))) !== undefined,
  read: async name => (await find(name)).text(),
  readBase64: async name => blobToBase64(await (await find(name)).blob()),
  write: (name, text) => put(name, text),
  writeBase64: (name, base64) =>
    put(
      name,
      Uint8Array.from(atob(base64), letter => letter.charCodeAt(0)),
      'application/octet-stream',
    ),
  async remove(name) {
    await (await folder()).delete(place(name));
    const old = links.get(name);
    if (old) URL.revokeObjectURL(old);
    links.delete(name);
  },
  async rename(name, newName) {
    // The copy comes first, with its content type: if it fails, the file still stands under its
    // old name.
    await (await folder()).put(place(newName), await find(name));
    await files.remove(name);
  },
  list: async () =>
    (await (await folder()).keys()).map(({ url }) => decodeURIComponent(new URL(url).pathname.slice(ROOT.length))),
  async hasRoom() {
    // A browser that gives neither figure passes, as PHOTO_ROOM less 0 is just enough.
    const { quota = PHOTO_ROOM, usage = 0 } = await navigator.storage.estimate();
    return quota - usage >= PHOTO_ROOM;
  },
  address: name => link(name),
  async take({ uri }, name) {
    const picture = await (await fetch(uri)).blob();
    await put(name, picture, picture.type);
    // Revoked only once the picture is stored; after a failure its address can still be used for
    // another try.
    URL.revokeObjectURL(uri);
  },
  async download(url, name, onProgress) {
    const response = await fetchFile(url);
    const body = onProgress ? counted(response, onProgress) : response.body;
    // Read whole first: a transfer that breaks must not replace the old file.
    const file = await new Response(body).blob();
    await put(name, file, response.headers.get('content-type') ?? 'application/octet-stream');
    return link(name);
  },
  async open(name, mimeType) {
    if (!window.open(await link(name, mimeType))) throw new Error('the browser blocked the new tab');
  },
};
