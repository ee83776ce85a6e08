import { CONNECT_TIME } from '../connection/connectTime';

/** The browser's download: fails on an error status, and when the server doesn't begin to answer in time. */
export async function fetchFile(url: string): Promise<Response> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), CONNECT_TIME);
  try {
    const response = await fetch(url, { signal: stop.signal });
    if (!response.ok) throw new Error(`download: status ${response.status}`);
    return response;
  } finally {
    clearTimeout(timer);
  }
}
