const TOLERANCE = 5 * 60_000;

/** By how many milliseconds the server's clock is ahead of the phone's; 0 while they agree. */
let ahead = 0;

/** The time for what the server compares with its own clock. Owners set their phones' as they like. */
export const serverTime = () => Date.now() + ahead;

/** Takes the server's time from an answer. Browsers hide it from some pages; then the phone's own counts. */
export function hearTime(date: string | null = null): void {
  const heard = Date.parse(date ?? '') - Date.now();
  if (Math.abs(heard - ahead) > TOLERANCE) ahead = Math.abs(heard) > TOLERANCE ? heard : 0;
}

/** Call it before you send a time. The function that it gives tells whether an answer has shown since that it was wrong. */
export function rememberClock(): () => boolean {
  const known = ahead;
  return () => ahead !== known;
}
