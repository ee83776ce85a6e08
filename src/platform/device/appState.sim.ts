/**
 * Moves the app between front and back by plain calls, with a set of listeners for each kind of
 * move and one foreground flag. Going and coming set the flag before they call anyone. A listener
 * of `onReturn` sits in two sets, so it hears both ways of coming back.
 */
const listeners = new Set<() => void>();

export const onForeground = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const besideListeners = new Set<() => void>();
export const onReturn = (listener: () => void): (() => void) => {
  const stop = onForeground(listener);
  besideListeners.add(listener);
  return () => {
    stop();
    besideListeners.delete(listener);
  };
};
/** He was in a window beside the app's. */
export const comeFromBeside = () => {
  // The flag stays as it is, since the app never left the front. Walking a copy means that a
  // listener added meanwhile waits for the next time.
  for (const listener of [...besideListeners]) listener();
};

const leaveListeners = new Set<() => void>();
export const onBackground = (listener: () => void): (() => void) => {
  leaveListeners.add(listener);
  return () => void leaveListeners.delete(listener);
};

let inForeground = true;
export const isInForeground = (): boolean => inForeground;

export const goToBackground = () => {
  inForeground = false;
  for (const listener of [...leaveListeners]) listener();
};

export const comeToForeground = () => {
  inForeground = true;
  for (const listener of [...listeners]) listener();
};
