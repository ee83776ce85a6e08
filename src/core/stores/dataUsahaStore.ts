import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';
import { emptyAddress } from './emptyAddress';

/** The business data of the product in progress. */
export const dataUsahaStore = createPersonalStore(() => ({
  idFotoUsaha: null as ServerId,
  namaUsaha: '',
  lamaUsaha: '',
  lamaUsahaCode: '' as string | number,
  statusUsaha: '',
  statusUsahaCode: '' as string | number,
  ...emptyAddress(),
  npwpUsaha: '',
}));
