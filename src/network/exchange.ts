import { uploadJson } from '../platform/connection/uploadJson';

/** No answer came in time. */
export class TooLate extends Error {}

/** `date` is the server's time, as it says it. */
type Response = { status: number; text: string; date?: string | null };

type Options = {
  headers: Record<string, string>;
  timeLimit: number;
  onProgress?: (share: number) => void;
};

/** Posts JSON and reads the answer to its end, all within the time limit. */
export async function exchange(
  url: string,
  body: unknown,
  { headers, timeLimit, onProgress }: Options,
): Promise<Response> {
  const abort = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new TooLate());
      abort.abort();
    }, timeLimit);
  });
  const answer = async (): Promise<Response> => {
    // Only the upload client knows how much has been sent. It can't be aborted, so it ends soon after by itself.
    if (onProgress) return uploadJson(url, body, { headers, onProgress, timeout: timeLimit + 1000 });
    const response = await fetch(url, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
      signal: abort.signal,
      // A cookie would outlive the sign-out.
      credentials: 'omit',
    });
    return { status: response.status, text: await response.text(), date: response.headers.get('date') };
  };
  try {
    return await Promise.race([answer(), limit]);
  } finally {
    clearTimeout(timer);
  }
}
