/**
 * Keeps a foreground flag and a set of listeners; `comeToForeground` sets the flag first, so a
 * listener that asks `isInForeground` already reads true.
 */
const listeners = new Set<() => void>();

export const onForeground = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

let inForeground = true;
export const isInForeground = (): boolean => inForeground;

export const goToBackground = () => {
  inForeground = false;
};

export const comeToForeground = () => {
  inForeground = true;
  for (const listener of [...listeners]) listener();
};
