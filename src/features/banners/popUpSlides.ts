import { t } from '../../i18n/t';
import { asPictureData, asText } from '../../network/readAnswer';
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

/** The live list has addresses on the web, the copies their pictures. */
function addressOf(banner: Banner, isCopy: boolean): string | undefined {
  const link = inLanguage(banner, 'link', '64');
  const data = isCopy ? asPictureData(link) : undefined;
  if (data) return `data:image/png;base64,${data}`;
  return !isCopy && /^https?:\/\/[^\s"\\]+$/.test(link) ? link : undefined;
}

/** What the pop-up shows: the copies on the phone, or the live list while there are none. */
export function popUpSlides(): Slide[] {
  const { firstTime, oldBanner, bannerPopupSaved, popupBannerOrder, bannerList } = bannerStore;
  const hasCopies = firstTime === 'notFirst' && !oldBanner;
  const banners = hasCopies
    ? inOrder(bannerPopupSaved, popupBannerOrder)
    : bannerList.filter(({ contentType }) => contentType === 'POPUP');
  return banners.flatMap(banner => {
    const picture = addressOf(banner, hasCopies);
    return picture ? { banner, picture, title: inLanguage(banner, 'title') } : [];
  });
}
