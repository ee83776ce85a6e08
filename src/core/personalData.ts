import { keyValue } from '../platform/keyValue';
import { PERSONAL_KEYS } from './personalKeys';

export { PERSONAL_KEYS };

const resets: (() => void)[] = [];

/** Registers what a full sign-out must put back; whoever keeps data of the person in memory calls it once. */
export function onForget(reset: () => void) {
  resets.push(reset);
}

/** Empties every store of the person and removes every stored text of his, as a full sign-out must. */
export async function forgetPerson() {
  for (const reset of resets) {
    try {
      reset();
    } catch (error) {
      // One faulty reset must not keep the others from running.
      console.warn('A reset failed at sign-out:', error instanceof Error ? error.message : 'unknown error');
    }
  }
  const removals = await Promise.allSettled(PERSONAL_KEYS.map(key => keyValue.remove(key)));
  return removals.every(removal => removal.status === 'fulfilled');
}
