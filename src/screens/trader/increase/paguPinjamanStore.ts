import { createPersonalStore } from '../../../core/createStore';
import type { ServerId } from '../../../core/received';
import { emptyAddress } from '../../../core/stores/emptyAddress';

/** A trader's request for a higher limit. It outlives its pages, and an earlier request is where the next one begins. */
export const paguPinjamanStore = createPersonalStore(() => ({
  // Each photo with its file and the place where it was sent.
  ktpIdFoto: '' as ServerId,
  ktpFotoBase64: null as string | null,
  ktpFileName: null as string | null,
  ktpContentType: null as string | null,
  latitudeKtp: null as number | null,
  longitudeKtp: null as number | null,
  kartuKeluargaIdFoto: '' as ServerId,
  kartuKeluargaFotoBase64: null as string | null,
  kartuKeluargaFileName: null as string | null,
  kartuKeluargaContentType: null as string | null,
  latitudeKartuKeluarga: null as number | null,
  longitudeKartuKeluarga: null as number | null,
  tempatUsahaIdFoto: '' as ServerId,
  tempatUsahaFotoBase64: null as string | null,
  tempatUsahaFileName: null as string | null,
  tempatUsahaContentType: null as string | null,
  latitudeTempatUsaha: null as number | null,
  longitudeTempatUsaha: null as number | null,

  noRekening: '',
  ...emptyAddress(),

  /** "L" (male) or "P" (female) */
  gender: '',
  placeOfBirth: '',
  /** Epoch milliseconds */
  tglInMilis: '' as number | '',
  /** Another number of the applicant. */
  noHandphone: '',
  namaUsaha: '',
  lamaUsaha: '',
  lamaUsahaCode: '' as string | number,
  /** The wanted limit, chosen anew on every visit. */
  pilihPlafon: '' as number | '',
  /** The server's words on the request. */
  paguPinjamanResult: '',
}));
