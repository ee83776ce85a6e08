import { keep, read, type StoredName } from '../../core/storage';
import { asRecords, asText } from '../../network/readAnswer';
import { bannerKinds } from './bannerKinds';
import { type Banner, bannerStore } from './bannerStore';
import { inOrder } from './inOrder';

/** What is missing or can't be read counts as empty: banners must not hold up a start. */
const readBanners = async (key: StoredName) => asRecords(await read(key)) as Banner[];

async function loadKind({ name, copies, order }: (typeof bannerKinds)[number]) {
  const [saved, listed] = await Promise.all([readBanners(`saveBanner${name}`), readBanners(order)]);
  const kept = inOrder(saved, listed);
  if (kept.length !== saved.length) {
    void keep(`saveBanner${name}`, kept);
    void keep(`saveTotalBanner${name}`, kept.length);
  }
  bannerStore[copies] = kept;
  bannerStore[order] = listed;
}

async function load(): Promise<void> {
  const [live, older, status, firstInstall] = await Promise.all([
    readBanners('saveBannerURL'),
    readBanners('saveBanner'),
    read('bannerStatus'),
    read('firstInstallApp'),
    ...bannerKinds.map(loadKind),
  ]);
  bannerStore.bannerList = live;
  bannerStore.oldBanner = older.length > 0;
  bannerStore.bannerSaved = bannerStore.oldBanner ? 'notSaved' : asText(status) || null;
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
