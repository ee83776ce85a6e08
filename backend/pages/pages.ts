/*
 * Turns a path into a finished HTML page, or undefined where there is none. Paths under the reset
 * prefix go to the reset page along with the world and any posted form. The others are looked up
 * in a fixed table of functions, which wrap their text in the common page layout when called.
 */
import type { World } from '../world';
import { page } from './html';
import { privacy, terms } from './policies';
import { RESET_PATH, resetPage } from './reset';

/**
 * Pairs of question and answer, shown in this order. Both are put into the markup as they stand.
 */
const faq: [string, string][] = [
  [
    'Bagaimana cara mendaftar?',
    'Tekan Daftar, ambil foto selfie, isi data Anda, lalu masukkan kode OTP yang kami kirim lewat SMS.',
  ],
  ['Berapa lama pengajuan diproses?', 'Biasanya 1 sampai 3 hari kerja setelah semua data lengkap.'],
  [
    'Bagaimana cara membayar?',
    'Buka Cara Bayar di halaman utama, pilih tagihan, lalu ikuti petunjuk untuk bank pilihan Anda.',
  ],
  [
    'Apa yang terjadi bila saya terlambat?',
    'Anda dikenai denda sesuai perjanjian dan tidak dapat mengajukan pinjaman baru sampai tagihan lunas.',
  ],
  [
    'Saya lupa PIN. Apa yang harus saya lakukan?',
    'Tekan Lupa PIN. Tautan untuk membuat PIN baru dikirim ke email Anda.',
  ],
];

/**
 * Built once on loading; the FAQ page only joins the pieces.
 */
const questions = faq.map(([question, answer]) => `<details><summary>${question}</summary><p>${answer}</p></details>`);

export const PIN_PAGE = '/kelvora/pages/pin';

/** The service's own web pages, by path. */
const pages: Record<string, () => string> = {
  // The key is the exported constant, so a link made from it and this entry can't drift apart.
  [PIN_PAGE]: () =>
    page(
      'Apa itu PIN?',
      '<p>PIN adalah 6 angka rahasia yang melindungi akun Anda. Aplikasi memintanya saat dibuka dan sebelum setiap transaksi.</p><h2>Memilih PIN</h2><p>Hindari tanggal lahir dan angka berurutan.</p><h2>Jaga kerahasiaannya</h2><p>Jangan beritahukan PIN kepada siapa pun, termasuk petugas Kelvora.</p>',
    ),
  '/cms/MobileWebViewAction_mobileWebViewFaq.action': () => page('Pertanyaan umum', questions.join('')),
  '/cms/MobileWebViewAction_popUp.action': () => page('Syarat dan Ketentuan', terms),
  '/kelvora/pages/privacy': () => page('Kebijakan Privasi', privacy),
  '/kelvora/pages/promo': () =>
    page('Promo bulan ini', '<p>Ajukan pinjaman pertama Anda bulan ini dan nikmati potongan biaya layanan 50 %.</p>'),
  '/web/HomeAction_home.action': () =>
    page('Kelvora', '<p>Pinjaman yang jelas biayanya, untuk karyawan, pedagang dan petani.</p>'),
  '/web/BranchLocationAction_list.action': () =>
    page(
      'Kantor cabang',
      '<h2>Jakarta</h2><p>Jalan Contoh 1, Jakarta Pusat</p><h2>Surabaya</h2><p>Jalan Contoh 2, Surabaya</p>',
    ),
  '/tabunganonline/eform': () =>
    page(
      'Bank Pravenko',
      '<p>Di sini bank mitra membuka formulir tabungan online. Layanan ini tidak termasuk server lokal.</p>',
    ),
  '/tabunganonline/eform/syaratdasernketentuan': () =>
    page(
      'Syarat dan Ketentuan Bank Pravenko',
      '<p>Rekening dibuka atas nama sendiri dengan KTP yang masih berlaku.</p>',
    ),
};

/** The page at a path, or nothing. */
export function renderPage(world: World, path: string, form?: URLSearchParams): string | undefined {
  // What follows the prefix is the ticket: "/kelvora/reset/ab12" gives "ab12". The prefix ends in
  // a slash, so "/kelvora/reset" alone goes on to the table and finds nothing.
  if (path.startsWith(RESET_PATH)) return resetPage(world, path.slice(RESET_PATH.length), form);
  // The fixed pages take no input, so a form sent to one gets undefined even though the path
  // exists. The match is exact.
  return form ? undefined : pages[path]?.();
}
