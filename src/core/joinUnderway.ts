import { rememberVisit } from './visit';

/**
 * Runs the work once for all who ask while it is under way. Work that was begun for another borrower isn't shared. What
 * loads something takes `sentCount`, as nobody may be given what was asked before he sent something.
 */
export function joinUnderway<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
  countNow: () => number = () => 0,
) {
  let underway: { end: Promise<Result>; isOurs: () => boolean; count: number } | undefined;
  return (...args: Args): Promise<Result> => {
    const count = countNow();
    if (underway?.isOurs() && underway.count === count) return underway.end;
    const begun = { isOurs: rememberVisit(), count, end: work(...args) };
    underway = begun;
    const forget = () => {
      if (underway === begun) underway = undefined;
    };
    begun.end.then(forget, forget);
    return begun.end;
  };
}
