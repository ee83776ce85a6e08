/*
 * Carries out the app's requests with the global `fetch`, in the two shapes its libraries ask for:
 * request and response objects for Expo, numbered uploads answered by events for React Native.
 * Both go through `call`, which fails while the phone is offline. Answers and bodies are awaited
 * through `app.hear`.
 */
import type { App } from './app';

type Headers = [name: string, value: string][];

function call({ phone }: App, url: string, request: RequestInit) {
  // Told before the connection is looked at, so a request made offline is in the news, too.
  phone.news.emit('request', { url: () => url });
  return phone.isOffline ? Promise.reject(new Error('no connection')) : fetch(url, request);
}

/** What Expo's `fetch` asks for. */
export function fetchModule(app: App) {
  class NativeResponse extends globalThis.expo.SharedObject {
    /**
     * Stands until `start` has an answer, and stays if it fails: status 0, no headers, an empty
     * address.
     */
    answer = Response.error();
    get status() {
      return this.answer.status;
    }
    get statusText() {
      return this.answer.statusText;
    }
    get url() {
      return this.answer.url;
    }
    get redirected() {
      return this.answer.redirected;
    }
    get _rawHeaders(): Headers {
      return [...this.answer.headers];
    }
    text() {
      return app.hear(this.answer.text());
    }
    arrayBuffer() {
      return app.hear(this.answer.arrayBuffer());
    }
  }
  class NativeRequest extends globalThis.expo.SharedObject {
    private readonly stop = new AbortController();
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(
      url: string,
      { headers = [], method }: { headers?: Headers; method?: string },
      body: Uint8Array<ArrayBuffer> | null,
    ) {
      const { signal } = this.stop;
      // `fetch` resolves at the headers; the body is read later, by `text` or `arrayBuffer`, and
      // only once.
      this.response.answer = await app.hear(call(app, url, { headers, method, body, signal }));
    }
    cancel() {
      this.stop.abort();
    }
  }
  return { NativeRequest, NativeResponse };
}

interface Upload {
  method: string;
  url: string;
  headers: Record<string, string> | Headers;
  data: { string?: string };
  timeout: number;
}

/** What React Native's `XMLHttpRequest` asks for. The two systems are asked in different ways. */
export function networking(app: App) {
  let last = 0;
  async function send(id: number, { method, url, headers, data, timeout }: Upload) {
    // A timeout of 0 sets no limit. Any other also covers the reading of the body.
    const signal = timeout ? AbortSignal.timeout(timeout) : undefined;
    try {
      const answer = await app.hear(call(app, url, { method, headers, body: data.string, signal }));
      app.tell('didSendNetworkData', [id, 1, 1]);
      app.tell('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), answer.url]);
      app.tell('didReceiveNetworkData', [id, await app.hear(answer.text())]);
      app.tell('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      // A failure at any step above ends here. Nothing but the timeout aborts this signal, so the
      // last value tells a timeout from other errors.
      app.tell('didCompleteNetworkResponse', [id, String(error), signal?.aborted ?? false]);
    }
  }
  const ios = (upload: Upload, answer: (id: number) => void) => {
    last++;
    // iOS gets its number from here, 1 for the first upload, before any event can carry it;
    // Android brings its own.
    answer(last);
    void send(last, upload);
  };
  const android = (
    method: string,
    url: string,
    id: number,
    headers: Headers,
    data: Upload['data'],
    _type: string,
    _parts: boolean,
    timeout: number,
  ) => void send(id, { method, url, headers, data, timeout });
  return {
    sendRequest: app.phone.os === 'ios' ? ios : android,
    abortRequest() {},
    addListener() {},
    removeListeners() {},
  };
}
