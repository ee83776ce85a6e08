import type { UploadJson } from '../abilities';
import { UploadError } from './UploadError';

export { UploadError };

const UPLOAD_TIME = 120_000;

/** Posts JSON and tells its progress, which fetch cannot. Any status resolves; rejects with an `UploadError`. */
export const uploadJson: UploadJson = (url, body, { headers = {}, onProgress, timeout = UPLOAD_TIME } = {}) =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    request.timeout = timeout;
    // Phones keep cookies unless told not to.
    request.withCredentials = false;
    for (const [name, value] of Object.entries({ 'Content-Type': 'application/json', ...headers })) {
      request.setRequestHeader(name, value);
    }
    if (onProgress) {
      request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
        if (lengthComputable && total > 0) onProgress(loaded / total);
      };
    }
    request.onload = () => resolve({ status: request.status, text: request.responseText });
    request.onerror = () => reject(new UploadError('failed'));
    request.onabort = () => reject(new UploadError('failed'));
    request.ontimeout = () => reject(new UploadError('timeout'));
    request.send(JSON.stringify(body));
  });
