import { t } from '../../i18n/t';
import { asText } from '../../network/readAnswer';
import { type Banner, bannerStore } from './bannerStore';
import { inOrder } from './inOrder';

export interface Slide {
  banner: Banner;
  /** Address of the picture. */
  picture: string;
  title: string;
}

const inLanguage = (banner: Banner, field: 'link' | 'title', rest = '') =>
  asText(banner[`${field}${t('languageType') === 'EN' ? 'En' : 'Id'}${rest}`]);

/** What the pop-up shows: the copies on the phone, or the live list while there are none. */
export function popUpSlides(): Slide[] {
  const { firstTime, oldBanner, bannerPopupSaved, popupBannerOrder, bannerList } = bannerStore;
  const hasCopies = firstTime === 'notFirst' && !oldBanner;
  const banners = hasCopies
    ? inOrder(bannerPopupSaved, popupBannerOrder)
    : bannerList.filter(({ contentType }) => contentType === 'POPUP');
  return banners.map(banner => {
    const picture = inLanguage(banner, 'link', '64');
    return {
      banner,
      picture: hasCopies ? `data:image/png;base64,${picture}` : picture,
      title: inLanguage(banner, 'title'),
    };
  });
}
