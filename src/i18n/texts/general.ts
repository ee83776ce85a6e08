/** General words, buttons and messages. */
export const general = {
  // The language code that requests carry
  languageType: 'ID',

  // Buttons
  next_button: 'SELANJUTNYA',
  submit_button: 'SIMPAN',
  cancel_button: 'BATAL',
  search_button: 'CARI',
  SKIP: 'LEWATI',
  GET_STARTED: 'MULAI',
  LENDER_DATA_SAVE: 'Simpan',
  LABEL_GLOBAL_AGREE: 'Setuju',
  LABEL_GLOBAL_CANCEL: 'Batal',
  LABEL_GLOBAL_CAPS_CLOSE: 'TUTUP',
  LABEL_GLOBAL_CAPS_RESET: 'SETEL ULANG',
  LABEL_GLOBAL_CAPS_SEND: 'KIRIM',
  LABEL_GLOBAL_DELETE: 'Hapus',
  LABEL_GLOBAL_DONE: 'Selesai',
  LABEL_GLOBAL_EDIT: 'Edit',
  LABEL_GLOBAL_FILTER: 'Saring',
  LABEL_GLOBAL_LOAD_MORE: 'Muat Lebih Banyak',
  LABEL_GLOBAL_PAY: 'Bayar',
  LABEL_GLOBAL_USE: 'Gunakan',

  // Words
  LABEL_CHOOSE: 'PILIH',
  LABEL_GLOBAL_CAPS_INFO: 'INFO',
  LABEL_GLOBAL_INFO: 'Info',
  LABEL_GLOBAL_MONTHS: 'Bulan',
  LABEL_GLOBAL_YEAR: 'Tahun',
  LABEL_GLOBAL_NAME: 'Nama',
  LABEL_GLOBAL_OPTIONAL: 'Opsional',
  LABEL_GLOBAL_STEP: 'Step ',
  LABEL_GLOBAL_SUCCESS: 'Berhasil',

  // Questions
  VERIFICATION_VALID_PIN_ACCEPT: 'Ya',
  VERIFICATION_VALID_PIN_ACCEPT_OK: 'Ok',
  VERIFICATION_VALID_PIN_DECLINE: 'Tidak',
  VERIFICATION_VALID_LENDER_ACCEPT: 'Ya',
  VERIFICATION_VALID_LENDER_LABEL: 'Anda Harus melengkapi data terlebih dahulu',
  LABEL_GLOBAL_PRESS_ONE_MORE: 'Tekan tombol BACK sekali lagi untuk keluar dari aplikasi',

  // Notices
  INFO_GLOBAL_CONGRATS: 'Selamat',
  INFO_GLOBAL_CONGRATS_WILL_PROCESS: 'Selamat, permintaan anda akan segera diproses!',
  INFO_GLOBAL_CHECK_LATER: 'Silahkan periksa nanti',
  LABEL_GLOBAL_CONGRATS: 'Selamat',
  no_data_message: 'Tidak Ada Data',

  // Errors that any form can show
  LABEL_GLOBAL_CANNOT_EMPTY: 'Tidak Boleh Kosong',
  custom_empty_err: '{{title}} tidak boleh kosong!',
  custom_empty_photo_err: 'Foto {{title}} tidak boleh kosong!',

  // Connection and faults
  request_done: 'Permintaan Anda sudah diproses.',
  request_refused: 'Permintaan Anda belum dapat diproses. Silakan coba lagi nanti.',
  ConnectionTrouble: 'Koneksi Bermasalah',
  INFO_GLOBAL_OFFLINE: 'Anda tidak terhubung internet',
  INFO_GLOBAL_OFFLINE_2: 'Anda tidak terhubung internet, mohon periksa jaringan anda dan ulangi kembali',
  INFO_GLOBAL_NOT_SENT: 'Permintaan anda belum dikirim, karena aplikasi terkunci. Silakan coba lagi.',
  INFO_GLOBAL_OUTCOME_UNKNOWN:
    'Jawaban server tidak kami terima, jadi permintaan anda mungkin sudah diproses. Periksa riwayat atau data anda dahulu sebelum mencoba lagi.',
  INFO_GLOBAL_TRY_UNANSWERED:
    'Anda tidak terhubung ke server: jawabannya tidak kami terima. Periksa jaringan anda, lalu coba lagi.',
  INFO_GLOBAL_NOT_CONNECTED:
    'Anda tidak terhubung ke server, silahkan periksa jaringan anda atau hubungi customer service kami',
  INFO_GLOBAL_NO_PUSH_TOKEN:
    'Aplikasi belum mendapat kunci pengaman dari layanan notifikasi ponsel anda, jadi data anda belum bisa dikirim dengan aman. Aktifkan atau perbarui layanan itu, lalu coba lagi.',
  INFO_GLOBAL_UNREADABLE:
    'Server sudah menjawab, tetapi jawabannya tidak dapat dibaca aplikasi. Silakan coba lagi nanti atau hubungi customer service kami.',
  INFO_GLOBAL_ERROR_OCCURED: 'Terjadi kesalahan mengakses halaman {{word}}, silahkan coba kembali lain waktu',
  LABEL_ROUTER_ERROR_NO_PRODUCT_ID: 'Terjadi kesalahan mengakses halaman, mohon mulai ulang aplikasi',
  something_went_wrong: 'Terjadi kesalahan, mohon ulangi lagi',
  wrongProductCode: 'Terjadi kesalahan produk, mohon restart aplikasi',

  // Updates
  INFO_GLOBAL_FORCE_UPDATE: 'Perbarui aplikasi ke terbaru untuk penggunaan lebih lanjut',
  VERIFICATION_UPDATE_ACCEPT: 'Perbaharui',
  VERIFICATION_UPDATE_DECLINE: 'Tutup',

  // Permissions
  ERROR_PERMISSION_NOT_ALLOWED_2:
    'Anda perlu mengijinkan akses kamera dan lokasi untuk melanjutkan pinjaman, akses permission dapat dilakukan di menu pengaturan handphone anda',
  permission_in_browser: 'Izinkan akses di pengaturan browser Anda, lalu muat ulang halaman ini.',
  turnOnGPSBorrower: 'Anda harus menyalakan dan mengijinkan akses GPS untuk melanjutkan',
  turnOnGPSBorrower2: 'Anda harus menyalakan dan mengijinkan akses GPS',

  // Terms
  TNC_ATTENTION: 'PERHATIAN',
  TNC_S_K: 'Syarat & Ketentuan',
  TNC_K_P: 'Kebijakan Privasi',
  TNC_VERSION: 'Version ',
  TNC_AGREE_TO: 'Saya setuju pada ',
  TNC_ERROR: 'Mohon menyutujui ',
  TERM_AND_CONDITIONS: 'syarat dan ketentuan penggunaan Kelvora',
  terms_and_conditions: 'Syarat dan Ketentuan yang berlaku di Kelvora',
  terms_and_conditions_new: 'Syarat dan Ketentuan yang berlaku di Kelvora',
  LABEL_GLOBAL_I_AGREE_TO: 'Saya setuju pada ',
  LABEL_GLOBAL_I_AGREE_TO_LONG: 'Dengan melanjutkan transaksi, Saya setuju pada ',
  LABEL_GLOBAL_I_AGREE_TO_READ: 'Saya telah membaca dan memahami ',
} as const;
