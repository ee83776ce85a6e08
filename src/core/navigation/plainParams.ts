type Params = Record<string, unknown>;

const functions = new WeakMap<object, unknown>();

const change = (params: Params, each: (value: unknown) => unknown): Params =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, each(value)]));

/**
 * The navigation state is plain data. A function for the next screen waits here instead, for as long as the state holds
 * the mark that stands in its place.
 */
export const toPlainParams = (params?: Params): Params | undefined =>
  params &&
  change(params, value => {
    if (typeof value !== 'function') return value;
    const mark = {};
    functions.set(mark, value);
    return mark;
  });

/** The params as they were given. */
export const fromPlainParams = (params?: object): Params | undefined =>
  params && change(params as Params, value => functions.get(value as object) ?? value);
