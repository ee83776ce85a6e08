/** Names of what the browser twins keep beside the app's own key-value entries. */
const PREFIX = 'phone:';

export const isBrowserEntry = (key: string) => key.startsWith(PREFIX);

/** What a full storage did not take: it lasts as long as the page. */
const unsaved = new Map<string, string>();

/** Texts that a phone itself would keep: device id, push token, keys. */
export const browserEntries = {
  get: (name: string) => unsaved.get(name) ?? localStorage.getItem(PREFIX + name),
  set(name: string, text: string) {
    unsaved.delete(name);
    try {
      localStorage.setItem(PREFIX + name, text);
    } catch {
      unsaved.set(name, text);
    }
  },
  remove(name: string) {
    unsaved.delete(name);
    localStorage.removeItem(PREFIX + name);
  },
  /** The kept text, or one made now and kept from then on. */
  getOrMake(name: string, make: () => string): string {
    const known = browserEntries.get(name);
    if (known) return known;
    const made = make();
    browserEntries.set(name, made);
    return made;
  },
};
