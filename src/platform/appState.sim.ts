const listeners = new Set<() => void>();

export const onForeground = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const comeToForeground = () => {
  for (const listener of [...listeners]) listener();
};
