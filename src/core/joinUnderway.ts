import { rememberVisit } from './visit';

/** Runs the work once for all who ask while it is under way. Work that was begun for another borrower isn't shared. */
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
