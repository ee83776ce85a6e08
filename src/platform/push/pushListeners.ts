/*
 * Holds a set of listeners that each delivered message goes to at once. `deliver` resolves when
 * all of them are done and rejects as soon as one does.
 */
import type { PushMessage } from '../abilities';
import { asTexts } from './asTexts';

type Listener = (message: PushMessage) => void | Promise<void>;

/** The app's side of the push service, for places that have none. */
export function pushListeners() {
  const listeners = new Set<Listener>();
  return {
    listen(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    async deliver({ messageId = '', data }: { messageId?: string; data: Record<string, unknown> }) {
      const message = { id: messageId, data: asTexts(data) };
      // One that throws before returning a promise keeps later ones from being called.
      await Promise.all([...listeners].map(listener => listener(message)));
    },
  };
}
