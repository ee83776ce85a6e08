import { createReadStream, existsSync, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** Their names change with their content. Without this a browser would fetch fonts time and again. */
const isLasting = (path: string) => /^\/(_expo|assets)\//.test(path);

const isFile = (file: string) => existsSync(file) && statSync(file).isFile();

/** A built browser app. An address without a file ending belongs to the app itself. */
export function serveApp(folder: string, path: string, response: ServerResponse) {
  const root = resolve(folder);
  const wanted = join(root, path);
  const inside = wanted.startsWith(root + sep) && isFile(wanted);
  const file = inside || extname(path) ? wanted : join(root, 'index.html');
  if (!file.startsWith(root + sep) || !isFile(file)) {
    response.writeHead(404, { 'Content-Type': 'text/plain' }).end(`The built app in ${folder} has no such file.`);
    return;
  }
  const { size, mtimeMs } = statSync(file);
  const tag = `"${size}-${mtimeMs}"`;
  // The browser has it still: the reader of ID cards alone takes 5 MB.
  if (response.req.headers['if-none-match'] === tag) {
    response.writeHead(304).end();
    return;
  }
  response.writeHead(200, {
    'Content-Type': types[extname(file)] ?? 'application/octet-stream',
    'Content-Length': size,
    ETag: tag,
    'Cache-Control': isLasting(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
  });
  createReadStream(file).pipe(response);
}
