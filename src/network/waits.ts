/** Every wait of the clients, in milliseconds. Tests shorten them. */
export const waits = {
  /** Before a failed request is sent once more. */
  retry: 3_000,
  /** For the answer of a request that may be sent again. */
  load: 30_000,
  /** For the answer of one that is sent once: giving up early would leave its outcome open. */
  submit: 120_000,
  /** For the one-device check before a submit, its own waits included. */
  singleLogin: 60_000,
};

export const pause = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));
