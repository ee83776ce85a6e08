import { AsyncStoreGetItemSilent, AsyncStoreSetItemBanner } from '../../core/asyncStore';
import { asRecords } from '../../network/readAnswer';
import { keyValue } from '../../platform/keyValue';
import { type Banner, bannerStore } from './bannerStore';

/** What is missing or can't be read counts as empty: banners must not hold up a start. */
async function readBanners(key: string): Promise<Banner[]> {
  try {
    return asRecords(JSON.parse(await AsyncStoreGetItemSilent(key))) as Banner[];
  } catch {
    return [];
  }
}

/** The saved copies that the server still lists, in the order in which they were saved. */
async function loadKind(kind: 'Slider' | 'Specifik' | 'Popup') {
  const orderKey = `${kind.toLowerCase() as Lowercase<typeof kind>}BannerOrder` as const;
  const [saved, order] = await Promise.all([readBanners(`saveBanner${kind}`), readBanners(orderKey)]);
  const kept = saved.flatMap(banner => order.filter(({ bannerId }) => bannerId === banner.bannerId).map(() => banner));
  void AsyncStoreSetItemBanner(`saveBanner${kind}`, JSON.stringify(kept));
  void AsyncStoreSetItemBanner(`saveTotalBanner${kind}`, JSON.stringify(kept.length));
  bannerStore[`banner${kind}Saved`] = kept;
  bannerStore[`totalBanner${kind}Saved`] = kept.length;
  bannerStore[orderKey] = order;
}

/** Fills the banner store from what the phone has kept. */
export async function refreshLoadBanner(done?: () => void): Promise<void> {
  const [live, older] = await Promise.all([readBanners('saveBannerURL'), readBanners('saveBanner')]);
  bannerStore.bannerList = live;
  bannerStore.totalBanner = live.length;
  bannerStore.bannerListSaved = older;
  bannerStore.totalBannerSaved = older.length;
  await Promise.all([loadKind('Slider'), loadKind('Specifik'), loadKind('Popup')]);

  bannerStore.oldBanner = older.length > 0;
  bannerStore.bannerSaved = bannerStore.oldBanner
    ? 'notSaved'
    : await keyValue.get('bannerStatus').catch(() => 'notSaved');
  done?.();
}
