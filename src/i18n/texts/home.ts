/** Home, messages and the pages that open from there. */
export const home = {
  // Tiles and buttons
  LABEL_ICON_GLOBAL_HOW_TO_PAY: 'Cara Bayar',
  LABEL_ICON_GLOBAL_LOAN: 'Pinjaman',
  LABEL_ICON_GLOBAL_HISTORYS: 'Riwayat',
  FOOTER_CHAT: 'Pesan',
  FOOTER_PROFILE: 'Profil',
  FOOTER_HELP: 'Masih Belum Terjawab?',

  // The bill that is due
  LABEL_DASHBOARD_PLEASE_PAY: 'Mohon untuk menyelesaikan pembayaran\nsebelum melakukan transaksi lainnya',
  LABEL_DASHBOARD_AMOUNT_PAY: 'Jumlah yang harus dilunaskan',
  LABEL_DASHBOARD_PAY: 'Bayar',

  home_penalty: 'Termasuk denda {{amount}}',
  home_due_on: 'Jatuh tempo',
  home_first_due_on: 'Jatuh tempo pertama',
  home_loading: 'Memuat data pinjaman Anda',
  home_failed: 'Data pinjaman belum dapat dimuat',
  home_offline: 'Data pinjaman Anda tampil setelah terhubung ke internet',
  home_filed: 'Pengajuan Anda sedang diproses',
  home_known_at: 'Data per {{time}}',
  home_upgrade: 'Naikkan limit Anda',
  home_other_bills: '{{count}} tagihan lainnya',
  home_offer: 'Pinjaman Tunai',
  home_offer_costs: 'Lihat biaya sebelum mengajukan',
  home_offer_fill: 'Lengkapi data sekali saja',
  home_offer_choose: 'Setelah disetujui, pilih pinjaman Anda',
  home_offer_open: 'Lihat biaya',
  home_offer_fill_now: 'Lengkapi data',
  home_offer_choose_now: 'Pilih pinjaman',

  // Products
  DASHBOARD_PRODUCT_TITLE: 'Temukan Produk Pinjaman Lainnya',
  DASHBOARD_PRODUCT_ROUTER: 'Temukan Produk Pinjaman yang sesuai dengan kebutuhan Anda',
  DASHBOARD_NAVIGATOR_PRODUCT_TITLE: 'Pilihan Produk Pinjaman',
  product_maintenance: 'Sedang pemeliharaan',
  products_failed: 'Daftar produk belum dapat dimuat',
  products_offline: 'Daftar produk tampil setelah terhubung ke internet',
  DESC_PREPAID_PURCHASE: 'Beli/top up saldo pulsa dan PLN Anda melalui Kelvora dan dapatkan harga terbaik',
  DESC_BANK_PRAVENKO:
    'Miliki rekening Bank Pravenko Anda sekarang juga. Mulai langkah pertama melalui aplikasi Kelvora',
  LABEL_GLOBAL_FIND_OUT_MORE: 'Temukan Lebih',
  banners_title: 'Promo untuk Anda',

  // The bank account to check before a loan
  BANK_POPUP_TITLE: 'Pastikan Rekening Bank yang anda cantumkan aktif dan benar.',
  BANK_POPUP_BANK: 'Bank',
  BANK_POPUP_NAME_ACC: 'Nama Rekening',
  BANK_POPUP_NO_ACC: 'Nomor Rekening',
  BANK_POPUP_INFO: 'Jika terdapat perubahan Rekening Bank, mohon hubungi customer services kami. Terima kasih',
  BANK_POPOP_OK: 'Lanjut',
  BANK_POPOP_CALL_CS: 'Hubungi CS',

  // Messages
  chat: 'Pesan',
  CHAT_DETAIL: 'Detail Pesan',
  EDIT_CHAT: 'Atur Pesan',
  chat_options: 'Pilihan',
  chat_delete_ticked: 'Hapus pesan terpilih',
  LABEL_GLOBAL_UNREAD: 'Belum Dibaca',
  LABEL_GLOBAL_ENTER_MESSAGE: 'Tulis Pesan',
  DELETE_CHAT: 'Hapus ',
  DELETE_CHAT_2: ' Pesan?',

  // Web pages
} as const;
