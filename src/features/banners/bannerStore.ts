import { createStore } from '../../core/createStore';
import type { ServerId } from '../../core/received';

/** A banner as the server sends it; its other fields are read where it is drawn. */
export type Banner = { bannerId: ServerId } & Record<string, unknown>;

/** Promotional banners: the live list, and the copies saved on the phone by kind. */
export const bannerStore = createStore(() => ({
  bannerList: [] as Banner[],
  /** The phone holds copies of an older layout, which don't count. */
  oldBanner: false,

  bannerSliderSaved: [] as Banner[],
  bannerSpecifikSaved: [] as Banner[],
  bannerPopupSaved: [] as Banner[],
  /** What the server lists now, in the order in which it is shown. */
  sliderBannerOrder: [] as Banner[],
  specifikBannerOrder: [] as Banner[],
  popupBannerOrder: [] as Banner[],

  /** "saved" once every copy is on the phone. */
  bannerSaved: 'notSaved' as string | null,
  /** "firstInstall" until copies were saved once on this phone, then "notFirst". */
  firstTime: null as string | null,

  /** The shortest time between two showings in milliseconds, as the last live list had it. */
  popUpTime: undefined as number | undefined,
}));
