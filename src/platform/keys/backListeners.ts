/** Who hears the back key: the newest first, until one answers true. */
export function backListeners() {
  let listeners: { listener: () => boolean }[] = [];
  return {
    listen(listener: () => boolean) {
      const entry = { listener };
      listeners = [...listeners, entry];
      return () => {
        listeners = listeners.filter(other => other !== entry);
      };
    },
    /** Answers whether anyone consumed the key. */
    press: () => listeners.toReversed().some(({ listener }) => listener()),
  };
}
