/** Signing up and in, PIN, password, profile and help. */
export const account = {
  // Without an account
  VALIDATION_NO_LOGIN_LABEL: 'Anda belum login ke aplikasi Kelvora. Silahkan login terlebih dahulu.',
  VALIDATION_NO_LOGIN_LOGIN: 'Login',
  VALIDATION_NO_LOGIN_DAFTAR: 'Daftar',
  INFO_GLOBAL_YOU_NEED_TO_LOGIN: 'Anda harus terdaftar atau masuk terlebih dahulu untuk dapat lanjut mengakses apps',
  LABEL_NO_LOGIN: 'Anda belum terdaftar di aplikasi Kelvora\nsilahkan daftar terlebih dahulu',

  // Signing in
  LOGIN_TITLE: 'Halo Sobat Kelvora.\nPastikan selalu jaga kerahasiaan data anda.',
  login_button: 'MASUK',
  LOGIN_FORGOT_PASSWORD_TITLE: 'Terkendala saat masuk?',
  LOGIN_FORGOT_PASSWORD: 'Lupa Password',
  handphone: 'Nomor Handphone',
  empty_handphone: 'Nomor handphone tidak boleh kosong!',
  password: 'Kata Sandi',
  empty_password_login: 'Kata sandi tidak boleh kosong',

  // Signing up
  SIGNUP_HEADER: 'Daftar',
  register_as_borrower: 'Daftar sebagai Peminjam',
  fullname: 'Nama Lengkap',
  registerNameSamebank: '*Nama sesuai dengan rekening Bank',
  empty_name: 'Nama tidak boleh kosong',
  length_empty_name: 'Nama tidak boleh kurang dari 3 digit',
  length_too_long_name: 'Nama tidak boleh lebih dari 50 digit',
  alphabetic_name: 'Nama lengkap tidak bisa diisi dengan symbol, angka atau spasi ganda',
  HANDPHONE_REQUIRED: 'Nomor handphone tidak boleh kosong!',
  HANDPHONE_INVALID: 'Nomor Handphone tidak valid ',
  PHONE_NUMBER_START: "Nomor Handphone harus dimulai dari'08'",
  email: 'Email aktif anda',
  emailBorrower: 'Email aktif anda',
  EMAIL_REQUIRED: 'Email tidak boleh kosong!',
  EMAIL_NOT_ValiD: 'Email tidak valid!',
  PASS_REQUIRED: 'Kata sandi tidak boleh kosong!',
  INFO_GLOBAL_REGISTRATION_SUCCESS: 'Pendaftaran anda berhasil',

  // Selfie
  SIGN_UP_SELFIE: 'Foto Selfie',
  registerAsBorrowerEmptyPicture: 'Foto anda kosong',
  PHOTO_HAS_BEEN_UPLOADED: 'Foto anda sudah berhasil diupload',
  SELFIE_NOT_ALIVE: 'Foto yang anda kirim bukan foto hidup, dimohon untuk melakukan foto ulang',

  selfie_not_sent: 'Foto anda belum terunggah',
  selfie_send_again: 'Coba lagi',
  signup_outcome_unknown:
    'Jawaban server tidak kami terima, jadi akun anda mungkin sudah dibuat. Silahkan masuk dengan nomor handphone dan kata sandi yang baru anda buat.',

  // OTP
  otp: 'OTP',
  send_number2: 'Kode verifikasi telah di kirim ke nomor',
  INFO_GLOBAL_ATTEMPT_OTP: 'Kesempatan untuk input OTP',
  INFO_GLOBAL_MAX_OTP_ATTEMPT: 'Anda telah salah memasukkan kode OTP \nsebanyak 5 kali',
  INFO_GLOBAL_RESEND_OTP: 'kirim ulang OTP',
  available_resend_otp2: 'Tersedia dalam ',
  otp_code: 'Kode OTP',
  otp_challenge: 'Challenge Character (CC): ',
  otp_challenge_hint: 'SMS yang asli dari kami memuat huruf yang sama.',
  otp_wrong: 'Kode OTP yang anda masukkan salah',
  otp_chances_left: 'Kesempatan tersisa {{count}}',
  otp_resends_left: 'Kirim Ulang OTP tersisa {{count}}',
  otp_again: 'Coba Lagi',
  otp_sending: 'Mengirim kode verifikasi ke nomor',
  otp_not_sent: 'Kode verifikasi belum terkirim ke nomor',
  otp_check_connection: 'Periksa koneksi anda, lalu kirim ulang.',
  otp_new_follows: 'Kode baru akan dikirim setelah waktu tunggu selesai.',

  // Session
  INFO_GLOBAL_LOGIN_AGAIN: 'Terjadi kesalahan memuat data, mohon login ulang',

  // The lock
  LABEL_GLOBAL_PIN_VALIDATION: 'Validasi PIN',
  LABEL_GLOBAL_SECURITY_PIN: 'Keamanan PIN',
  INFO_GLOBAL_ENTER_YOUR_PIN: 'Masukkan 6 Digit Kode PIN Anda',

  // Creating a PIN
  LABEL_GLOBAL_CREATE_PIN: 'Buat PIN',
  SUBMIT_BUTTON_CREATE_PIN: 'Buat PIN',
  TITLE_GLOBAL_CREATE_PIN: 'Buat PIN Keamanan Anda',
  INFO_GLOBAL_CREATE_PIN1: 'Masukkan 6 (enam) digit angka kode\nPIN untuk melindungi akun Anda',
  INFO_GLOBAL_CREATE_PIN2: 'Kode PIN bersifat rahasia jangan beritahukan\ndan memperlihatkan PIN Anda kepada siapapun',
  WHAT_IS_PIN: 'Apa itu PIN ?',
  LABEL_GLOBAL_INPUT_PASSWORD: 'Silahkan masukan password anda untuk melanjutkan',

  // Changing the PIN
  change_pin: 'Ubah Pin',
  forgot_pin: 'Lupa Pin',
  reset_next: 'Setelah ini: periksa email Anda',
  old_pin: 'PIN Lama',
  pin_lender: 'PIN',
  PIN_REQUIRED: 'PIN Baru tidak boleh kosong',
  CONFIRM_PIN_VALID: 'PIN baru dan konfirmasi PIN baru tidak sama!',
  INFO_GLOBAL_PIN_MUST_6: 'PIN harus 6 angka',
  pin_important: 'Penting !',
  pin_change_title: 'Ubah PIN',
  pin_new: 'PIN Baru',
  pin_new_again: 'Konfirmasi PIN Baru',
  pin_new_hint: 'PIN Baru Dan Konfirmasi PIN Baru Harus Sama!',

  // Changing the password
  change_password: 'Ubah Kata Sandi',
  forgotPassword_Title: 'Pemulihan kata sandi',
  LABEL_GLOBAL_RESET_PASSWORD: 'Setel Ulang Kata Sandi',
  old_password: 'Masukan Kata Sandi Lama',
  old_password_hint: 'Kata Sandi Lama',
  new_password: 'Masukan Kata Sandi Baru',
  new_password_hint: 'Kata Sandi Baru',
  password_rule: '* Kata sandi harus mengandung kombinasi huruf besar alfabet numerik dan minimum 8 karakter',
  password_not_new: 'Password baru tidak boleh sama dengan password lama Anda',
  password_old_forgotten: 'Lupa Kata Sandi Lama Anda?',

  // Changing the e-mail address
  change_email: 'Ubah Email',
  SUBTITLE_EMAIL: 'Mohon masukan\nemail baru',
  confirm_email: 'Konfirmasi Email',
  CONFIRM_EMAIL: 'Email baru dan Konfirmasi email baru tidak sama! ',
  email_new: 'Email baru: {{email}}',
  empty_email: 'Email tidak boleh kosong',
  invalid_email: 'Email tidak valid',
  valid_email: 'Email anda sudah terverifikasi',
  notValid_email: 'Email anda belum terverifikasi',

  // Account drawer and profile
  my_account: 'Akun Saya',
  LABEL_GLOBAL_WELCOME: 'Selamat Datang',
  profile: 'Profil',
  notifikasi_message: 'Notifikasi Pesan',
  help_and_support: 'Bantuan dan Tentang',
  LABEL_SIGNOUT: 'Keluar',
  drawer_borrower: 'Kelvora Peminjam',
  drawer_guest: 'Anda belum login ke aplikasi Kelvora. Silahkan login terlebih dahulu',
  drawer_sign_in: 'LOGIN',
  drawer_sign_up: 'DAFTAR',
  claim: 'Terdaftar Dan Diawasi Oleh',

  // Help centre
  LABEL_HELP_CENTER: 'Pusat Bantuan',
  LABEL_CONTACT_US: 'Hubungi Kami',
  LABEL_GLOBAL_EMAIL: 'Email',
  HS_FAQ: 'Baca FAQ kami',
  HS_WEBSITE_KELVORA: 'Website Kelvora',
  HS_BRANCH: 'Kantor Cabang',
  HS_LOCATION: 'Lokasi Kami',
} as const;
