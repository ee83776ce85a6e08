import { type Check, hasLength, isFilled } from '../../components/form';
import { fitsNik } from '../../core/nik';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';

const checks: Check<KtpRecord>[] = [
  { field: 'ktp', passes: hasLength(16), message: 'OCR_KTP_INVALID' },
  {
    field: 'ktp',
    passes: (nik, { dateSelectedMillis: birth, gender }) => birth !== '' && fitsNik(nik, birth, gender),
    message: 'OCR_KTP_INVALID_MATCH',
  },
  { field: 'name', passes: hasLength(3, 50), message: 'OCR_NAMA_ERR_LENGTH' },
  { field: 'placeOfBirth', passes: isFilled, message: 'OCR_PLACE_OF_BIRTH_ERR' },
  { field: 'dateSelectedMillis', passes: isFilled, message: 'OCR_BIRTH_DATE_ERR' },
  { field: 'gender', passes: isFilled, message: 'OCR_GENDER_ERR' },
  { field: 'bloodType', passes: isFilled, message: 'OCR_GOL_DARAH_ERR' },
  { field: 'streetName', passes: isFilled, message: 'OCR_ADDRESS_ERR' },
  { field: 'rt', passes: isFilled, message: 'OCR_RT_ERR' },
  { field: 'rw', passes: isFilled, message: 'OCR_RW_ERR' },
  { field: 'province', passes: isFilled, message: 'OCR_PROVINSI_ERR' },
  { field: 'city', passes: isFilled, message: 'OCR_KOTA_ERR' },
  { field: 'subDistrict', passes: isFilled, message: 'OCR_KECAMATAN_ERR' },
  { field: 'village', passes: isFilled, message: 'OCR_KELURAHAN_ERR' },
  { field: 'religion', passes: isFilled, message: 'OCR_AGAMA_ERR' },
  { field: 'statusPerkawinan', passes: isFilled, message: 'OCR_STATUS_PERKAWINAN_ERR' },
  { field: 'occupation', passes: isFilled, message: 'OCR_PEKERJAAN_ERR' },
  { field: 'nationality', passes: isFilled, message: 'OCR_KEWARGANEGARAAN_ERR' },
  { field: 'validIdCard', passes: isFilled, message: 'OCR_BERLAKU_HINGGA_ERR' },
];

/** All of them speak at once, so that the borrower sees in one go what is missing. */
export const ktpChecks = checks.map(check => ({ ...check, always: true }));
