import { createPersonalStore } from './createStore';

/** The only truth about "past the PIN". An accepted or newly created PIN unlocks; start, session end and sign-out lock. */
export const lockStore = createPersonalStore(() => ({ unlocked: false }));

export function unlock() {
  lockStore.unlocked = true;
}

export function lock() {
  lockStore.unlocked = false;
}
