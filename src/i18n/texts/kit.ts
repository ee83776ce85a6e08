/** What the fields, lists and dialogs themselves say. */
export const kit = {
  kit_back: 'Kembali',
  kit_close: 'Tutup',
  kit_empty_list: 'Tidak ada data',
  kit_hide_password: 'Sembunyikan kata sandi',
  kit_home: 'Beranda',
  kit_load_again: 'Muat ulang',
  kit_loading: 'Memuat',
  kit_locked: 'tidak dapat diubah',
  kit_next: 'Berikutnya',
  kit_nothing_found: 'Tidak ditemukan',
  kit_page: 'Halaman {{page}} dari {{pages}}',
  kit_picture: 'Gambar',
  kit_previous: 'Sebelumnya',
  kit_search: 'Cari',
  kit_search_clear: 'Hapus pencarian',
  kit_show_password: 'Tampilkan kata sandi',
  // The words in the pictures of the first start, for screen readers.
  kit_slide_bills: 'Bayar tepat waktu. Tagihan dan riwayat pembayaran selalu dapat Anda lihat.',
  kit_slide_costs: 'Biaya jelas sejak awal. Lihat seluruh biaya dan tanggal jatuh tempo sebelum mengajukan.',
  kit_slide_phone: 'Cukup dari ponsel Anda. Isi data dan foto dokumen langsung di aplikasi.',
  kit_unread: '{{title}}, {{count}} belum dibaca',
} as const;
