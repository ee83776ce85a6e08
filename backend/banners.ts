/**
 * Holds the promotional banners and the shape they share. The `banner` helper fills each entry and
 * derives `contentId` from the lines, so the two texts agree; drawBanner looks an entry up by its
 * number and paints it.
 */
export interface Banner {
  bannerId: number;
  /**
   * "POPUP" is painted as a tall sheet, the other two as a low strip.
   */
  contentType: 'SLIDER' | 'SPECIFIK' | 'POPUP';
  titleId: string;
  contentId: string;
  /** The tap code; "" for a picture without a button. */
  menuNameMobile: string;
  colour: string;
  /**
   * One entry for each painted row, since the SVG text doesn't wrap by itself.
   */
  lines: string[];
  /** Stands large on a pop-up. */
  sign: string;
}

const banner = (
  bannerId: number,
  contentType: Banner['contentType'],
  titleId: string,
  lines: string[],
  menuNameMobile: string,
  colour: string,
  sign = '',
): Banner => ({ bannerId, contentType, titleId, lines, contentId: lines.join(' '), menuNameMobile, colour, sign });

/** In display order. */
export const banners: Banner[] = [
  banner(
    301,
    'POPUP',
    'Kasviro',
    ['Pinjaman tunai untuk karyawan.', 'Cair ke rekening Anda.'],
    'CREATE_LOAN_UPL_REAL',
    '#1B75BB',
    'Rp',
  ),
  banner(
    302,
    'POPUP',
    'Promo bulan ini',
    ['Biaya layanan lebih ringan', 'untuk pinjaman pertama Anda.'],
    'WEBVIEW_BANNER',
    '#16486B',
    '%',
  ),
  banner(
    303,
    'POPUP',
    'Bayar tepat waktu',
    ['Lihat cara bayar yang', 'paling mudah untuk Anda.'],
    'HOW_TO_PAY',
    '#00796F',
    '25',
  ),
  banner(304, 'SLIDER', 'Beli pulsa', ['Isi pulsa dan token listrik di sini.'], 'PREPAID_TRANSACTION', '#7B4FA0'),
  banner(305, 'SPECIFIK', 'Ada pertanyaan?', ['Baca jawaban kami.'], 'FAQ', '#22405F'),
];
