/** Electricity, phone credit and e-money. */
export const prepaid = {
  // Menu
  prepaid_purchase: 'Transaksi Prabayar',
  prepaid_purchase_history: 'Riwayat Pembelian',

  // Buying
  PLN_TRANSACTION: 'Transaksi PLN',
  PULSA_TRANSACTION: 'Transaksi Pulsa',
  LABEL_PULSA_SALDO_AKHIR: 'Sisa Saldo',
  PREPAID_NO_SALDO: 'Sisa Saldo Anda tidak mencukupi',
  PLN_ID_NUMBER: 'Nomor Meter / ID Pelanggan',
  PLN_PULSE: 'Nomor HP',
  PLN_SELECT_PRODUCT: 'Pilih Produk',
  invalid_pick_first_product: 'Pilih produk dahulu sebelum lanjut',
  prepaid_purchase_total_price: 'Total Harga',
  BUY: 'BELI',
  prepaid_type: 'Jenis',
  INFO_GLOBAL_INPUT_CARD_NUMBER_FIRST: 'Isi nomor dahulu',
  prepaid_meter_empty: 'Nomor Meter / ID Pelanggan kosong',
  prepaid_price_failed: 'Harga belum bisa dimuat. Tekan tombol di bawah untuk mencoba lagi.',
  prepaid_price_wait: 'Harga masih dimuat, mohon tunggu sebentar',
  prepaid_checking: 'Memeriksa pesanan Anda',
  prepaid_order: '{{product}} untuk {{number}}, {{price}}',
  prepaid_token_where: 'Token muncul di Riwayat Pembelian',

  // Phone number
  empty_phone_number: 'Nomor handphone tidak boleh kosong',
  min_digit_phone_number: 'No. handphone tidak boleh dibawah 10 angka',
  start_phone_number: "Nomor handphone harus dimulai dengan '08'",
  invalid_phone_number: 'Nomor handphone tidak valid',

  // E-money
  HEADER_EMONEY: 'Uang Elektronik',
  HEADER_PURCHASE_EMONEY: 'Transaksi Uang Elektronik',
  card_number: 'Nomor Kartu',
  LABEL_CARDNUMBER_REQUIRED: 'Nomor kartu Harus diisi',
  LABEL_CARDNUMBER_LENGHT: 'Kartu harus terdiri dari 16 digit angka',
  LABEL_NOMINAL_REQUIRED: 'Mohon isi jumlah transaksi yang ingin diisi',
  LABEL_TOPUP_CONFIRMATION: 'Konfirmasi Top-Up',
  LABEL_TYPE_OF_CARD: 'Jenis Kartu',
  LABEL_PRICE: 'Harga',
  VIRTUALPAY_PHONE: 'Nomor Handphone',
  empty_phone_number_vp: 'Nomor handphone tidak boleh kosong',
  LABEL_FAQ_INFORMATION: 'Keterangan',
  LABEL_FAQ_1_UE: 'Pastikan nomor kartu yang anda masukan sudah benar.',
  LABEL_FAQ_2_UE: 'Maksimal saldo dalam satu kartu adalah Rp 2 juta.',
  LABEL_FAQ_3_UE: 'Top up uang elektronik untuk E-money, BRIZZI, dan TAP CASH',
  LABEL_FAQ_4_UE:
    'Setelah top-up, perbarui saldo kartu Anda di ATM dan saluran bank terdekat atau outlet ritel terdekat.',
  INFO_GLOBAL_WAIT_CHECK_PURCHSEHISTORY: 'Silahkan menunggu beberapa saat dan periksa di Riwayat Pembelian',
  NOTIF_UE_SUCCES:
    'Silahkan lakukan update saldo pada kartu anda di ATM Channel Bank tersebut atau gerai retail terdekat',
  LABEL_LAST_TRANSACTION: 'Transaksi Terakhir',
  LABEL_NO_DATA_HANDLING: 'Belum ada data\ntransaksi terakhir',

  // Favourites
  LABEL_GLOBAL_FAVORITE: 'Favorites',
  LABEL_GLOBAL_ADD_NEW: 'Tambah Baru',
  LABEL_GLOBAL_CONTACT_SEARCH: 'Cari Kontak',
  LABEL_GLOBAL_NUMBER_SEARCH: 'Cari Nomor kartu',
  LABEL_GLOBAL_NUMBER: 'Nomor',
  LABEL_GLOBAL_DESCRIPTION: 'Deskripsi',
  LABEL_DESCRIPTION_REQUIRED: 'Deskripsi Harus diisi',
  PLN_EMPTY_FAV: 'Tidak Boleh Kosong',
  DESC_EMPTY_FAV: 'Tidak Boleh Kosong',
  INFO_GLOBAL_ERROR_LIMIT_FAVORITE:
    'Anda mencapai batas maksimum penyimpanan favorit. Silahkan hapus beberapa list untuk melanjutkan',

  favourites_search: 'Cari Kontak...',
  favourites_add_title: 'TAMBAH FAVORIT',
  DELETE_FAVORITES: ' dari favorit',
  favourites_description_empty: 'Deskripsi tidak boleh kosong',
  favourites_none: 'Belum ada favorit. Simpan nomor yang sering Anda pakai, lalu pilih dari sini.',

  // History; the server's status text is compared with the first two
  SUCCESS: 'BERHASIL',
  FAILED: 'GAGAL',
  LABEL_GLOBAL_PREPAID_HISTORY: 'Riwayat Prabayar',
  LABEL_GLOBAL_CAPS_SUCCESS: 'BERHASIL',
  LABEL_GLOBAL_CAPS_PENDING: 'TERTUNDA',
  LABEL_GLOBAL_CAPS_FAILED: 'GAGAL',

  // One purchase
  LABEL_GLOBAL_PURCHASE_DETAIL: 'Detil Pembayaran',
  LABEL_GLOBAL_CAPS_PURCHASE_DETAIL: 'DETIL PEMBAYARAN',
  INFO_GLOBAL_SUMMARY_OF_PURCHASE: 'Berikut adalah ringkasan pembayaran anda',
  LABEL_GLOBAL_PROVIDER: 'Penyedia',
  LABEL_GLOBAL_TRANSACTION_DATE: 'Tanggal Transaksi',
  LABEL_GLOBAL_TRANSACTION_CODE: 'Kode Transaksi',
  LABEL_GLOBAL_PLN_ID: 'Meter ID',
  LABEL_GLOBAL_PHONE_NUMBER: 'Nomor Handphone',
  LABEL_GLOBAL_STATUS: 'Status',
  LABEL_GLOBAL_PRODUCT_NAME: 'Nama Produk',
  LABEL_GLOBAL_SERIAL_NUMBER: 'Nomor Seri',
  LABEL_GLOBAL_SHOW_TOKEN: 'Tampilkan Token',
  LABEL_GLOBAL_COPY_TOKEN: 'Salin Token',
  prepaid_token: 'Token PLN',
  prepaid_token_copied: 'Token tersalin',
  prepaid_token_later: 'Token belum tersedia. Silakan periksa beberapa saat lagi.',
  prepaid_history_hint:
    'Pembelian yang baru saja dibuat bisa muncul beberapa saat kemudian. Pilih tanggal lain untuk melihat yang sebelumnya.',
  LABEL_GLOBAL_AMOUNT: 'Jumlah',
  LABEL_GLOBAL_SHOW: 'Tampilkan',
} as const;
