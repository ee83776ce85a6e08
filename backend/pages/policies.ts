/** Texts that the app shows in its own pages, so they are fragments without a head. */
const paragraphs = (sections: [string, string][]): string =>
  sections.map(([title, text]) => `<h3>${title}</h3><p>${text}</p>`).join('');

/**
 * Each pair becomes an h3 with one paragraph below it, joined once on loading into a single
 * string. The numbers are part of the titles, so adding or moving a section means renumbering the
 * rest by hand. The popUp page puts this under its own h1.
 */
export const terms = paragraphs([
  [
    '1. Tentang layanan',
    'Kelvora mempertemukan penerima pinjaman dengan pemberi pinjaman secara elektronik. Dengan memakai aplikasi ini Anda menyetujui syarat dan ketentuan berikut.',
  ],
  [
    '2. Akun Anda',
    'Satu orang hanya boleh memiliki satu akun. Data yang Anda isi harus benar dan milik Anda sendiri. Jaga kerahasiaan kata sandi, PIN dan kode OTP; petugas kami tidak pernah memintanya.',
  ],
  [
    '3. Pinjaman',
    'Jumlah, jangka waktu, bunga dan biaya ditampilkan sebelum Anda mengajukan pinjaman. Pengajuan dapat disetujui atau ditolak sesuai hasil penilaian kelayakan.',
  ],
  [
    '4. Pembayaran',
    'Bayarlah sebelum tanggal jatuh tempo melalui nomor virtual account Anda. Keterlambatan dikenai denda sesuai perjanjian pinjaman.',
  ],
  ['5. Pengaduan', 'Sampaikan keluhan lewat menu Bantuan. Kami menjawab paling lambat dalam 10 hari kerja.'],
]);

/**
 * The same shape as the terms, but the titles carry no numbers, so sections can be moved freely.
 * The privacy page wraps it in the common layout. Texts go into the markup unescaped, so a "<" or
 * "&" in them has to be written as an entity.
 */
export const privacy = paragraphs([
  [
    'Data yang kami kumpulkan',
    'Nama, nomor telepon, email, data KTP, foto, data pekerjaan atau usaha, rekening bank, serta lokasi saat Anda mengunggah dokumen.',
  ],
  [
    'Untuk apa data dipakai',
    'Untuk memeriksa identitas, menilai kelayakan pinjaman, mencairkan dana, menagih pembayaran dan memenuhi kewajiban hukum.',
  ],
  [
    'Siapa yang menerima data',
    'Pemberi pinjaman, bank mitra dan lembaga yang berwenang, masing-masing hanya data yang mereka perlukan. Kami tidak menjual data Anda.',
  ],
  ['Hak Anda', 'Anda dapat meminta salinan, perbaikan atau penghapusan data lewat menu Bantuan.'],
]);

/**
 * Also a bare fragment: whoever shows it has to supply the page around it, with a heading above
 * h3.
 */
export const attention = paragraphs([
  [
    'Perhatian',
    'Layanan pinjam meminjam berbasis teknologi informasi adalah kesepakatan perdata antara pemberi dan penerima pinjaman, sehingga segala risiko ditanggung oleh masing-masing pihak.',
  ],
  [
    'Pinjamlah seperlunya',
    'Pastikan Anda mampu membayar kembali sebelum meminjam. Tunggakan tercatat dan dapat menyulitkan Anda memperoleh pinjaman lain.',
  ],
]);
