import { files } from '../platform/files';
import { keyValue } from '../platform/keyValue';
import { PERSONAL_FILES, PERSONAL_KEYS } from './personalKeys';

export { PERSONAL_KEYS };

const resets: (() => void)[] = [];

/** Registers what a full sign-out must put back; whoever keeps data of the person in memory calls it once. */
export function onForget(reset: () => void) {
  resets.push(reset);
}

async function removePapers() {
  const papers = (await files.list()).filter(name => PERSONAL_FILES.test(name));
  const removals = await Promise.allSettled(papers.map(name => files.remove(name)));
  if (removals.some(removal => removal.status === 'rejected')) throw new Error('a file stays');
}

/** Empties every store of the person and removes every stored text and file of his, as a full sign-out must. */
export async function forgetPerson() {
  for (const reset of resets) {
    try {
      reset();
    } catch (error) {
      // One faulty reset must not keep the others from running.
      console.warn('A reset failed at sign-out:', error instanceof Error ? error.message : 'unknown error');
    }
  }
  const removals = await Promise.allSettled([...PERSONAL_KEYS.map(key => keyValue.remove(key)), removePapers()]);
  return removals.every(removal => removal.status === 'fulfilled');
}
