import { rememberVisit } from './visit';

/** Whoever asks while the work is under way waits for the same end; another person's is begun anew. */
export function joinUnderway<Args extends unknown[], Result>(work: (...args: Args) => Promise<Result>) {
  let underway: { end: Promise<Result>; isOurs: () => boolean } | undefined;
  return (...args: Args): Promise<Result> => {
    if (underway?.isOurs()) return underway.end;
    const begun = { isOurs: rememberVisit(), end: work(...args) };
    underway = begun;
    const forget = () => {
      if (underway === begun) underway = undefined;
    };
    begun.end.then(forget, forget);
    return begun.end;
  };
}
