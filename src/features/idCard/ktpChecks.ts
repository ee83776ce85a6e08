/*
 * Lists what the values of an ID card must meet before KtpReview sends them: its form takes the
 * list, and saving stops when the form's check fails. The number is tested twice, for its length
 * and against the birth date and gender.
 */
import { type Check, hasLength, needed } from '../../components/form';
import { checkKTP } from '../../core/nik';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';

export const ktpChecks: Check<KtpRecord>[] = [
  { field: 'ktp', passes: hasLength(16), message: 'OCR_KTP_INVALID' },
  {
    field: 'ktp',
    // An empty birth date fails here without a call of checkKTP, so a missing date counts against
    // the number as well as its own field.
    passes: (nik, { dateSelectedMillis: birth, gender }) => birth !== '' && !checkKTP(nik, birth, gender),
    message: 'OCR_KTP_INVALID_MATCH',
  },
  { field: 'name', passes: hasLength(3, 50), message: 'OCR_NAMA_ERR_LENGTH' },
  needed('placeOfBirth', 'OCR_PLACE_OF_BIRTH_ERR'),
  needed('dateSelectedMillis', 'OCR_BIRTH_DATE_ERR'),
  needed('gender', 'OCR_GENDER_ERR'),
  needed('bloodType', 'OCR_GOL_DARAH_ERR'),
  needed('streetName', 'OCR_ADDRESS_ERR'),
  needed('rt', 'OCR_RT_ERR'),
  needed('rw', 'OCR_RW_ERR'),
  needed('province', 'OCR_PROVINSI_ERR'),
  needed('city', 'OCR_KOTA_ERR'),
  needed('subDistrict', 'OCR_KECAMATAN_ERR'),
  needed('village', 'OCR_KELURAHAN_ERR'),
  needed('religionVal', 'OCR_AGAMA_ERR'),
  needed('statusPerkawinanVal', 'OCR_STATUS_PERKAWINAN_ERR'),
  needed('occupationVal', 'OCR_PEKERJAAN_ERR'),
  needed('nationality', 'OCR_KEWARGANEGARAAN_ERR'),
  needed('validIdCard', 'OCR_BERLAKU_HINGGA_ERR'),
];
