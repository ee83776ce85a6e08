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
  kit_nothing_found: 'Tidak ditemukan',
  kit_picture: 'Gambar',
  kit_search: 'Cari',
  kit_search_clear: 'Hapus pencarian',
  kit_show_password: 'Tampilkan kata sandi',
} as const;
