import { TooLate } from './exchange';

let renewal: Promise<unknown> | undefined;

/** The server is asked for a new session, or for what may end the present one. */
export function waitFor(work: Promise<unknown>): void {
  // What ends first lets nobody pass before the rest.
  const end = Promise.allSettled([renewal, work]).then(() => {
    if (renewal === end) renewal = undefined;
  });
  renewal = end;
}

/** Until that is done the server hears nobody else: who asks meanwhile waits, as long as he would for his own answer. */
export async function sessionRenewed(timeLimit: number): Promise<void> {
  if (!renewal) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TooLate()), timeLimit);
  });
  await Promise.race([renewal, limit]).finally(() => clearTimeout(timer));
}
