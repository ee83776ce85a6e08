/*
 * Plays the push service in memory. The app talks to `push`, a test to `pushService`, and both
 * work on the same state: what a test sets there decides the answers of `push`, and what the app
 * shows or subscribes to can be read back. Messages that a test delivers reach the listeners
 * registered through `onMessage`.
 */
import type { LocalNotification, Push, PushMessage } from '../abilities';
import { pushListeners } from './pushListeners';

const { listen, deliver } = pushListeners();
const topics = new Set<string>();
/**
 * As a set, it calls a listener that was added twice only once, and one removal ends it.
 */
const tokenListeners = new Set<(token: string) => void>();

/** What a test may read, set and send. */
export const pushService = {
  topics,
  deliver,
  allowed: true,
  token: 'push-token-of-the-tests',
  shown: [] as LocalNotification[],
  background: undefined as ((message: PushMessage) => Promise<void>) | undefined,
  changeToken(token: string) {
    // Stored before the listeners run, so one that calls `token()` at once gets the new token.
    pushService.token = token;
    for (const listener of tokenListeners) listener(token);
  },
};

export const push: Push = {
  hasPermission: async () => pushService.allowed,
  askPermission: async () => pushService.allowed,
  async token() {
    // Setting the token to an empty text makes the request fail, which lets a test play that case.
    if (!pushService.token) throw new Error('no token');
    return pushService.token;
  },
  onToken(listener) {
    tokenListeners.add(listener);
    return () => void tokenListeners.delete(listener);
  },
  onMessage: listen,
  subscribe: async topic => void topics.add(topic),
  unsubscribe: async topic => void topics.delete(topic),
  async show(notification) {
    if (!pushService.allowed) throw new Error('notifications are not allowed');
    pushService.shown.push(notification);
  },
  async clear() {
    // Puts a new array in place: a reference taken earlier keeps the old entries, so read
    // `pushService.shown` afresh.
    pushService.shown = [];
  },
  registerBackgroundTasks(onMessage) {
    // Kept for a test to call as the closed app would. The second argument, for opened
    // notifications, is not recorded.
    pushService.background = onMessage;
  },
  connectDevelopmentServer: () => () => {},
};
