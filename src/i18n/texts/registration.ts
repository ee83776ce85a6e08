/** The other sections of a registration: checklist, work, business, contacts, bank, documents. */
export const registration = {
  // Checklist
  loan_submission_form: 'Form Pengajuan Pinjaman',
  LABEL_GLOBAL_DATA_OCCUPIED: 'Data Lengkap',
  summary_data: 'Ringkasan Data',
  plafon_filling_data: 'Data Pengajuan Plafon',

  // Section titles
  UPL_DATA_DATA_PERSONAL_2: 'Data Pribadi',
  UPL_DATA_DATA_PERSONAL_INFORMATION_2: 'Data Informasi Pribadi',
  UPL_DATA_DATA_JOB_2: 'Data Pekerjaan',
  UPL_DATA_DATA_CONTACTS_2: 'Data Kontak',
  UPL_DATA_DATA_BANK_2: 'Data Bank',
  UPL_DATA_DATA_PHOTOS_2: 'Data Foto',

  // Headings in forms, and what comes after them
  form_identity: 'Identitas sesuai KTP',
  form_card_address: 'Alamat sesuai KTP',
  form_job: 'Pekerjaan dan dokumen',
  form_business_address: 'Alamat usaha',
  next_address: 'Setelah ini: alamat sesuai KTP',
  next_job: 'Setelah ini: pekerjaan dan NPWP',

  // Work
  borrowerEmployeeDataCompanyName: 'Nama Perusahaan',
  errBorrowerEmployeeDataCompanyName: 'Nama Perusahaan tidak boleh kosong',
  borrowerEmployeeDataCompanyPhone: 'Nomor Telepon Perusahaan',
  company_phone_empty: 'Nomor telepon perusahaan tidak boleh kosong',
  company_phone_not_mobile: 'Nomor telepon perusahaan tidak boleh nomor handphone',
  addressOffice: 'Alamat Tempat Bekerja',
  borrowerEmployeeDataCompanyCategory: 'Bidang Perusahaan',
  borrowerEmployeeDataIndustryCategory: 'Bidang Perusahaan',
  errBorrowerEmployeeDataCompanyCategory: 'Bidang Perusahaan tidak boleh kosong',
  borrowerEmployeeDataJobTitle: 'Posisi Pekerjaan',
  errBorrowerEmployeeDataJobTitle: 'Posisi Pekerjaan tidak boleh kosong',
  borrowerEmployeeDataEmployeeStatus: 'Status Kepegawaian',
  errBorrowerEmployeeDataEmployeeStatus: 'Status Kepegawaian tidak boleh kosong',
  borrowerEmployeeDataLenghOfWork: 'Lama Bekerja',
  errBorrowerEmployeeDataLengthOfWork: 'Lama Bekerja tidak boleh kosong',
  errBorrowerEmployeeDataLengthOfWorkYear: 'Tahun lama bekerja tidak boleh kosong',
  errBorrowerEmployeeDataLengthOfWorkMonth: 'Bulan lama bekerja tidak boleh kosong',
  borrowerEmployeeDataSalary: 'Gaji per Bulan',
  errBorrowerEmployeeDataSalary: 'Gaji per bulan tidak boleh kosong',
  borrowerEmployeeDataSalaryDatePayment: 'Tanggal Gajian',
  borrowerEmployeeDataSalaryDatePaymentBetween: 'Tanggal gajian di antara 1 - 31',
  errBorrowerEmployeeDataSalaryDatePayment: 'Tanggal gajian tidak boleh kosong',
  errBorrowerEmployeeDataSalaryDatePaymentRange: 'Tanggal gajian di antara 1-31 atau tidak menentu',

  // Business
  borrowerPedagangPulsaDataUsahaHeader: 'Data Usaha',
  borrowerPedagangPulsaNamaUsaha: 'Nama Usaha',
  errBorrowerPedagangPulsaNamaUsaha: 'Nama Usaha tidak boleh kosong',
  borrowerPedagangPulsaLamaUsaha: 'Lama Usaha',
  errBorrowerPedagangPulsaLamaUsaha: 'Lama Usaha tidak boleh kosong',
  borrowerPedagangPulsaStatusTempatUsaha: 'Status Kepemilikan Tempat Usaha',
  errBorrowerPedagangPulsaStatusTempatUsaha: 'Status Kepemilikan Tempat Usaha tidak boleh kosong',
  borrowerPedagangPulsaAlamatUsaha: 'Alamat Usaha',
  errBorrowerPedagangPulsaAlamatUsaha: 'Alamat Usaha tidak boleh kosong',
  errBorrowerPedagangPulsaAlamatRT: 'Alamat Usaha tidak boleh kosong',
  errBorrowerPedagangPulsaAlamatRW: 'Alamat Usaha tidak boleh kosong',

  // Relatives and emergency contacts
  contacts_why: 'Tambahkan keluarga atau kerabat yang dapat dihubungi dalam keadaan darurat.',
  contacts_missing: 'Tambahkan {{count}} kontak lagi',
  borrowerDataKerabatHeader: 'Data Kerabat & Kontak Darurat',
  borrowerDataKerabatNamaKontak: 'Nama Kontak',
  errBorrowerDataKerabatNamaKontak: 'Nama kontak harus diisi',
  borrowerDataKerabatNomorKontak: 'Nomor Kontak',
  errBorrowerDataKerabatNomorKontak: 'Nomor kontak harus diisi',
  errBorrowerDataKerabatNomorMin: 'No. handphone tidak boleh dibawah 10 angka',
  errBorrowerDataKerabatNomorDuplicate: 'Kontak tidak boleh ada yang sama',
  borrowerDataKerabatHubunganKekerabatan: 'Hubungan dengan Kontak',
  errBorrowerDataKerabatHubunganKekerabatan: 'Hubungan dengan kontak harus diisi',
  errBorrowerDataKerabatFriendsDuplicate: 'Kontak teman hanya diperbolehkan 1 saja',
  errBorrowerDataKerabatMin: 'Data kerabat minimal ',
  maksimalContactKeluarga: 'Maksimal kontak terpenuhi',
  add_contact_button: 'TAMBAH KONTAK',
  LABEL_GLOBAL_DELETE_CONTACT: 'Hapus Kontak',
  dataFamilyTitleNull: 'Tidak Terdapat Data Kontak Darurat',

  // Bank account
  bank_unknown: 'Bank belum dipilih',
  account_number_empty: 'Nomor rekening tidak boleh kosong',
  account_number_length: 'Nomor rekening minimal 6 angka dan maksimal 16 angka',
  BANK_NAME_LABEL: 'Nama Bank',
  BANK_NAME_BORROWER: 'BANK PRAVENKO',
  bank_name: 'Nama Bank',
  ACCOUNT_NUMBER: 'Nomor Rekening',
  ACCOUNT_BANK_NAME_LABEL: 'Nama Pada Rekening',
  validBankText:
    '**Mohon pastikan nomor rekening yang Anda masukan adalah nomor rekening Bank yang sesuai dan aktif, Kelvora tidak bertanggung jawab atas kegagalan pengiriman Dana yang disebabkan oleh ketidak sesuaian informasi Bank yang diberikan.',
  LABEL_GLOBAL_ATTENTION: 'Ketentuan',
  bankDrawdownInfo:
    '**Untuk pencairan kepada Bank Lain selain Bank Pravenko, pencairan akan dikenakan biaya transfer sesuai dengan ketentuan Bank',

  // Documents
  LABEL_FOTO_KTP: 'Foto KTP',
  tagFotoKTP: 'Foto KTP',
  LABEL_DATA_USAHA: 'Data Usaha',
  LABEL_ID_CARD_PEKERJAAN: 'Foto ID Card Pekerjaan',
  LABEL_SALARY_SLIP: 'Slip Gaji',
  resedentialAddressMustFilled: '* foto residental harus berisikan alamat',
} as const;
