import { millisToSentDate } from '../../../core/dateHelpers';
import { productInProgress } from '../../../core/productInProgress';
import type { paguPinjamanStore } from './paguPinjamanStore';

/** Higher limits are paid out there alone. */
export const BANK = 'BANK PRAVENKO';

/** The request for a higher limit as the server takes it: each photo goes along, the card's without its id. */
export const limitRequest = (asked: typeof paguPinjamanStore) => ({
  idProduct: productInProgress().id,
  fotoKtp: asked.ktpFotoBase64,
  fileName: asked.ktpFileName,
  contentType: asked.ktpContentType,
  jenisKelamin: asked.gender,
  tempatLahir: asked.placeOfBirth,
  tglLahir: millisToSentDate(asked.tglInMilis),
  alamat: asked.streetName,
  rt: asked.rt,
  rw: asked.rw,
  provinsi: asked.province,
  kabupaten: asked.city,
  kecamatan: asked.subDistrict,
  kelurahan: asked.village,
  kodePos: asked.zipCode,
  namaUsaha: asked.namaUsaha,
  usahaSejak: asked.lamaUsahaCode,
  noTelpLain: asked.noHandphone,
  idFotoKeluarga: asked.kartuKeluargaIdFoto,
  idFotoTempatUsaha: asked.tempatUsahaIdFoto,
  latitudeKtp: asked.latitudeKtp,
  longitudeKtp: asked.longitudeKtp,
  latitudeKartuKeluarga: asked.latitudeKartuKeluarga,
  longitudeKartuKeluarga: asked.longitudeKartuKeluarga,
  kartuKeluargaFoto: asked.kartuKeluargaFotoBase64,
  kartuKeluargaFileName: asked.kartuKeluargaFileName,
  kartuKeluargaContentType: asked.kartuKeluargaContentType,
  latitudeTempatUsahaBaru: asked.latitudeTempatUsaha,
  longitudeTempatUsahaBaru: asked.longitudeTempatUsaha,
  tempatUsahaBaruFoto: asked.tempatUsahaFotoBase64,
  tempatUsahaBaruFileName: asked.tempatUsahaFileName,
  tempatUsahaBaruContentType: asked.tempatUsahaContentType,
  namaBank: BANK,
  nominalPengajuanPinjaman: asked.pilihPlafon,
  noAkunBank: asked.noRekening,
  amount: String(asked.pilihPlafon),
});
