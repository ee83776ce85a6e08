/** Applying for a loan or a higher limit, running loans and the history. */
export const loans = {
  // Application
  APPLY_LOAN: 'Ajukan Pinjaman',
  APPLY_LOAN_PULSA: 'Pengajuan Pinjaman',
  APPLY_LOAN_AGRICULTURE: 'Pengajuan Pinjaman',
  CREATE_LOAN_KASVIRO: 'Pengajuan Pinjaman Kasviro',
  CREATE_LOAN_LOAN_VALUE: 'Nilai Pinjaman',
  LABEL_VALUE_EMPTY: 'Jumlah Pinjaman tidak boleh kosong',
  CREATE_LOAN_TENOR: 'Tenor',
  LABEL_TENOR_EMPTY: 'Tenor tidak boleh kosong',
  LOAN_FOR: 'Pinjaman Untuk',
  LABEL_LOANFOR_ERROR: 'Kegunaan Pinjaman tidak boleh kosong',
  SOURCE_OF_FUND: 'Sumber Dana Pelunasan',
  LABEL_FUND_SOURCE_ERROR: 'Sumber Dana tidak boleh kosong',
  PROMO_CODE: 'Kode Promo',
  CREATE_LOAN_PROMO_CODE: 'Masukkan kode promo (Opsional).',
  LABEL_CREATE_LOAN_WARNING: 'Sebagai informasi, KELVORA tidak memungut biaya apapun dalam proses pengajuan pinjaman.',
  CREATE_LOAN_CONFIRMATION:
    'Anda telah terdaftar sebagai peminjam di Kelvora dan anda berhak untuk mengajukan pinjaman.\n\nUntuk mengenal lebih dekat, kami membutuhkan data-data pribadi anda.\n\nSilahkan lengkapi data pribadi anda di halaman berikut',

  loan_tenor_caps: 'TENOR',
  loan_amount: 'Jumlah Pinjaman',
  loan_amount_caps: 'JUMLAH PINJAMAN',
  loan_purpose_caps: 'PINJAMAN UNTUK',
  loan_source_caps: 'SUMBER DANA PELUNASAN',
  loan_tenor_first: 'PILIH TENOR TERLEBIH DAHULU',
  loan_about: 'Tentang pinjaman ini',
  loan_more_limit: 'Tambah limit',
  loan_limit: 'LIMIT YANG TERSEDIA',
  loan_active: 'PINJAMAN AKTIF',
  loan_trader_about:
    'Pinjaman ini khusus untuk wiraswasta yang ingin menjadi pedagang pulsa. Kelvora tidak mengirim uang tunai, melainkan saldo pulsa untuk pinjaman ini.',
  loan_only_example: '*Perhitungan ini hanya gambaran dan dapat berubah sesuai syarat dan ketentuan yang berlaku',
  loan_ask: 'Ajukan pinjaman ini?',
  loan_follow: 'Perkembangannya terlihat di beranda, pada menu Pinjaman.',
  loan_unknown: 'Kami belum tahu hasilnya',
  loan_unknown_text: 'Sambungan terputus setelah pengajuan dikirim. Pengajuan mungkin sudah kami terima.',
  loan_unknown_wait: 'Jangan ajukan lagi dulu,',
  loan_unknown_why: 'supaya tidak tercatat dua kali.',
  loan_look_home: 'Lihat beranda',
  loan_look_loans: 'Lihat Pinjaman',
  loan_look_products: 'Lihat produk',
  filed_home: 'Bila sudah, beranda menunjukkan bahwa pengajuan ini sedang diproses.',
  filed_upgrade: 'Bila sudah, beranda tidak menawarkan kenaikan limit lagi.',
  filed_loans: 'Bila sudah, pinjaman ini terlihat di halaman Pinjaman.',
  filed_products: 'Bila sudah, limit Anda terlihat saat produk ini dibuka lagi dari menu produk.',
  loan_looked: 'Tidak terlihat di sana?',
  loan_looked_text: 'Kalau begitu, Anda bisa mengajukan lagi.',
  loan_again: 'Ajukan lagi',

  // Costs
  loan_choose_first: 'Pilih nilai pinjaman dan tenor dulu',
  loan_counting: 'Sebentar, biaya sedang dihitung',
  loan_counting_short: 'Menghitung',
  loan_not_counted: 'Biaya belum bisa dihitung',
  loan_if_late: 'bila terlambat',
  loan_every: 'Setiap tanggal ',
  loan_times: '{{count}} kali',
  loan_penalty_after: '% perhari setelah masa toleransi 2 hari',
  ELD_INTEREST: 'Bunga',
  ELD_COMMISSIONFEE: 'Biaya Administrasi',
  KELVORA_FEE: 'Jasa Layanan',
  PENALTY: 'Denda',
  DISBURSEMENT_VALUE: 'Nilai Pencairan',
  INSTALLMENT_VALUE: 'Nilai Cicilan',
  SUBMISSION_DATE: 'Tanggal Pengajuan',
  LABEL_PENAGIHAN_UPL: 'Tanggal Penagihan',

  // Terms of the loan
  prepaid_pruchase_agreement: 'Saya telah membaca dan memahami ',
  prepaid_pruchase_agreement_new: 'Dengan melanjutkan transaksi, Saya setuju pada ',
  syarat_ketentuan_kasviro: 'syarat dan ketentuan penggunaan Kasviro',
  syarat_ketentuan_kasviro_dialog: 'Saya sudah membaca dan menyetujui syarat dan ketentuan yang berlaku di Kelvora.',

  // Invoice loan
  paylater_how: 'Cara Menggunakan Kelvora Program :',
  paylater_who: 'Syarat Pengajuan :',
  paylater_limit: 'Sisa Plafon',
  paylater_most: 'MAX {{amount}}',
  paylater_invoice: 'FOTO INVOICE',
  paylater_promo: 'Masukan Kode Promo (apabila ada)',
  paylater_instalment: 'Cicilan Per-Bulan',
  paylater_due: 'Jatuh Tempo Tiap Bulan',
  paylater_received: 'Uang Yang Diterima',
  body_1:
    'Kelvora Program adalah produk unggulan dari Kelvora yang dapat digunakan untuk keperluan apapun dengan sistem Reimbursement',
  body_2:
    '• Beli Product apa saja dimana saja \n• Ajukan pinjaman Kelvora Program sebesar nilai invoice \n• Kelvora akan mencairkan pinjaman sebesar pembelian/nilai invoice dikurangi biaya admin dan asuransi ke rekening anda \n• Pembayaran ke Kelvora dengan cicilan selama 3 bulan',
  body_3:
    '• Umur 21-55 Tahun\n• Memiliki Rekening di Bank Pravenko\n• Memiliki Penghasilan tetap (dibuktikan oleh slip gaji atau mutasi tabungan)',
  APPROVAL_MODAL_LABEL: 'Terima kasih telah mendaftar di Kelvora Program',
  APPROVAL_MODAL_BODY:
    'Pengajuan pagu pinjaman anda sedang di review oleh tim kami\nSebagai informasi Kelvora tidak memungut biaya apapun dalam proses pengajuan pinjaman',
  FOTO_INVOICE: 'Foto tidak boleh kosong',
  paylater_agreement: 'Sebagai informasi Kelvora tidak memungut\nbiaya apapun dalam proses pengajuan pinjaman',

  // First limit
  limit_choose: 'Pilih limit yang Anda perlukan',
  dataPengajuanPlafonPaguPinjaman: 'Pagu Pinjaman',
  dataPengajuanPlafonPaguPinjamanErr: 'Pagu Pinjaman Harus Dipilih',
  dataPengajuanPlafonTitlePopUp: 'Pilih Plafon',

  // Higher limit for phone-credit traders
  paguPinjamanHeaderPengajuan: 'Pengajuan Naik Pagu Pinjaman',
  paguPinjamanHeaderPenambahan: 'Penambahan Pagu Pinjaman',
  paguPinjamanNamaUsahaLabel: 'Nama Usaha',
  paguPinjamanErrNamaUsahaKosong: 'Nama usaha tidak boleh kosong',
  paguPinjamanErrTahunLebih: 'Tanggal usaha tidak boleh lebih dari tahun sekarang',
  paguPinjamanHandphoneLabel: 'No Handphone Lain',
  paguPinjamanErrNoRekeningKosong: 'No Rekening tidak boleh kosong',
  paguPinjamanErrNoRekeningLimit: 'No Rekening tidak boleh kurang dari 6 angka dan lebih dari 16 angka',
  paguPinjamanErrRTKosong: 'No RT tidak boleh kosong',
  paguPinjamanErrRWKosong: 'No RW tidak boleh kosong',
  paguPinjamanPlafonLabel: 'Plafon',
  paguPinjamanErrPlafonKosong: 'Plafon tidak boleh kosong',
  UP_PLAFON_PULSA_KTP: 'Foto KTP',
  UP_PLAFON_PULSA_KK: 'Foto Kartu Keluarga',
  UP_PLAFON_PULSA_TMPT_USAHA: 'Foto Tempat Usaha',

  // Higher limit for cash loans
  formPengajuanUpgradePlafon: 'Ajukan Penambahan Limit',
  UPGRAGE_UPL_TITLE: 'Yuk Ajukan Limit Pinjaman Sekarang!',
  UPGRADE_UPL_DESCRIPTION:
    'Dengan ajukan limit anda akan mendapatkan keuntungan-keuntungan menarik yang bisa di dapatkan.',
  UPGRADE_UPL_BENEFITS_1: 'Limit Pinjaman yang lebih tinggi untuk memenuhi kubutuhan kamu',
  UPGRADE_UPL_BENEFITS_2: 'Tenor Pinjaman yang lebih panjang dan Flexible',
  UPGRADE_UPL_PROCESS_DAY: 'Proses pengecekan data akan memerlukan waktu 1 (satu) hari kerja.',
  UPGRADE_UPL_BUTTON_YES: 'Ajukan',
  UPGRADE_UPL_BUTTON_NO: 'Nanti Saja',
  UPGRADE_UPL_CONFIRM: 'Mengerti',

  // Running loans
  borrowerActiveLoanHeader: 'Pinjaman',
  borrowerActiveLoanStatusAktif: 'Aktif',
  borrowerActiveLoanStatusPending: 'Dalam Proses',
  borrowerActiveLoanStatusOverdua: 'Terlambat',

  // History
  PAYMENT_HISTORY_TITLE: 'Riwayat Pinjaman',
  LABEL_GLOBAL_LOANS: 'Pinjaman',
  ELD_LOANAMOUNT: 'Nilai Pinjaman',
  LOAN_DURATION: 'Lama Pinjaman',
  LOAN_DATE: 'Tanggal Peminjaman',
  filter_label_loan_status: 'Status Pinjaman',
  filter_label_payment_status: 'Status Pembayaran',
  filter_label_product: 'Produk',
  funding_filter_aktif: 'AKTIF',
  funding_filter_status: 'SEMUA STATUS',
  funding_filter_produk: 'SEMUA PRODUK',

  // Withdrawal
  LABEL_GLOBAL_WITHDRAW_VA: 'Penarikan Saldo VA',
} as const;
