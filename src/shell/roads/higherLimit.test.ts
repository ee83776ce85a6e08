import { choose, chooseDate, openProduct, photograph, pick, press, sees, type } from './hand';
import { search } from './search';

search('a higher limit of a trader', {
  account: '03',
  async open() {
    await openProduct(/^Pedagang Pulsa/);
    await press('Tambah limit');
  },
  async walk() {
    for (const paper of ['Foto KTP', 'Foto Kartu Keluarga', 'Foto Tempat Usaha']) await photograph(paper);
    await press('SELANJUTNYA');
    await type('Nomor Rekening', '1234567890');
    await type('Alamat Lengkap (Sesuai KTP)', 'Jalan Melati 8');
    await type('RT', '003');
    await type('RW', '007');
    await choose(/^Provinsi/, 'DKI Jakarta');
    await choose(/^Kota/, 'Jakarta Selatan');
    await choose(/^Kecamatan/, 'Tebet');
    await choose(/^Kelurahan/, 'Tebet Barat');
    await press('SELANJUTNYA');
    await type('Tempat Lahir', 'Jakarta');
    await pick('Wanita');
    await choose(/^Plafon/, 'Rp 3.000.000');
    await type('No Handphone Lain', '081200000099');
    await type('Nama Usaha', 'Konter Citra');
    await choose(/^Lama Usaha/, 'Lebih dari 2 Tahun');
    await chooseDate(/^Tanggal Lahir/, '1990-03-05');
    await press('SELANJUTNYA');
    await sees(/kenaikan limit Anda sudah kami terima/);
  },
});
