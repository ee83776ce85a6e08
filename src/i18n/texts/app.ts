/** The frame around the screens, and the first ones: welcome and PIN lock. */
export const app = {
  page_back: 'KEMBALI',
  page_try_again: 'COBA LAGI',
  page_load_failed_title: 'Halaman tidak dapat dimuat',
  page_load_failed_text: 'Periksa koneksi internet Anda, lalu coba lagi.',
  page_refused_text: 'Alamat halaman ini tidak dapat dibuka di aplikasi.',
  page_broken_title: 'Halaman ini tidak dapat ditampilkan',
  page_broken_text: 'Data Anda aman. Silakan coba lagi, atau hubungi kami bila terjadi lagi.',

  pin_delete_digit: 'Hapus angka terakhir',
  pin_digits_entered: 'Angka PIN yang terisi',
  PIN_VALIDATION: 'Validasi PIN',
  PIN_ENTER_SIX_DIGIT: 'Masukan 6 angka kode PIN anda',
  INFO_GLOBAL_SESSION: 'Sesi anda sudah habis',
  FORGOTPIN: 'Lupa Pin',
  VERIFICATION_VALID_PIN_LABEL: 'Anda membutuhkan pin untuk keamanan bertransaksi\nBuat PIN?',

  TITLE_FIRST: 'Selamat Datang di Kelvora',
  TITLE_SECOND:
    'Kami adalah platform peer to peer lending pertama\nyang menghubungkan Pemodal dan Peminjam \n dengan cara cepat dan aman',
  signIn_Title: 'Masuk',
  register: 'Daftar',
  FOOTER_HELPDESK: 'Bantuan',
  help_no_app: 'Ponsel Anda tidak memiliki aplikasi untuk membuka ini.',

  LABEL_GLOBAL_CHANGE_ACCOUNT: 'Ganti Akun',
  LABEL_CHANGE_ACCOUNT: 'Apakah anda ingin masuk menggunakan akun lain?',
  INFO_GLOBAL_SIGNOUT_CONFIRMATION: 'Keluar dari aplikasi Kelvora?',
  INFO_GLOBAL_LOGIN_ON_OTHER_DEVICES: 'Anda sudah login di perangkat lain',
  password_refused:
    'Kata sandi yang tersimpan di ponsel ini ditolak server, mungkin karena sudah diubah. Masuk lagi sekarang?',
} as const;
