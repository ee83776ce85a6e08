import { reaction } from 'mobx';
import { CORRECTIONS, clearDataAsyncStoreOCRktp } from '../../core/clearDataAsyncStoreOCRktp';
import { keepDraft, keptDraft } from '../../core/drafts';
import { keep, read } from '../../core/storage';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { asId, asText } from '../../network/readAnswer';
import { newestPhotos } from '../capture/newestPhoto';
import { CardReview } from './CardReview';
import { ktpFields } from './ktpFields';

/** Keeps a card for the next opening of the review. What the last one had and this one lacks goes, so no two mix. */
export async function keepKtp(record: KtpRecord, unclear: readonly string[] = []): Promise<void> {
  await clearDataAsyncStoreOCRktp();
  await Promise.all(ktpFields.map(([field, { kept }]) => keep(kept, record[field])));
  await keep('OCRunclear', unclear.join());
}

export const isCardKept = async () => Boolean(await read('OCRnationality'));

/** The card that was kept, as the borrower left it, and empty when there is none. What he corrects now is kept as well. */
export async function keptReview(): Promise<CardReview> {
  const values = await Promise.all(
    ktpFields.map(async ([field, { kept }]) => [field, asText(await read(kept))] as const),
  );
  const record = Object.fromEntries(values) as Partial<KtpRecord>;
  record.dateSelectedMillis = Number(record.dateSelectedMillis) || '';
  // It goes back to the server as it came. The photo may have been replaced by one that couldn't be read.
  const newestOf = await newestPhotos();
  record.idFotoKtp = newestOf(asId(await read('OCRidFotoKtp'))) ?? '';
  const unclear = asText(await read('OCRunclear')).split(',');
  const corrections = (await keptDraft(...CORRECTIONS)) as Partial<KtpRecord> | undefined;
  const review = new CardReview(record, unclear, corrections);
  review.isConfirmed = (await read('OCRconfirmed')) === true;
  reaction(
    () => Object.fromEntries(review.edited),
    edited => void keepDraft(...CORRECTIONS, edited),
    { delay: 300 },
  );
  return review;
}
