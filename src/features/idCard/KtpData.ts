/** What the rows of an ID card say. "" is what could not be read. */
export interface KtpData {
  provinsi: string;
  kota: string;
  nik: string;
  nama: string;
  /** The birthplace. */
  alamatTglLahir: string;
  /** "05 Mar 1990" */
  tglLahir: string;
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
  /** A date, or "SEUMUR HIDUP". */
  berlakuHingga: string;
}
