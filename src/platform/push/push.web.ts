import type { Push } from '../abilities';
import { randomId } from '../device/randomId';
import { browserEntries } from '../storage/browserEntries';
import { timeLimit } from '../timeLimit';
import { pushListeners } from './pushListeners';

// A browser's question can stay unanswered for ever, and start-up waits for it.
const PERMISSION_TIME = 10_000;

const isAllowed = () => typeof Notification !== 'undefined' && Notification.permission === 'granted';
const token = () => browserEntries.getOrMake('push-token', randomId);
const { listen, deliver } = pushListeners();
const topics = new Set<string>();
const shownNow = new Set<Notification>();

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
    shownNow.add(shown);
    shown.onclose = () => shownNow.delete(shown);
    shown.onclick = () => {
      window.focus();
      shown.close();
    };
  },
  async clear() {
    for (const shown of shownNow) shown.close();
    shownNow.clear();
  },

  // A closed page is not woken: messages reach it through `onMessage` alone.
  registerBackgroundTasks: () => {},

  connectDevelopmentServer(url) {
    const address = new URL(url);
    address.searchParams.set('token', token());
    const stream = new EventSource(address);
    stream.onmessage = ({ data }) => {
      const { topic, ...message } = JSON.parse(data);
      if (topic === undefined || topics.has(topic)) void deliver(message);
    };
    return () => stream.close();
  },
};
