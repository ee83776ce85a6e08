import type { PushMessage } from './abilities';
import { asTexts } from './asTexts';

export interface PushDelivery {
  id?: string;
  /** Goes to those who subscribed the topic, else to the device with the token, else to everyone. */
  topic?: string;
  token?: string;
  data: Record<string, unknown>;
}

type Listener = (message: PushMessage) => void | Promise<void>;

/** The push service in small, for places that have none: keeps topics, and hands messages to the app. */
export function pushListeners(ownToken: () => string) {
  const topics = new Set<string>();
  const listeners = new Set<Listener>();
  let count = 0;
  return {
    topics,
    listen(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    async deliver({ id, topic, token, data }: PushDelivery) {
      if (topic !== undefined && !topics.has(topic)) return;
      if (token !== undefined && token !== ownToken()) return;
      count += 1;
      const message: PushMessage = { id: id ?? `message-${count}`, data: asTexts(data) };
      await Promise.all([...listeners].map(listener => listener(message)));
    },
  };
}
