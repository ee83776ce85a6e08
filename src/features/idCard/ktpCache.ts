import { AsyncStoreGetItemSilent, AsyncStoreRemoveItemSilent, AsyncStoreSetItemSilent } from '../../core/asyncStore';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { ktpFields } from './ktpFields';

const fields = Object.entries(ktpFields) as [keyof typeof ktpFields, { kept: (typeof ktpFields)['ktp']['kept'] }][];

/** Forgets the last card. Each product's personal data call it once the server has them. */
export async function clearDataAsyncStoreOCRktp(): Promise<void> {
  await Promise.all([...fields.map(([, { kept }]) => kept), 'OCRunclear' as const].map(AsyncStoreRemoveItemSilent));
}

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
