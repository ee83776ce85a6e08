import { AsyncStoreGetItemSilent, AsyncStoreSetItemSilent } from '../../core/asyncStore';
import { clearDataAsyncStoreOCRktp } from '../../core/clearDataAsyncStoreOCRktp';
import type { OcrCacheKey } from '../../core/personalKeys';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { ktpFields } from './ktpFields';

const fields = Object.entries(ktpFields) as [keyof typeof ktpFields, { kept: OcrCacheKey }][];

/** Keeps a card for the next opening of the review. What the last one had and this one lacks goes, so no two mix. */
export async function keepKtp(record: KtpRecord, unclear: readonly string[] = []): Promise<void> {
  await clearDataAsyncStoreOCRktp();
  await Promise.all(fields.map(([field, { kept }]) => AsyncStoreSetItemSilent(kept, record[field])));
  await AsyncStoreSetItemSilent('OCRunclear', unclear.join());
}

/** The card that was kept, with what was unclear on it; its values are "" when there is none. */
export async function keptKtp() {
  const values = await Promise.all(
    fields.map(async ([field, { kept }]) => [field, await AsyncStoreGetItemSilent(kept)] as const),
  );
  const record = Object.fromEntries(values) as Partial<KtpRecord>;
  const unclear = (await AsyncStoreGetItemSilent('OCRunclear')).split(',');
  return { record: { ...record, dateSelectedMillis: Number(record.dateSelectedMillis) || ('' as const) }, unclear };
}
