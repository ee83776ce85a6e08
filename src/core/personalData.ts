import { emptyPictureCache } from '../platform/camera/pictureCache';
import { files } from '../platform/files/files';
import { isDraft, PERSONAL_FILES, PERSONAL_KEYS } from './personalKeys';
import { forget, keptNames, type StoredName } from './storage';

export { PERSONAL_KEYS };

const resets: (() => void)[] = [];

/**
 * Registers what a full sign-out must put back; whoever keeps data of the person in memory calls it once. Call it in the
 * very module that keeps them: in the builds a module runs at its first use, so another one may not have run.
 */
export function onForget(reset: () => void) {
  resets.push(reset);
}

async function removeAll<T>(all: T[], remove: (each: T) => Promise<void>) {
  const removals = await Promise.allSettled(all.map(remove));
  if (removals.some(removal => removal.status === 'rejected')) throw new Error('something stays');
}

const removeValue = (name: StoredName) =>
  forget(name, error => {
    throw error;
  });

const removeDrafts = async () => removeAll((await keptNames()).filter(isDraft), removeValue);

const removePapers = async () =>
  removeAll(
    (await files.list()).filter(name => PERSONAL_FILES.test(name)),
    files.remove,
  );

/** Empties every store of the person. What is stored on the phone stays there for him. */
export function forgetInMemory() {
  for (const reset of resets) {
    try {
      reset();
    } catch (error) {
      // One faulty reset must not keep the others from running.
      console.warn('A reset failed at sign-out:', error instanceof Error ? error.message : 'unknown error');
    }
  }
}

/** Empties every store of the person and removes every stored text and file of his, as a full sign-out must. */
export async function forgetPerson() {
  forgetInMemory();
  const removals = await Promise.allSettled([
    removeAll(PERSONAL_KEYS, removeValue),
    removeDrafts(),
    removePapers(),
    emptyPictureCache(),
  ]);
  return removals.every(removal => removal.status === 'fulfilled');
}
