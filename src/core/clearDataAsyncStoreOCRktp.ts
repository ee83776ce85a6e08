import { dropDraft } from './drafts';
import { OcrCacheKeys } from './personalKeys';
import { forget } from './storage';

/** What the borrower has corrected on the ID card that was read last. The card is the same for every product. */
export const CORRECTIONS = ['card', 'corrections'] as const;

/** Forgets the ID card that was read last. */
export async function clearDataAsyncStoreOCRktp(): Promise<void> {
  await Promise.all([...OcrCacheKeys.map(key => forget(key)), dropDraft(...CORRECTIONS)]);
}
