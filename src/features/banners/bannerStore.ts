import { createStore } from '../../core/createStore';
import type { ServerId } from '../../core/received';

/** A banner as the server sends it; its other fields are read where it is drawn. */
export type Banner = { bannerId: ServerId } & Record<string, unknown>;

/** Promotional banners: the live list, and the copies saved on the phone by kind. */
export const bannerStore = createStore(() => ({
  bannerList: [] as Banner[],
  totalBanner: null as number | null,
  /** Saved copies of an older layout, all kinds in one list. */
  bannerListSaved: [] as Banner[],
  totalBannerSaved: null as number | null,
  oldBanner: false,

  bannerSliderSaved: [] as Banner[],
  bannerSpecifikSaved: [] as Banner[],
  bannerPopupSaved: [] as Banner[],
  totalBannerSliderSaved: null as number | null,
  totalBannerSpecifikSaved: null as number | null,
  totalBannerPopupSaved: null as number | null,
  /** What the server lists now. */
  sliderBannerOrder: [] as Banner[],
  specifikBannerOrder: [] as Banner[],
  popupBannerOrder: [] as Banner[],

  /** "saved" once every copy is on the phone. */
  bannerSaved: 'notSaved' as string | null,
  /** "firstInstall" until copies were saved once on this phone, then "notFirst". */
  firstTime: null as string | null,
}));
