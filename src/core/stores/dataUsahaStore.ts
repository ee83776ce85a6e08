import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';

/** The business data of the product in progress. */
export const dataUsahaStore = createPersonalStore(() => ({
  idFotoUsaha: null as ServerId,
  namaUsaha: '',
  errNamaUsaha: '',
  lamaUsaha: '',
  errLamaUsaha: '',
  lamaUsahaCode: '' as string | number,
  statusUsaha: '',
  errstatusUsaha: '',
  statusUsahaCode: '' as string | number,
  streetName: '',
  streetNameErr: '',
  rt: '',
  rtErr: '',
  rw: '',
  rwErr: '',
  province: '',
  provinceErr: '',
  city: '',
  cityErr: '',
  subDistrict: '',
  subDistrictErr: '',
  village: '',
  villageErr: '',
  zipCode: '',
  zipCodeErr: '',
  npwpUsaha: '',
  npwpUsahaErr: '',
}));
