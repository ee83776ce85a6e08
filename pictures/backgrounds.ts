import { darkGround, risingPaths } from './grounds';
import { partnerMark } from './logo';
import { clearPrice, newcomer, oneForm, onTime, smallShop, welcomePage } from './scenes';
import { box, disc, navy, type Picture, pale, white, words } from './shapes';

const deepBlue = '#1F4E79';

const square = (size: number, drawing: string): Picture => ({
  width: size,
  height: size,
  drawing: `<g transform="scale(${size / 240})">${drawing}</g>`,
});
const page = (drawing: string): Picture => ({ width: 360, height: 800, drawing });
const band = (width: number, height: number, drawing: string): Picture => ({ width, height, drawing });

const quietPage = `<rect width="360" height="800" fill="#F7F7F7"/>${disc(330, 40, 150, '#EEF4F9')}${disc(20, 760, 120, '#EEF4F9')}`;

export const backgrounds: Record<string, Picture> = {
  'Backgrounds/S1': page(
    welcomePage(
      ['Biaya jelas', 'sejak awal'],
      ['Lihat seluruh biaya dan tanggal', 'jatuh tempo sebelum mengajukan.'],
      clearPrice,
    ),
  ),
  'Backgrounds/S2': page(
    welcomePage(['Cukup dari', 'ponsel Anda'], ['Isi data dan foto dokumen', 'langsung di aplikasi.'], oneForm),
  ),
  'Backgrounds/S3': page(
    welcomePage(['Bayar tepat', 'waktu'], ['Tagihan dan riwayat pembayaran', 'selalu dapat Anda lihat.'], onTime),
  ),
  'Backgrounds/BgNoLogin': square(324, newcomer),
  'Backgrounds/BgStatusUserPage': square(216, smallShop),
  'Backgrounds/BgKasviroHeaderV2': band(
    360,
    480,
    `<path id="e" d="M0 0h360v440q-180 60-360 0z" fill="${navy}"/><clipPath id="edge"><use href="#e"/></clipPath><g clip-path="url(#edge)">${risingPaths(360, 480, '#324360')}</g>`,
  ),
  'Backgrounds/mburi': page(quietPage),
  'Backgrounds/whites': page(`<rect width="360" height="800" fill="${white}"/>`),
  'Backgrounds/WhiteWithRounded': band(
    360,
    600,
    `<path d="M0 600V28A28 28 0 0 1 28 0h304a28 28 0 0 1 28 28v572z" fill="${white}"/>`,
  ),
  'Backgrounds/headDisc': band(
    360,
    240,
    `${darkGround(360, 240)}<g transform="translate(90 20) scale(.75)">${smallShop}</g>`,
  ),
  'Backgrounds/bankPravenko': band(
    340,
    160,
    `<clipPath id="edge">${box(0, 0, 340, 160, 14, '#000')}</clipPath><g clip-path="url(#edge)">${box(0, 0, 340, 160, 0, pale)}${risingPaths(340, 160, '#C2E6FA')}</g>` +
      `<g transform="translate(24 24) scale(1.2)">${partnerMark}</g>${words('Bank Pravenko', 28, 118, 24, { anchor: 'start' })}`,
  ),
  'Backgrounds/card_bg': band(
    320,
    190,
    `<clipPath id="edge">${box(0, 0, 320, 190, 16, '#000')}</clipPath><g clip-path="url(#edge)">${box(0, 0, 320, 190, 0, deepBlue)}${risingPaths(320, 190, '#29608F')}</g>`,
  ),
  'Backgrounds/lgin-bg-mobile': page(quietPage),
  'Backgrounds/mutualFund': band(360, 240, darkGround(360, 240)),
  'shadow/shadowFull': band(
    360,
    40,
    `<linearGradient id="s" x2="0" y2="1"><stop stop-opacity=".12"/><stop offset="1" stop-opacity="0"/></linearGradient><rect width="360" height="40" fill="url(#s)"/>`,
  ),
};
