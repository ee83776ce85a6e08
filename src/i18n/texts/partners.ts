/** Loans against collateral and the partner bank's account. */
export const partners = {
  // Collateral loan: introduction. The partner's contact data are settings and come in as values
  OMBREVIX_body_1:
    'Kelvora dan Ombrevix menyediakan pinjaman untuk kebutuhan produktif maupun konsumtif hingga Rp\u00a0100\u00a0juta dengan jaminan QVX. Tenor 6 atau 12 bulan dengan bunga flat 12,5% per tahun, promo 9,9% untuk 3 bulan pertama.',
  OMBREVIX_body_2:
    '• Daftar di aplikasi Kelvora Peminjam\n• Pilih produk Tolvanix\n• Lengkapi data pribadi Anda\n• Kirim QVX ke Omba Crypto Wallet:',
  OMBREVIX_body_2_1: '{{wallet}}',
  OMBREVIX_body_2_2: '(BNB Smart Chain) \n',
  OMBREVIX_body_2_3:
    '• Limit pinjaman maksimal 60% dari nilai pasar QVX\n• Masukkan jumlah QVX dan Transaction ID pengiriman Anda\n• Pinjaman dicairkan ke rekening Bank Pravenko Anda, dikurangi biaya admin dan asuransi, maksimal 1 hari setelah disetujui\n• Pembayaran ke Kelvora dengan cicilan bulanan selama 6 sampai 12 bulan',
  OMBREVIX_body_3:
    '• Memiliki rekening Bank Pravenko dan akun {{signatureProvider}}\n• Umur 21-65 tahun\n• Pinjaman Rp\u00a05.000.000 sampai Rp\u00a0100.000.000\n• Dapat menggunakan 60% dari nilai pasar QVX\n• Cicilan bulanan\n• Denda keterlambatan 0,05% per hari\n• Biaya admin 3%',
  OMBREVIX_body_4: '• Email: {{email}}\n• Telepon: {{phone}}\n• Messenger: {{messenger}}',
  OMBREVIX_COPY_WALLET: 'Salin Omba Crypto Wallet',
  OMBREVIX_COPY_WALLET_SUCCESS: 'Omba Crypto Wallet berhasil tersalin',
  wallet_not_copied: 'Omba Crypto Wallet tidak dapat disalin. Silakan coba lagi.',
  wallet_missing: 'Alamat Omba Crypto Wallet belum tersedia. Hubungi CS Ombrevix sebelum mengirim QVX.',

  // Collateral loan: form
  OMBREVIX_TOTAL_LOAN: 'Jumlah Pinjaman',
  OMBREVIX_TOTAL_LOAN_ERR: 'Jumlah Pinjaman Tidak Valid',
  OMBREVIX_TOTAL_QVX: 'Jumlah QVX',
  OMBREVIX_INFO_CREATE_LOAN_1: 'Jumlah QVX yang ditransfer ke Omba Crypto Wallet',
  OMBREVIX_TOTAL_QVX_ERR: 'Jumlah QVX Tidak Valid',
  OMBREVIX_TOTAL_QVX_ERR_2: 'Jumlah QVX Tidak Valid, contoh valid 123.456',
  OMBREVIX_TRANSACTION_ID: 'Transaction ID',
  OMBREVIX_INFO_CREATE_LOAN_2: 'Transaction ID dari pengiriman QVX ke Omba Crypto Wallet',
  OMBREVIX_TRANSACTION_ID_ERR: 'Transaction ID Tidak Valid',

  // Account at the partner bank
  BANK_PRAVENKO_REGISTRATION: 'Registrasi Bank Pravenko',
  BANK_PRAVENKO_TITLE_1: 'Bekerja sama dengan Bank Pravenko,',
  BANK_PRAVENKO_TITLE_KELVORA: ' Kelvora ',
  BANK_PRAVENKO_TITLE_2: 'memberikan kemudahan anda untuk membuka rekening Bank Pravenko.',
  BANK_PRAVENKO_1: '1.',
  BANK_PRAVENKO_1_TEXT: 'Lakukan registrasi dengan submit e-form yang tersedia.',
  BANK_PRAVENKO_2: '2.',
  BANK_PRAVENKO_2_TEXT: 'Email konfirmasi akan dikirimkan dalam waktu maksimal 3 x 24 jam.',
  BANK_PRAVENKO_3: '3.',
  BANK_PRAVENKO_3_TEXT: 'Proses selanjutnya akan dicantumkan di email konfirmasi.',
  BANK_REGISTRATION_CONFIRM:
    'Dengan melanjutkan transaksi, Saya setuju pada syarat dan ketentuan yang berlaku di Kelvora',
  bank_filling_in: 'Sebentar, data Anda sedang diisikan',
  bank_guest: 'Login dulu, agar isian Anda tidak hilang',
  bank_register: 'DAFTAR BANK PRAVENKO',
  phone_number: 'Nomor Handphone',
  empty_birth: 'Tanggal lahir tidak boleh kosong',
  empty_card_number: 'Nomor kartu tidak boleh kosong',
  invalid_card_number: 'Nomor kartu tidak valid',
} as const;
