import { createStore } from '../createStore';

/** The push token: the device's identity, and the key of second-generation requests. It outlives a sign-out. */
export const notificationStore = createStore(() => ({ FCMtoken: '' }));
