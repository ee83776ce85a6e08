/** Whoever asks while the work is under way waits for the same end instead of starting it once more. */
export function joinUnderway<Args extends unknown[], Result>(work: (...args: Args) => Promise<Result>) {
  let underway: Promise<Result> | undefined;
  return (...args: Args): Promise<Result> => {
    underway ??= work(...args).finally(() => {
      underway = undefined;
    });
    return underway;
  };
}
