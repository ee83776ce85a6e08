import { configure, observable, runInAction } from 'mobx';
import { onForget } from './personalData';

// Fields are assigned by screens, clients and timers alike.
configure({ enforceActions: 'never' });

const initials = new WeakMap<object, () => object>();

/** A store whose fields are assigned in place, from anywhere; what reads a field in an observer is drawn again. */
export function createStore<T extends object>(initial: () => T): T {
  const store = observable(initial());
  initials.set(store, initial);
  return store;
}

/** The same, and put back to its first values by a full sign-out, apart from the fields in `keep`. */
export function createPersonalStore<T extends object>(initial: () => T, { keep = [] }: { keep?: (keyof T)[] } = {}): T {
  const store = createStore(initial);
  onForget(() => resetStore(store, keep));
  return store;
}

/** Puts a store back to its first values and drops fields that were added later. */
export function resetStore<T extends object>(store: T, keep: (keyof T)[] = []) {
  const first = initials.get(store)?.() as T | undefined;
  if (!first) throw new Error('resetStore needs a store made by createStore');
  runInAction(() => {
    for (const field of new Set([...Object.keys(store), ...Object.keys(first)]) as Set<keyof T & string>) {
      if (keep.includes(field)) continue;
      if (field in first) store[field] = first[field];
      else delete store[field];
    }
  });
}
