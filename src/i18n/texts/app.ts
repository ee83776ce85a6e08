/** The frame around the screens. */
export const app = {
  page_back: 'KEMBALI',
  page_try_again: 'COBA LAGI',
  page_not_built_title: 'Halaman ini belum tersedia',
  page_not_built_text: 'Kami masih mengerjakannya. Silakan kembali ke halaman sebelumnya.',
  page_load_failed_title: 'Halaman tidak dapat dimuat',
  page_load_failed_text: 'Periksa koneksi internet Anda, lalu coba lagi.',
  page_refused_text: 'Alamat halaman ini tidak dapat dibuka di aplikasi.',
  page_broken_title: 'Halaman ini tidak dapat ditampilkan',
  page_broken_text: 'Data Anda aman. Silakan coba lagi, atau hubungi kami bila terjadi lagi.',

  pin_delete_digit: 'Hapus angka terakhir',
  pin_digits_entered: 'Angka PIN yang terisi',
} as const;
