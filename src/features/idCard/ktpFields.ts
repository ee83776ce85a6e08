import type { OcrCacheKey } from '../../core/personalKeys';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import type { KtpData } from './KtpData';

interface KtpField {
  /** What the card's reader calls it. */
  card?: keyof KtpData;
  /** What the server's text calls it; without a name it isn't part of the text. */
  item?: string;
  /** Under what the phone keeps it. */
  kept: OcrCacheKey;
}

/** What is read from an ID card, by its field in the registration. The order is that of the server's text. */
const fields = {
  ktp: { card: 'nik', item: 'nik', kept: 'OCRnik' },
  name: { card: 'nama', item: 'nama', kept: 'OCRname' },
  placeOfBirth: { card: 'alamatTglLahir', item: 'tempatLahir', kept: 'OCRlocationBirthDate' },
  dateOfBirth: { item: 'tanggalLahir', kept: 'OCRbirthDate' },
  gender: { card: 'jenisKelamin', item: 'gender', kept: 'OCRgender' },
  streetName: { card: 'alamat', item: 'alamat', kept: 'OCRaddress' },
  religion: { card: 'agama', item: 'agama', kept: 'OCRreligion' },
  statusPerkawinan: { card: 'statusPerkawinan', item: 'status', kept: 'OCRstatusPerkawinan' },
  occupation: { card: 'pekerjaan', item: 'pekerjaan', kept: 'OCRoccupation' },
  nationality: { item: 'kewarganegaraan', kept: 'OCRnationality' },
  province: { card: 'provinsi', item: 'provinsi', kept: 'OCRprovince' },
  city: { card: 'kota', item: 'kota', kept: 'OCRcity' },
  subDistrict: { card: 'kecamatan', item: 'kecamatan', kept: 'OCRsubDistrict' },
  village: { card: 'kelurahan', item: 'kelurahan', kept: 'OCRvillage' },
  rt: { card: 'rt', item: 'rt', kept: 'OCRrt' },
  rw: { card: 'rw', item: 'rw', kept: 'OCRrw' },
  validIdCard: { card: 'berlakuHingga', item: 'validUntil', kept: 'OCRvalidIdCard' },
  bloodType: { card: 'golDarah', item: 'golDarah', kept: 'OCRbloodType' },
  zipCode: { kept: 'OCRzipCode' },
  dateSelectedMillis: { card: 'tglLahir', kept: 'OCRbirthDateMilis' },
  dateBirthV2Format: { kept: 'OCRbirthDateV2' },
  idFotoKtp: { kept: 'OCRidFotoKtp' },
} satisfies Partial<Record<keyof KtpRecord, KtpField>>;

export const ktpFields = Object.entries(fields) as [keyof typeof fields, KtpField][];
