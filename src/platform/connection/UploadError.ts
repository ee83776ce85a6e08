/** No answer came: the server may have received the upload all the same. */
export class UploadError extends Error {
  constructor(readonly reason: 'failed' | 'timeout') {
    super(`upload: ${reason}`);
    this.name = 'UploadError';
  }
}
