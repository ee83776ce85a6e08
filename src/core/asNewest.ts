const newest = new WeakMap<object, symbol>();

/**
 * Call it when a question goes out. What it gives tells, once the answer is there, whether that still counts: not when the
 * same was asked anew since. `what` stands for it: the store that is filled, or the function that asks.
 */
export function asNewest(what: object): () => boolean {
  const mine = Symbol();
  newest.set(what, mine);
  return () => newest.get(what) === mine;
}
