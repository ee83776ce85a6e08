/** How long each kind of request may take, in milliseconds. */
export const timeLimits = {
  /** What is sent once more when it fails. */
  load: 30_000,
  /** What is sent only once: giving up early would leave its outcome open. */
  submit: 120_000,
  /** A photo or document on a slow line. */
  upload: 300_000,
  /** A log line, for which nobody waits. */
  log: 10_000,
};
