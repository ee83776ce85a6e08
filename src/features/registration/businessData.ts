import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { photoId } from './conversions';
import type { SectionSettings } from './createSection';
import { withProduct } from './sectionDraft';

/** The business data, as far as the products have them alike. Each adds its calls. */
export const businessData = {
  name: 'business',
  draft: dataUsahaStore,
  rows: {
    idFotoUsaha: { load: 'businessPhotoId', save: 'businessPhotoId', as: photoId },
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
  },
  photo: registrationPhotosUploadStore.business,
  sends: withProduct,
} satisfies SectionSettings<typeof dataUsahaStore>;
