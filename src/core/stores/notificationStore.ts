import { createStore } from '../createStore';

/** The push token: the device's identity, and the key of some requests (see `network/clients`). Sign-outs keep it. */
export const notificationStore = createStore(() => ({ FCMtoken: '' }));
