/** The lists of the pickers. A section is saved with the ids and given back with the names. */
const list = (firstId: number, ...names: string[]) =>
  names.map((category, index) => ({ lookupId: firstId + index, category }));

export const lookups = {
  religion: list(11, 'ISLAM', 'KRISTEN', 'KATOLIK', 'HINDU', 'BUDDHA', 'KONGHUCU'),
  maritalStatus: list(21, 'KAWIN', 'BELUM KAWIN', 'CERAI'),
  job: list(
    31,
    'KARYAWAN SWASTA',
    'WIRASWASTA',
    'PEGAWAI NEGERI SIPIL',
    'KARYAWAN BUMN',
    'GURU',
    'PERAWAT',
    'PEDAGANG',
    'PENGEMUDI',
    'MENGURUS RUMAH TANGGA',
    'PELAJAR/MAHASISWA',
  ),
  /** The job titles of an employer, which are also the jobs that farmers choose from. */
  position: list(
    51,
    'PETANI/PEKEBUN',
    'PETERNAK',
    'BURUH TANI',
    'NELAYAN',
    'STAF',
    'SUPERVISOR',
    'MANAJER',
    'KARYAWAN SWASTA',
    'WIRASWASTA',
  ),
  education: list(71, 'SD', 'SMP', 'SMA/SMK', 'DIPLOMA (D3)', 'SARJANA (S1)', 'PASCASARJANA (S2/S3)'),
  residence: list(81, 'Milik Sendiri', 'Milik Orang Tua', 'Sewa/Kontrak', 'Kos', 'Rumah Dinas'),
  lengthOfStay: list(91, 'Kurang dari 1 Tahun', '1 - 2 Tahun', '3 - 5 Tahun', 'Lebih dari 5 Tahun'),
  employmentStatus: list(101, 'Karyawan Tetap', 'Karyawan Kontrak', 'Karyawan Harian', 'Pekerja Lepas'),
  industry: list(
    111,
    'Perdagangan',
    'Manufaktur',
    'Jasa Keuangan',
    'Pendidikan',
    'Kesehatan',
    'Transportasi dan Logistik',
    'Teknologi Informasi',
    'Pertanian dan Perkebunan',
    'Pemerintahan',
  ),
  relationship: list(131, 'Orang Tua', 'Suami/Istri', 'Saudara Kandung', 'Anak', 'Kerabat', 'Teman'),
  businessPlace: list(141, 'Milik Sendiri', 'Milik Keluarga', 'Sewa', 'Kios Pasar'),
  traderPurpose: list(151, 'Menambah Saldo Pulsa', 'Menambah Modal Konter', 'Membeli Perlengkapan Konter'),
  traderSource: list(161, 'Hasil Penjualan Pulsa', 'Usaha Lain', 'Gaji'),
  purpose: list(
    171,
    'Biaya Pendidikan',
    'Biaya Kesehatan',
    'Renovasi Rumah',
    'Modal Usaha',
    'Kebutuhan Rumah Tangga',
    'Membeli Barang Elektronik',
  ),
  source: list(181, 'Gaji', 'Hasil Usaha', 'Penghasilan Pasangan'),
};

export type LookupName = keyof typeof lookups;

/** How long a business has run, by code. */
export const businessAges = [
  { code: 'LESS_THAN_1', value: 'Kurang dari 1 Tahun' },
  { code: 'FROM_1_TO_2', value: '1 - 2 Tahun' },
  { code: 'MORE_THAN_2', value: 'Lebih dari 2 Tahun' },
];

export const bloodTypes = ['A', 'B', 'AB', 'O', '-'];
/** Older records still hold it, nobody can choose it any more. */
export const FORMER_BLOOD_TYPE = 'TIDAK TAHU';
export const nationalities = ['WNI', 'WNA'];

export const banks = [
  'BANK PRAVENKO',
  'BANK MANDALA RAYA',
  'BANK NUSA KARYA',
  'BANK SAMUDRA JAYA',
  'BANK TANI SEJAHTERA',
  'BANK BUMI LESTARI - SYARIAH',
].map((bankName, index) => ({ bankId: 451 + index, bankName }));

/** Ids travel as numbers or as their text. */
export const nameOf = (name: LookupName, id: unknown): string | undefined =>
  lookups[name].find(({ lookupId }) => String(lookupId) === String(id))?.category;
