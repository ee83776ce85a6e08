import { request } from 'node:http';
import { settings } from '../src/core/settings';
import type { Scenario } from './accounts';
import { Phone } from './phone';
import { startBackend } from './server';

/** Tests run in a toolkit whose fetch needs a phone; this one is enough for JSON. */
const fetchByNode = (url: string, { method = 'GET', headers, body, signal }: RequestInit = {}) =>
  new Promise<Pick<Response, 'status' | 'text'> & { headers: Pick<Headers, 'get'> }>((resolve, reject) => {
    const call = request(url, { method, headers: headers as Record<string, string> }, response => {
      const parts: Buffer[] = [];
      response.on('data', part => parts.push(part));
      response.on('error', reject);
      response.on('end', () =>
        resolve({
          status: response.statusCode ?? 0,
          headers: { get: name => String(response.headers[name]) },
          text: async () => Buffer.concat(parts).toString(),
        }),
      );
    });
    call.on('error', reject);
    signal?.addEventListener('abort', () => call.destroy(new Error('aborted')));
    call.end(body as string | undefined);
  });

/** A back end of the test's own, to which every request of the app goes until `close`. */
export async function startTestBackend() {
  const { port, close } = await startBackend({ port: 0 });
  const origin = `http://127.0.0.1:${port}`;
  const usualFetch = global.fetch;
  global.fetch = ((url: string, init?: RequestInit) =>
    fetchByNode(url.replace(settings.origin, origin), init)) as unknown as typeof fetch;

  return {
    /** Asks `/_control/…`; with a body it posts. */
    async control(path: string, body?: object) {
      const post = body && { method: 'POST', body: JSON.stringify(body) };
      return JSON.parse(await (await fetchByNode(`${origin}/_control/${path}`, post)).text());
    },
    async close() {
      global.fetch = usualFetch;
      await close();
    },
  };
}

/** A back end that runs for as long as the tests of a file. */
export function testBackend() {
  let backend: Awaited<ReturnType<typeof startTestBackend>>;
  beforeAll(async () => {
    backend = await startTestBackend();
  });
  afterAll(() => backend.close());
  const control = (path: string, body?: object) => backend.control(path, body);
  return {
    control,
    /** A phone on which the demo account of that state is signed in. */
    async phoneOf(state: Scenario) {
      const accounts: { telephone: string; password: string; about: string }[] = await control('accounts');
      const account = accounts.find(({ about }) => about.startsWith(`${state}:`));
      const phone = new Phone(settings.origin);
      await phone.signIn(account?.telephone ?? '', account?.password ?? '');
      return phone;
    },
  };
}
