import type { Push } from './abilities';
import { browserEntries } from './browserEntries';
import { type PushDelivery, pushListeners } from './pushListeners';
import { timeLimit } from './timeLimit';

// A browser's question can stay unanswered for ever, and start-up waits for it.
const PERMISSION_TIME = 10_000;

const isAllowed = () => typeof Notification !== 'undefined' && Notification.permission === 'granted';
const newToken = () => `${crypto.randomUUID()}${crypto.randomUUID()}`.replaceAll('-', '');
const token = () => browserEntries.getOrMake('push-token', newToken);
const { topics, listen, deliver } = pushListeners(token);

export const push: Push = {
  hasPermission: async () => isAllowed(),
  async askPermission() {
    if (typeof Notification === 'undefined') return false;
    await timeLimit(Notification.requestPermission(), PERMISSION_TIME, 'permission').catch(() => {});
    return isAllowed();
  },
  token: async () => token(),
  // The token never changes here.
  onToken: () => () => {},
  onMessage: listen,
  subscribe: async topic => void topics.add(topic),
  unsubscribe: async topic => void topics.delete(topic),

  async show({ id, title, body, icon, picture, bigText, data }) {
    if (!isAllowed()) throw new Error('notifications are not allowed');
    // Not every browser draws `image`, and the types don't know it.
    const options = { body: bigText || body, icon, image: picture, tag: id, data };
    const shown = new Notification(title, options);
    shown.onclick = () => {
      window.focus();
      shown.close();
    };
  },

  // A closed page is not woken: messages reach it through `onMessage` alone.
  registerBackgroundTasks: () => {},

  connectDevelopmentServer(url) {
    const stream = new EventSource(url);
    stream.onmessage = event => void deliver(JSON.parse(event.data) as PushDelivery);
    return () => stream.close();
  },
};
