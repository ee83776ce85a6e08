import { createStore } from '../createStore';

/** Sign-outs keep both. */
export const notificationStore = createStore(() => ({
  /** The push token in use: the device's identity, and the key of some requests (see `network/clients`). */
  FCMtoken: '',
  /** What the push service gave last. It comes into use once the server knows this phone by it. */
  newestToken: '',
}));
