import { clearDataAsyncStoreOCRktp } from '../../core/clearDataAsyncStoreOCRktp';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { day, gender, nationality, npwp, photoId } from './conversions';
import type { SectionSettings } from './createSection';
import type { PersonalDraft } from './fields';
import { withProduct } from './sectionDraft';

/** What every product's server record has. */
const rows = {
  idFotoKtp: { load: 'idFotoKtp', save: 'idFotoKtp', as: photoId },
  name: 'nama',
  ktp: 'noKtp',
  gender: { load: 'jenisKelamin', save: 'jenisKelamin', as: gender },
  bloodType: 'golDarah',
  placeOfBirth: 'tempatLahir',
  dateSelectedMillis: { load: 'tglLahir', save: 'tglLahir', as: day },
  streetName: 'alamat',
  rt: 'rt',
  rw: 'rw',
  province: 'provinsi',
  city: { load: 'kabupaten', save: 'kota' },
  subDistrict: 'kecamatan',
  village: 'kelurahan',
  zipCode: 'kodePos',
  // The server's own spelling.
  nationality: { load: 'kewarganegaraan', save: 'kewanegaraan', as: nationality },
  religion: { load: 'agama', save: 'agamaId', id: 'religionVal' },
  statusPerkawinan: { load: 'statusKawinan', save: 'statusPerkawinanId', id: 'statusPerkawinanVal' },
  occupation: { load: 'perkerjaan', save: 'pekerjaanId', id: 'occupationVal' },
  npwp: { load: 'noNpwp', save: 'noNpwp', as: npwp },
  validIdCard: 'validPeriod',
} satisfies SectionSettings<PersonalDraft & { idFotoKtp: string | number }>['rows'];

/** The personal data, as far as the products have them alike. Each adds its calls, and rows of its own. */
export const personalData = {
  name: 'personal',
  draft: onBoardingBorrowerStore,
  rows,
  /** All that the server closes once they are filled. */
  locks: (Object.keys(rows) as (keyof typeof rows)[]).filter(field => field !== 'nationality'),
  photo: registrationPhotosUploadStore.ktp,
  sends: withProduct,
  onSaved: clearDataAsyncStoreOCRktp,
} satisfies SectionSettings<typeof onBoardingBorrowerStore>;
