import type { Picture } from '../../platform/abilities';
import { dropPicture, preparePicture } from '../../platform/picture';
import { readText } from '../../platform/textRecognition';
import type { KtpData } from './KtpData';
import { type KtpRows, ktpRows } from './ktpRows';
import { parseKtpText } from './parseKtpText';

/** What a card says. */
export interface KtpReading {
  ktpData: KtpData;
  /** What a second look at the card saw differently. */
  unclear: (keyof KtpData)[];
  /** Where its rows stand in the picture. */
  rows: KtpRows;
}

/** Shares of the card: the title runs across all of it, the values end where the portrait begins. */
const TITLE = { width: 1, height: 0.2 };
const VALUES = { width: 0.74, height: 1 };
/** The size of the second look: other pixels make other mistakes. */
const SMALLER = 0.9;

async function readPart(card: Picture, part: typeof TITLE, size = 1) {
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
  const title = ktpRows(await readPart(card, TITLE));
  const second = parseKtpText(await readPart(card, VALUES, SMALLER))?.ktpData;
  const names = Object.keys(ktpData) as (keyof KtpData)[];
  return {
    ktpData: {
      ...ktpData,
      provinsi: title.provinsi?.value || ktpData.provinsi,
      kota: title.kota?.value || ktpData.kota,
    },
    unclear: names.filter(name => second?.[name] !== ktpData[name]),
    rows,
  };
}
