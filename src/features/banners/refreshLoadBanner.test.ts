/*
 * Fills the phone's storage by hand, runs the load, and checks both the banner store and what was
 * written back.
 */
import { forget, keep, keptNames, read, type StoredName } from '../../core/storage';
import { bannerStore } from './bannerStore';
import { refreshLoadBanner } from './refreshLoadBanner';

const ids = (...list: number[]) => list.map(bannerId => ({ bannerId }));
const store = (entries: Record<string, unknown>) =>
  Promise.all(Object.entries(entries).map(([key, value]) => keep(key as StoredName, value)));

beforeEach(async () => {
  for (const key of await keptNames()) await forget(key);
});

test('keeps the saved banners that the server still lists, in its order and once', async () => {
  // Of the ids 7, 3, 9, 7 the order 9, 7 leaves two: 3 isn't listed, and the second 7 merges with
  // the first.
  await store({ saveBannerSlider: ids(7, 3, 9, 7), sliderBannerOrder: ids(9, 7), saveBannerURL: ids(1) });
  await keep('bannerStatus', 'saved');
  await refreshLoadBanner();
  expect(bannerStore).toMatchObject({
    bannerSliderSaved: ids(9, 7),
    bannerList: ids(1),
    bannerSaved: 'saved',
    oldBanner: false,
  });
  // Two kept against four saved is the difference that makes the load write the total.
  expect(await read('saveTotalBannerSlider')).toBe(2);
});

test('an unreadable entry counts as empty and stops nothing', async () => {
  await store({ saveBannerPopup: ids(4), popupBannerOrder: ids(4), saveBanner: ids(2) });
  await keep('saveBannerSlider', '[{"bannerId":');
  const done = jest.fn();
  await refreshLoadBanner(done);
  // The one entry in saveBanner makes oldBanner true, which alone forces notSaved.
  expect(bannerStore).toMatchObject({ bannerSliderSaved: [], bannerPopupSaved: ids(4), bannerSaved: 'notSaved' });
  expect(bannerStore.oldBanner).toBe(true);
  expect(done).toHaveBeenCalledTimes(1);
});
