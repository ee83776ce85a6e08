/*
 * Posts JSON with `fetch`; any HTTP status resolves, while whatever is thrown on the way becomes
 * an `UploadError`.
 */
import type { UploadJson } from '../abilities';
import { UploadError } from './UploadError';

export { UploadError };

const UPLOAD_TIME = 120_000;

/** Really sends: tests answer by a local server, or by a stand-in for fetch. */
export const uploadJson: UploadJson = async (url, body, { headers, onProgress, timeout = UPLOAD_TIME } = {}) => {
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify(body),
      signal: AbortSignal.timeout(timeout),
    });
    // Progress is told once, as complete, when the answer begins to arrive.
    onProgress?.(1);
    return { status: response.status, text: await response.text() };
  } catch (error) {
    // The signal's own timeout carries the name "TimeoutError", also when it strikes while the
    // text is being read.
    throw new UploadError(error instanceof Error && error.name === 'TimeoutError' ? 'timeout' : 'failed');
  }
};
