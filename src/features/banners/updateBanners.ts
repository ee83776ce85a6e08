import { VERSION_APK } from '../../core/settings';
import { keep, read } from '../../core/storage';
import { versionValidation } from '../../core/validators';
import { accepted } from '../../network/accepted';
import { postAPIBackground } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { asNumber, asRecords, asText } from '../../network/readAnswer';
import { bannerKinds } from './bannerKinds';
import { type Banner, bannerStore } from './bannerStore';
import { inOrder } from './inOrder';
import { bannersLoaded } from './refreshLoadBanner';

/** Whose banners: those of the signed-in home, or the guests'. */
type BannerAudience = 'DASHBOARD' | 'DUMMY';

const MINUTE = 60_000;

const ask = async (endpoint: Endpoint<'none'>, fields: Record<string, unknown>) =>
  accepted(await postAPIBackground(endpoint, { fields }))?.callback;

/** What tells one state of the banners from a later one; a new app version also asks for them anew. */
const STAMPS = ['lastBannerChange', 'lastBannerCreated', 'versionSaved'] as const;

/** A time; one that is written out can't be compared, but another one is a change. */
const stampOf = (value: unknown) => asNumber(value) ?? asText(value);
const isLater = (stamp: unknown, old: unknown) =>
  typeof stamp === 'number' && typeof old === 'number' ? stamp > old : stamp !== old;

async function isCurrent([change, creation, version]: unknown[]): Promise<boolean> {
  if (bannerStore.bannerList.length === 0 || bannerStore.bannerSaved !== 'saved') return false;
  const stored = await Promise.all(STAMPS.map(key => read(key)));
  const [oldChange, oldCreation, oldVersion] = stored.map(stampOf);
  return !isLater(change, oldChange) && !isLater(creation, oldCreation) && version === oldVersion;
}

async function loadLiveList(type: BannerAudience): Promise<boolean> {
  const list = await ask(Endpoints.BANNER_LIST_OFFLINE, { type });
  if (!list) return false;
  bannerStore.bannerList = asRecords(list.adsLists) as Banner[];
  // Without a time from the server the pop-up stays away.
  bannerStore.popUpTime = (asNumber(list.mobilePopupTime) ?? Number.NaN) * MINUTE;
  void keep('saveBannerURL', bannerStore.bannerList);
  void keep('saveTotalBannerURL', bannerStore.bannerList.length);
  return true;
}

/** Keeps the pictures that the phone doesn't hold yet, so that later starts show them at once. */
async function saveCopies(type: BannerAudience): Promise<boolean> {
  const held = bannerKinds.flatMap(({ copies }) => bannerStore[copies].map(({ bannerId }) => bannerId));
  const sent = await ask(Endpoints.SAVE_BANNER_LIST_OFFLINE_2, { bannerId: held, type });
  if (!sent) return false;
  for (const kind of bannerKinds) {
    const order = asRecords(sent[kind.listed]) as Banner[];
    const copies = inOrder([...bannerStore[kind.copies], ...(asRecords(sent[kind.sent]) as Banner[])], order);
    bannerStore[kind.copies] = copies;
    bannerStore[kind.order] = order;
    await keep(`saveBanner${kind.name}`, copies);
    await keep(`saveTotalBanner${kind.name}`, copies.length);
    await keep(kind.order, order);
  }
  // Copies of the older layout have had their day.
  await keep('saveBanner', []);
  await keep('saveTotalBanner', 0);
  await keep('firstInstallApp', 'notFirst');
  await keep('bannerStatus', 'saved');
  bannerStore.bannerSaved = 'saved';
  return true;
}

/** A download is under way, or its copies could not be saved: then the next start tries again. */
let isHeld = false;
let guestsHaveLoaded = false;

/**
 * Asks whether the banners have changed, and loads them if so. True when there is something to show;
 * the copies for later starts come after that.
 */
export async function updateBanners(type: BannerAudience): Promise<boolean> {
  await bannersLoaded();
  if (isHeld || (guestsHaveLoaded && type === 'DASHBOARD')) return true;
  isHeld = true;
  const stamps = await ask(Endpoints.CHECK_UPDATE_BANNER_OFFLINE, { type });
  const values = [stamps?.checkChangeOn, stamps?.checkCreateOn, versionValidation(VERSION_APK)].map(stampOf);
  if (!stamps || (await isCurrent(values))) {
    isHeld = false;
    return stamps !== undefined;
  }
  if (type === 'DUMMY') guestsHaveLoaded = true;
  bannerStore.bannerSaved = 'notSaved';
  void keep('bannerStatus', 'notSaved');
  for (const [place, key] of STAMPS.entries()) void keep(key, values[place]);
  if (!(await loadLiveList(type))) {
    isHeld = false;
    return false;
  }
  void saveCopies(type).then(isSaved => {
    isHeld = !isSaved;
  });
  return true;
}
