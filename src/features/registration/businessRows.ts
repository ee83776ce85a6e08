import type { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { id } from './conversions';
import type { SectionSettings } from './createSection';

/** The business data as every product's server record has them. */
export const businessRows = {
  idFotoUsaha: { load: 'businessPhotoId', save: 'businessPhotoId', as: id },
  namaUsaha: 'namaUsaha',
  lamaUsaha: { load: 'lamaUsaha', save: 'lamaUsaha', id: 'lamaUsahaCode' },
  statusUsaha: { load: 'statusUsaha', save: 'statusUsaha', id: 'statusUsahaCode' },
  streetName: 'alamatUsaha',
  rt: 'rtUsaha',
  rw: 'rwUsaha',
  province: 'provinsiUsaha',
  city: 'kabupatenUsaha',
  subDistrict: 'kecamatanUsaha',
  village: 'kelurahanUsaha',
  zipCode: 'kodePosUsaha',
} satisfies SectionSettings<typeof dataUsahaStore>['rows'];
