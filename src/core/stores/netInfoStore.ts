import { createStore } from '../createStore';

/** Both are false until the first report of the platform. */
export const netInfoStore = createStore(() => ({ isOnline: false, isConnectionGood: false }));
