/** How to repay a loan. */
export const repayment = {
  // Overview
  borrowerCrateLoanNavHeader: 'Pinjaman',
  HOW_TO_PAY_LABEL: 'Cara Bayar',
  LABEL_HOW_TO_PAY_TITLE: 'Cara Membayar Cicilan Pinjaman',
  LABEL_GLOBAL_BILL: 'Tagihan',
  HOW_TO_PAY_INFO_1:
    'Pembayaran pinjaman Kasviro Kelvora dapat dilakukan dengan menggunakan virtual account Bank Pravenko.',
  HOW_TO_PAY_INFO_2:
    'Anda dapat melakukan pembayaran melalui Internet Banking, Mobile Banking, Mesin ATM maupun Teller Bank.',
  HOW_TO_PAY_INFO_3:
    'Untuk mengetahui nomor VA yang perlu anda bayar, dapat meng-Klik Pinjaman anda yang sedang aktif.',

  // Virtual account
  HOW_TO_PAY_VA: 'Virtual Account',
  COPY_VA: 'Copy Virtual Account',
  LABEL_COPYIED: 'Nomor berhasil disalin',
  repay_not_copied: 'Nomor tidak dapat disalin. Silakan catat nomornya.',
  repay_unknown_channel: 'Metode ini sedang tidak dapat digunakan',

  // Lists
  repay_no_bills: 'Tidak ada tagihan yang harus dibayar saat ini.',
  repay_received: 'Pembayaran Anda sudah diterima',
  repay_no_loans: 'Tidak ada pinjaman yang sedang berjalan.',
  repay_other_loans: 'Lihat pinjaman lain di Riwayat',

  // Instalments and payout hours
  repay_due_day: 'Tgl Tagih',
  repay_instalment: 'Cicilan',
  repay_paid_day: 'Tgl Bayar',
  repay_paid_of: '{{paid}} dari {{count}} cicilan lunas',
  repay_hours_title: '** Info Jadwal Pencairan Kasviro **',
  repay_hours_own_bank: '- Pencairan sesama Bank Pravenko',
  repay_hours_own_time: 'Senin s.d Jumat * 09.00\u00a0-\u00a017.00 (Real Time)',
  repay_hours_other_bank: '- Pencairan Selain Bank Pravenko',
  repay_hours_other_time: 'Senin s.d Jumat * 09.00\u00a0-\u00a015.00 (2-\u20603\u00a0jam)',
  repay_hours_holidays: '- Pencairan tidak dilakukan pada hari libur nasional',

  // History
  repay_status_payment: 'Status Payment',
  repay_bill_info: 'Informasi Tagihan',
  repay_due: 'Tgl Jatuh Tempo',
  repay_instalment_number: 'Cicilan Ke',
  repay_none_found:
    'Tidak ada pinjaman {{status}} dari {{from}} sampai {{until}}. Coba pilih status atau periode lain.',

  // Step headings
  deposit_step_1: 'Langkah 1 :',
  deposit_step_2: 'Langkah 2 :',
  deposit_step_3: 'Langkah 3 :',
  deposit_step_4: 'Langkah 4 :',
  deposit_step_5: 'Langkah 5 :',
  deposit_step_6: 'Langkah 6 :',
  deposit_step_7: 'Langkah 7 :',
  deposit_step_8: 'Langkah 8 :',

  // Cash machine
  bank_transfer: 'ATM',
  HOW_TO_PAY_ATM_PRVK: 'Langkah-langkah Melakukan Pembayaran Melalui ATM - Bank Pravenko',
  bank_transfer_pravenko_1: 'Pilih "Transfer Fund"',
  bank_transfer_pravenko_2: 'Pilih "Transfer Akun Bank Pravenko"',
  bank_transfer_pravenko_3: 'Pilih "Akun pelanggan lainnya"',
  bank_transfer_pravenko_4: 'Masukan virtual account anda',
  HOW_TO_PAY_ATM_NON_PRVK: 'Langkah-langkah Melakukan Pembayaran Melalui ATM - Bank Lain',
  bank_transfer_other_1: 'Pilih "Transfer"',
  bank_transfer_other_2: 'Pilih "Transfer Ke Bank Lain"',
  bank_transfer_other_3: 'Pilih "Pravenko Bank" atau masukan kode Bank Pravenko ({{code}})',
  bank_transfer_other_4: 'Masukan virtual account anda',

  // Internet banking
  internet_banking: 'Internet Banking',
  HOW_TO_PAY_IB: 'Langkah-langkah Melakukan Pembayaran Melalui Internet Banking',
  internet_banking_1: 'Pilih "Transfer Fund"',
  internet_banking_2: 'Pilih "Transfer Bank Pravenko"',
  internet_banking_3: 'Masukan virtual account anda',
  internet_banking_4: 'Masukan nomor token anda',

  // Mobile banking
  mobile_banking: 'Mobile Banking',
  HOW_TO_PAY_MB_PRVK: 'Langkah-langkah Melakukan Pembayaran Melalui Mobile Banking Bank Pravenko',
  mobile_banking_1: 'Pilih "Kirim"',
  mobile_banking_2: 'Masukan Virtual Account Bank Pravenko Anda',
  mobile_banking_3: 'Pilih Akun Bank Pravenko Anda',
  mobile_banking_4: 'Isi Jumlah Yang Diinginkan',
  mobile_banking_5: 'Pilih Berikutnya',
  mobile_banking_6: 'Pilih Pemindahan',
  mobile_banking_7: 'Isi MPIN',
  mobile_banking_8: 'Pilih "Lanjutkan"',

  // Teller
  teller: 'Teller',
  HOW_TO_PAY_TELLER_PRVK: 'Langkah-langkah Melakukan Pembayaran Melalui Teller - Bank Pravenko',
  teller_pravenko_1: 'Sebutkan nomor Virtual Account Bank Pravenko Anda ke teller',
  teller_pravenko_2: 'Pastikan jumlah yang disebutkan teller sesuai dengan jumlah yang harus dibayar',
  teller_pravenko_3: 'Anda akan menerima bukti setoran',
  HOW_TO_PAY_TELLER_NON_PRVK: 'Langkah-langkah Melakukan Pembayaran Melalui Teller - Bank Lain',
  teller_other_1: 'Sebutkan bank tujuan',
  teller_other_2: 'Sebutkan nomor Virtual Account Bank Pravenko Anda ke teller dan nama {{owner}} QQ Anda akan muncul',
  teller_other_3: 'Pastikan jumlah yang disebutkan teller sesuai dengan jumlah yang harus dibayar',
  teller_other_4: 'Anda akan menerima bukti setoran',
} as const;
