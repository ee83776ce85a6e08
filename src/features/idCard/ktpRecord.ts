import { millisToDate, millisToSentDate } from '../../core/dateHelpers';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import type { KtpData } from './KtpData';
import { ktpFields } from './ktpFields';

const GENDERS = { L: 'LAKI-LAKI', P: 'PEREMPUAN', '': '' };

/** The texts of a card as the registration has them; the fields of the lists then find their own rows. */
export function fromCard(ktpData: KtpData): Partial<KtpRecord> {
  const values = ktpFields.flatMap(([field, { card }]) => (card ? [[field, ktpData[card]]] : []));
  return {
    ...Object.fromEntries(values),
    gender: { 'LAKI-LAKI': 'L', PEREMPUAN: 'P' }[ktpData.jenisKelamin] ?? '',
    name: ktpData.nama.toUpperCase(),
    // Only Indonesians have this card's text.
    nationality: 'WNI',
  };
}

/** The birth date also as it is shown and as it is sent. */
export const withDates = (record: KtpRecord): KtpRecord => ({
  ...record,
  dateOfBirth: millisToDate(record.dateSelectedMillis),
  dateBirthV2Format: millisToSentDate(record.dateSelectedMillis),
});

/** "nik(3273…,F);nama(CITRA,T);…", T for what the borrower has changed. The server wants the values unescaped. */
export function ocrDataOf(record: KtpRecord, changed: ReadonlySet<string>): string {
  const texts = { ...withDates(record), gender: GENDERS[record.gender as keyof typeof GENDERS] };
  const isChanged = (field: string) => changed.has(field === 'dateOfBirth' ? 'dateSelectedMillis' : field);
  return ktpFields
    .flatMap(([field, { item }]) => (item ? [`${item}(${texts[field]},${isChanged(field) ? 'T' : 'F'})`] : []))
    .join(';');
}
