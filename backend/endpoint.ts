/*
 * Takes one request to an endpoint from its raw body to the answer. answerEndpoint opens the
 * envelope, checks the request token, logs the request, takes the faults that are due, runs the
 * handler and closes the answer under the key that openEnvelope chose. The log is written before
 * faults and refusals, so it also shows requests that fail. `spoil` sends the answer itself when a
 * fault is to replace the usual one.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { Endpoints } from '../src/network/endpoints';
import { asRecord, asText } from '../src/network/readAnswer';
import type { Call } from './area';
import { handlers } from './areas';
import { closeEnvelope, openEnvelope } from './envelope';
import { type Fault, takeFaults } from './faults';
import { cipherKeyOf, wantedKey } from './keys';
import { loosen } from './loosely';
import { plainReply, type Reply, refusal, reply } from './reply';
import { logRequest } from './requestLog';
import { checkRequestToken } from './requestToken';
import type { Server } from './server';

const API = '/borrower/json/';
/** The device registration and the face check. */
const WITHOUT_ENVELOPE = /^(mobilecloudmessage|mface)\//;

/** The endpoint path behind an address; nothing when no endpoint is called so. */
export function endpointOf(path: string): string | undefined {
  // Below the API prefix any path counts as an endpoint, even one without a handler, which then
  // gets a refusal. Elsewhere only a path with a handler does; the others give undefined.
  const endpoint = path.startsWith(API) ? path.slice(API.length) : path.slice(1);
  return path.startsWith(API) || handlers.has(endpoint) ? endpoint : undefined;
}

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

const header = (request: IncomingMessage, name: string) => asText(request.headers[name]) || undefined;

/** Whether `data` came under the key of another endpoint. A real back end couldn't read them. */
function hasWrongKey(path: string, key: string): boolean {
  const wanted = wantedKey(path);
  const isWrong = wanted !== undefined && wanted !== cipherKeyOf(key);
  if (isWrong) console.warn(`${path} reads data under the ${wanted === 'push' ? 'push token' : 'long key'} only.`);
  return isWrong;
}

function handle(path: string, call: Call, identity: ReturnType<typeof checkRequestToken>, unread: boolean): Reply {
  if (identity === 'refused') return refusal('Permintaan ditolak: tanda pengenal transaksi tidak berlaku.');
  // The session is opened with a plain hash; everything else in `data` must open with one of the keys.
  if (unread && path !== Endpoints.SESSION) return refusal('Data tidak dapat dibaca. Silakan masuk kembali.');
  return handlers.get(path)?.({ ...call, identity }) ?? refusal('Layanan ini belum tersedia di server lokal.');
}

const invented = (fields: Record<string, unknown>): Reply =>
  Object.keys(asRecord(fields.data)).length ? reply(fields) : plainReply(fields);

/** Sends what a fault makes of an answer; false when it leaves the answer alone. */
function spoil({ kind, value }: Fault, path: string, key: string, response: ServerResponse): boolean {
  const json = (body: string) => response.writeHead(200, { 'Content-Type': 'application/json' }).end(body);
  // Both look alike to the caller. They differ in whether the handler has run, which
  // answerEndpoint decides beforehand.
  if (kind === 'drop' || kind === 'lost') response.destroy();
  else if (kind === 'status') {
    // flat() lets both forms through: 503 becomes [503], and [503, {…}] stays a pair. With a bare
    // status `content` is undefined and no body is sent.
    const [status, content] = [value].flat();
    response.writeHead(Number(status)).end(JSON.stringify(content));
  } else if (kind === 'body') json(asText(value ?? '<html><body>Bad gateway</body></html>'));
  else if (kind === 'noCallback') json('{}');
  else if (kind === 'answer' && WITHOUT_ENVELOPE.test(path)) json(JSON.stringify(value));
  else if (kind === 'answer') json(closeEnvelope(invented(asRecord(value)), key));
  else return false;
  return true;
}

export async function answerEndpoint(
  server: Server,
  path: string,
  address: string,
  request: IncomingMessage,
  body: string,
  response: ServerResponse,
) {
  const { world } = server;
  const session = header(request, 'session_id');
  const content = asRecord(parse(body));
  const opened = openEnvelope(world, path, content, { session, auth: header(request, 'auth') });
  const identity = checkRequestToken(path, header(request, 'd-key-token'));
  logRequest(world, {
    path,
    request: opened.data ? { ...opened.request, data: opened.data } : opened.request,
    identity: identity === 'refused' ? undefined : identity,
    session,
  });
  if (!handlers.has(path)) console.warn(`No area answers ${path}.`);

  // Data that opened are unread if they came under the wrong key. If nothing opened, the request
  // is unread only when it did carry `data`; one without any is fine.
  const unread = opened.data ? hasWrongKey(path, opened.key) : Boolean(opened.request.data);
  const { delay, fault } = takeFaults(world, path);
  const call = { ...opened, body: content, data: opened.data ?? {}, address, world };
  // Except for "lost", a fault keeps the handler from running, so the world stays unchanged. A
  // delay arrives separately and doesn't prevent the work.
  const result = fault && fault.kind !== 'lost' ? undefined : handle(path, call, identity, unread);
  if (delay) await new Promise(waited => setTimeout(waited, delay));
  if (fault && spoil(fault, path, opened.key, response)) return;
  // Something on the way to a server may set a cookie; the app keeps none.
  const headers = { 'Content-Type': 'application/json', 'Set-Cookie': 'way=1; Path=/' };
  // `result` is missing only with a fault other than "lost", and `spoil` has answered each of
  // those that takeFaults hands out. The check narrows the type for the lines below.
  if (!result) return;
  const answer = world.settings.loose ? loosen(path, result) : result;
  response.writeHead(200, headers).end(closeEnvelope(answer, opened.key));
}
