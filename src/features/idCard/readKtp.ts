import type { Picture } from '../../platform/abilities';
import { dropPicture, preparePicture } from '../../platform/camera/picture';
import { readText } from '../../platform/reading/textRecognition';
import type { Row } from './joinRows';
import type { KtpData } from './KtpData';
import { ktpRows } from './ktpRows';
import { parseKtpText, rowOf } from './parseKtpText';

/** What a card says. */
export interface KtpReading {
  ktpData: KtpData;
  /** Where the borrower must look himself: seen differently at a second look, cut off, or without a clear label. */
  unclear: (keyof KtpData)[];
  /** How far down each value stands, as a share of the card's height. */
  places: Partial<Record<keyof KtpData, number>>;
}

/** Shares of the card: the values end where the portrait begins, a long title runs on above it. */
const VALUES = { width: 0.74, height: 1 };
const TITLE = { width: 1, height: 0.2 };
/** The size of the second look: other pixels make other mistakes. */
const SMALLER = 0.75;
const SURE_LABEL = 0.7;

async function readPart(card: Picture, part: typeof VALUES, size = 1) {
  const [width, height] = [Math.round(card.width * part.width), Math.round(card.height * part.height)];
  const crop = { x: 0, y: 0, width, height };
  const picture = await preparePicture(card, { crop, width: Math.round(width * size), keeps: true });
  try {
    return await readText(picture.uri);
  } finally {
    dropPicture(picture);
  }
}

/** Reads the picture of an ID card on the device itself; gives nothing when it shows none, or none that can be read. */
export async function readKtp(card: Picture): Promise<KtpReading | undefined> {
  const found = parseKtpText(await readPart(card, VALUES));
  if (!found) return undefined;
  const { ktpData, rows } = found;
  const isCut = (row?: Row) => row !== undefined && row.x + row.width > 0.96 * VALUES.width * card.width;
  if (isCut(rows.provinsi) || isCut(rows.kota)) {
    const { provinsi, kota } = { ...rows, ...ktpRows(await readPart(card, TITLE)) };
    Object.assign(ktpData, { provinsi: provinsi?.value ?? '', kota: kota?.value ?? '' });
  }
  const second = parseKtpText(await readPart(card, VALUES, SMALLER))?.ktpData;
  const names = Object.keys(ktpData) as (keyof KtpData)[];
  // Otherwise the number was mended by the birth date, of which either may be wrong.
  const isOwnNumber = rows.nik?.value.replaceAll(' ', '').includes(ktpData.nik);
  const isSure = (name: keyof KtpData) => {
    const row = rows[rowOf(name)];
    if (second?.[name] !== ktpData[name] || isCut(row) || !row?.isWhole) return false;
    if (!isOwnNumber && ['nik', 'tglLahir', 'jenisKelamin'].includes(name)) return false;
    // "1GEDE" may be "I GEDE".
    if (name === 'nama' && /\d\w|\w\d/.test(row?.value ?? '')) return false;
    return name === 'kota' || (row?.likeness ?? 0) > SURE_LABEL;
  };
  return {
    ktpData,
    unclear: names.filter(name => !isSure(name)),
    places: Object.fromEntries(
      names.flatMap(name => {
        const row = rows[rowOf(name)];
        return row ? [[name, (row.y + row.height / 2) / card.height]] : [];
      }),
    ),
  };
}
