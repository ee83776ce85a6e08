import { AsyncStoreGetItemSilent, AsyncStoreSetItemBanner } from '../../core/asyncStore';
import { asRecords } from '../../network/readAnswer';
import type { StoredName } from '../../platform/storage/storedValues';
import { bannerKinds } from './bannerKinds';
import { type Banner, bannerStore } from './bannerStore';
import { inOrder } from './inOrder';

/** What is missing or can't be read counts as empty: banners must not hold up a start. */
async function readBanners(key: StoredName): Promise<Banner[]> {
  try {
    return asRecords(JSON.parse(await AsyncStoreGetItemSilent(key))) as Banner[];
  } catch {
    return [];
  }
}

async function loadKind({ name, copies, order }: (typeof bannerKinds)[number]) {
  const [saved, listed] = await Promise.all([readBanners(`saveBanner${name}`), readBanners(order)]);
  const kept = inOrder(saved, listed);
  if (kept.length !== saved.length) {
    void AsyncStoreSetItemBanner(`saveBanner${name}`, JSON.stringify(kept));
    void AsyncStoreSetItemBanner(`saveTotalBanner${name}`, JSON.stringify(kept.length));
  }
  bannerStore[copies] = kept;
  bannerStore[order] = listed;
}

async function load(): Promise<void> {
  const [live, older, status, firstInstall] = await Promise.all([
    readBanners('saveBannerURL'),
    readBanners('saveBanner'),
    AsyncStoreGetItemSilent('bannerStatus'),
    AsyncStoreGetItemSilent('firstInstallApp'),
    ...bannerKinds.map(loadKind),
  ]);
  bannerStore.bannerList = live;
  bannerStore.oldBanner = older.length > 0;
  bannerStore.bannerSaved = bannerStore.oldBanner ? 'notSaved' : status || null;
  bannerStore.firstTime = firstInstall === 'notFirst' ? 'notFirst' : 'firstInstall';
}

let loaded: Promise<void> | undefined;

/** Fills the banner store from what the phone has kept. */
export function refreshLoadBanner(done?: () => void): Promise<void> {
  loaded = load().then(done);
  return loaded;
}

/** Waits for the load of the app's start, or makes up for it. */
export const bannersLoaded = (): Promise<void> => loaded ?? refreshLoadBanner();
