import { day, gender, id, nationality, npwp } from './conversions';
import type { SectionSettings } from './createSection';
import type { PersonalDraft } from './fields';

/** The personal data as every product's server record has them. A product adds its own rows, or drops some. */
export const personalRows = {
  idFotoKtp: { load: 'idFotoKtp', save: 'idFotoKtp', as: id },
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

/** All of them that the server closes once they are filled. */
export const personalLocks = (Object.keys(personalRows) as (keyof typeof personalRows)[]).filter(
  field => field !== 'nationality',
);
