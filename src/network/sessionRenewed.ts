import type { Answer } from './answer';
import { TooLate } from './exchange';

let renewal: Promise<Answer> | undefined;

/** The server is asked for a new session. */
export function waitFor(answer: Promise<Answer>): void {
  renewal = answer;
  void answer.then(() => {
    if (renewal === answer) renewal = undefined;
  });
}

/** Until its answer is here the server hears nobody else: who asks meanwhile waits, as long as he would for his own. */
export async function sessionRenewed(timeLimit: number): Promise<void> {
  if (!renewal) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TooLate()), timeLimit);
  });
  await Promise.race([renewal, limit]).finally(() => clearTimeout(timer));
}
