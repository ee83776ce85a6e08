import type { TextKey } from './texts';

/** Where the "id" table differs from the "en" table; every other text is the same in both. */
export const idTexts: { readonly [Key in TextKey]?: string } = {
  errBorrowerEmployeeDataSalaryDatePaymentRange: 'Tanggal gajian di antara 1-31',
  LABEL_GLOBAL_FAVORITE: 'Favorit',
  LABEL_PHOTO_OCR_FAILED_TITLE: 'Kendala mendeteksi E-KTP',
  place_of_birth: 'Kota Lahir',
  teller_other_2:
    'Sebutkan nomor  Virtual Account Bank Pravenko  Anda ke teller dan nama {{owner}} QQ Anda akan muncul',
};
