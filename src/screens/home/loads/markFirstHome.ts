import { AsyncStoreGetItemSilent, AsyncStoreSetItemBanner } from '../../../core/asyncStore';

const KEY = 'firstInstallDashboard';

/** Remembers that a home was opened on this phone; the greeting plays only before that. */
export async function markFirstHome(): Promise<void> {
  if (!(await AsyncStoreGetItemSilent(KEY))) await AsyncStoreSetItemBanner(KEY, 'notFirst');
}
