/** What the rows of an ID card say. "" is what could not be read. */
export interface KtpData {
  provinsi: string;
  kota: string;
  nik: string;
  nama: string;
  /** The birthplace. */
  alamatTglLahir: string;
  /** Epoch milliseconds; "" for a day that doesn't exist. */
  tglLahir: number | '';
  jenisKelamin: string;
  golDarah: string;
  alamat: string;
  rt: string;
  rw: string;
  kelurahan: string;
  kecamatan: string;
  agama: string;
  statusPerkawinan: string;
  pekerjaan: string;
  kewarganegaraan: string;
  /** "17 Agt 2032", or "SEUMUR HIDUP". */
  berlakuHingga: string;
}
