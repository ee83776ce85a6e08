/*
 * Hands the app its banners, either as links to pictures or with the pictures inside the answer
 * for use offline. Both ways go through `describe`, which shapes a banner from the shared list and
 * differs only in what it gets as the picture. The offline answer leaves out banners that the
 * phone holds, but sends the full order of each kind, so the phone can place old and new ones
 * together.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asList } from '../../src/network/readAnswer';
import type { Area } from '../area';
import { type Banner, banners as list } from '../banners';
import { drawBanner } from '../drawings';
import { plainReply } from '../reply';

const MINUTES_BETWEEN_POP_UPS = 60;
/**
 * Months count from 0 in Date.UTC, so 11 is December.
 */
const CHANGED = Date.UTC(2026, 11, 1);

/**
 * The three fields taken out here stay on the server. English fields repeat the Indonesian texts.
 */
const describe = ({ colour: _, lines: __, sign: ___, ...banner }: Banner, address: string, picture: string) => ({
  ...banner,
  titleEn: banner.titleId,
  contentEn: banner.contentId,
  linkId64: picture,
  linkEn64: picture,
  headerId: banner.titleId,
  linkDirectId: banner.menuNameMobile === 'WEBVIEW_BANNER' ? `${address}/kelvora/pages/promo` : '',
});

const of = (kind: Banner['contentType']) => list.filter(({ contentType }) => contentType === kind);
const order = (kind: Banner['contentType']) => of(kind).map(({ bannerId }) => ({ bannerId }));

export const banners: Area = {
  [E.CHECK_UPDATE_BANNER_OFFLINE]: () => plainReply({ checkChangeOn: CHANGED, checkCreateOn: CHANGED }),

  [E.BANNER_LIST_OFFLINE]: ({ address }) =>
    plainReply({
      adsLists: list.map(banner => describe(banner, address, `${address}/banners/${banner.bannerId}.png`)),
      totalData: list.length,
      mobilePopupTime: MINUTES_BETWEEN_POP_UPS,
    }),

  /** Only the pictures that the phone does not hold yet. */
  [E.SAVE_BANNER_LIST_OFFLINE_2]: ({ request, address }) => {
    // Ids may arrive as text, and a Set doesn't convert: without Number, "301" would not match 301
    // and the picture would be sent again.
    const held = new Set(asList(request.bannerId).map(Number));
    const copies = (kind: Banner['contentType']) =>
      of(kind)
        .filter(({ bannerId }) => !held.has(bannerId))
        .map(banner => describe(banner, address, drawBanner(banner.bannerId)?.toString('base64') ?? ''));
    return plainReply({
      slider: copies('SLIDER'),
      specifik: copies('SPECIFIK'),
      popUp: copies('POPUP'),
      totalSlider: order('SLIDER'),
      totalSpecifik: order('SPECIFIK'),
      totalPopUp: order('POPUP'),
      mobilePopupTime: MINUTES_BETWEEN_POP_UPS,
    });
  },
};
