/*
 * Serves pictures, documents and banners at three fixed addresses. answerFile picks the source by
 * path, and pictureOf and documentOf decipher the query before they look for a file and compare
 * its owner. Whatever is missing, unreadable or not the caller's comes back as undefined and ends
 * in the same 404.
 */
import type { ServerResponse } from 'node:http';
import { decodeLegacy, open } from '../src/core/cipher';
import { settings } from '../src/core/settings';
import { drawBanner, drawIcon } from './drawings';
import { fileOf } from './pictures';
import { accountOfSession } from './sessions';
import type { World } from './world';

const PICTURES = '/borrower/json/other/imageloadv3';
const DOCUMENTS = '/kelvora/cms/UploadFileAction_showContentPDF.action';
const BANNERS = '/banners/';

const read = (query: URLSearchParams, name: string): string | undefined => {
  try {
    // A parameter that is absent or doesn't open under the long key must not end the request, so a
    // failure here counts as no value.
    return open(query.get(name) ?? '', settings.longKey);
  } catch {
    return undefined;
  }
};

/** Product icons are for everyone; a person's pictures need that person's session. */
function pictureOf(world: World, query: URLSearchParams) {
  const id = read(query, 'ae');
  // An id that is no number becomes NaN, which equals no icon's id, and the search goes on among
  // the stored files.
  const icon = drawIcon(Number(id));
  if (icon) return { type: 'image/png', bytes: icon };
  const account = accountOfSession(world, query.get('session_id'));
  const file = fileOf(world, id);
  return account && file?.owner === account.telephone && read(query, 'hf') === account.telephone ? file : undefined;
}

/** Documents open outside the app's session, so their link proves the password. */
function documentOf(world: World, query: URLSearchParams) {
  const account = world.accountOf(read(query, 'hf'));
  const file = fileOf(world, read(query, 'ae'));
  // The password is wrapped twice: `read` takes off the outer cipher with the long key, then
  // decodeLegacy the inner one with the link key.
  const password = decodeLegacy(read(query, 'gs') ?? '', settings.fileLinkKey);
  return account && file?.owner === account.telephone && password === account.password ? file : undefined;
}

/** Answers the addresses of pictures and documents; false for any other. */
export function answerFile(world: World, path: string, query: URLSearchParams, response: ServerResponse): boolean {
  let file: { type: string; bytes: Buffer } | undefined;
  if (path === PICTURES) file = pictureOf(world, query);
  else if (path === DOCUMENTS) file = documentOf(world, query);
  else if (path.startsWith(BANNERS)) {
    // parseInt stops at the first character that is no digit, so "301.png" gives 301. A name
    // without a leading number gives NaN and finds no banner.
    const bytes = drawBanner(Number.parseInt(path.slice(BANNERS.length), 10));
    file = bytes && { type: 'image/png', bytes };
  } else return false;
  // A person's papers stay in no cache.
  if (file && 'owner' in file) response.setHeader('Cache-Control', 'no-store');
  if (file) response.writeHead(200, { 'Content-Type': file.type, 'Content-Length': file.bytes.length }).end(file.bytes);
  else response.writeHead(404).end();
  // True after a 404 as well, since the address was one of these and has been answered.
  return true;
}
