import { AsyncStoreRemoveItemSilent } from './asyncStore';
import { OcrCacheKeys } from './personalKeys';

/** Forgets the ID card that was read last. */
export async function clearDataAsyncStoreOCRktp(): Promise<void> {
  await Promise.all(OcrCacheKeys.map(AsyncStoreRemoveItemSilent));
}
