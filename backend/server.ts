import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { serveApp } from './appFolder';
import { answerControl } from './control';
import { answerEndpoint, endpointOf } from './endpoint';
import { takesCut } from './faults';
import { answerFile } from './files';
import { renderPage } from './pages/pages';
import { Pushes } from './pushes';
import { createWorld, type World, type WorldSettings } from './world';

export interface Options {
  /** 0 takes any free port. */
  port: number;
  /** A built browser app to serve from the same origin. */
  appFolder?: string;
  /** The one other origin that may call; without it, any page on this machine. */
  appOrigin?: string;
}

/** What the parts of the server share. `world` is replaced by a reset. */
export interface Server {
  world: World;
  pushes: Pushes;
  reset(settings?: Partial<WorldSettings>): void;
}

const LOCAL_HOST = /^(127\.0\.0\.1|localhost)(:\d+)?$/;
const LOCAL_ORIGIN = /^http:\/\/(127\.0\.0\.1|localhost)(:\d+)?$/;
const LARGEST_BODY = 30_000_000;

async function readBody(request: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > LARGEST_BODY) throw new Error('The request is too large.');
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

async function cutHalfWay(request: IncomingMessage): Promise<void> {
  const { socket } = request;
  const half = Number(request.headers['content-length']) / 2;
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size >= half) break;
  }
  socket.destroy();
}

export function send(response: ServerResponse, status: number, type: string, body: string | Buffer) {
  response.writeHead(status, { 'Content-Type': type }).end(body);
}

/** The app opens under both names of this machine, whichever somebody types. */
const isSamePlace = (one: string, other: string) =>
  one.replace('//127.0.0.1:', '//localhost:') === other.replace('//127.0.0.1:', '//localhost:');

/** A web page from elsewhere may run in the same browser: it must neither call nor read this server. */
function letIn(request: IncomingMessage, response: ServerResponse, path: string, appOrigin?: string): boolean {
  const { host = '', origin } = request.headers;
  // A name that somebody else's name server points here would pass as the same origin.
  if (!LOCAL_HOST.test(host)) return false;
  if (!origin || origin === `http://${host}`) return true;
  // The app shows these pages in a frame without an origin; what protects them is the ticket in their address.
  if (origin === 'null') return path.startsWith('/kelvora/reset/');
  if (appOrigin ? !isSamePlace(origin, appOrigin) : !LOCAL_ORIGIN.test(origin)) return false;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  // The app compares its clock.
  response.setHeader('Access-Control-Expose-Headers', 'Date');
  return true;
}

function allowCall(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '');
  response.setHeader('Access-Control-Allow-Private-Network', 'true');
  response.setHeader('Access-Control-Max-Age', '600');
  response.writeHead(204).end();
}

async function answer(server: Server, request: IncomingMessage, response: ServerResponse, options: Options) {
  const address = `http://${request.headers.host}`;
  const url = new URL(request.url ?? '/', address);
  const path = decodeURIComponent(url.pathname);
  // A browser silently repeats a request when a connection it had used before breaks; a fresh one each time prevents that.
  response.shouldKeepAlive = false;
  // The clock by which everything else here goes, which a test may have set.
  response.setHeader('Date', new Date().toUTCString());
  if (!letIn(request, response, path, options.appOrigin)) {
    return send(response, 403, 'text/plain', 'Only the app on this machine may call the local back end.');
  }
  if (request.method === 'OPTIONS') return allowCall(request, response);
  const endpoint = endpointOf(path);
  if (request.method === 'POST' && endpoint !== undefined && takesCut(server.world, endpoint))
    return cutHalfWay(request);
  const body = request.method === 'POST' ? await readBody(request) : '';
  if (path.startsWith('/_control/'))
    return answerControl(server, path.slice('/_control/'.length), url, request, body, response);

  if (request.method === 'POST' && endpoint !== undefined) {
    return answerEndpoint(server, endpoint, address, request, body, response);
  }
  if (request.method === 'GET' && answerFile(server.world, path, url.searchParams, response)) return;
  const page = renderPage(server.world, path, request.method === 'POST' ? new URLSearchParams(body) : undefined);
  if (page) return send(response, 200, 'text/html; charset=utf-8', page);
  if (request.method === 'GET' && options.appFolder) return serveApp(options.appFolder, path, response);
  send(response, 404, 'application/json', JSON.stringify({ status: '404', message: 'Page Not Found' }));
}

export function startBackend(options: Options): Promise<{ port: number; close(): Promise<void> }> {
  const pushes = new Pushes();
  const push: World['push'] = delivery => pushes.send(delivery);
  const server: Server = {
    world: createWorld(push),
    pushes,
    reset: settings => {
      server.world = createWorld(push, { loose: server.world.settings.loose, ...settings });
    },
  };
  const http = createServer((request, response) => {
    answer(server, request, response, options).catch(error => {
      console.error(error);
      if (response.headersSent) response.destroy();
      else send(response, 500, 'text/plain', 'The local back end failed; its console says why.');
    });
  });
  return new Promise((started, failed) => {
    http.once('error', failed);
    http.listen(options.port, '127.0.0.1', () =>
      started({
        port: (http.address() as AddressInfo).port,
        close: () =>
          new Promise(closed => {
            pushes.close();
            http.close(() => closed());
            http.closeAllConnections();
          }),
      }),
    );
  });
}
