import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';
import { emptyAddress } from './emptyAddress';

/** A number as the server sent it, or '' while there is none. */
type Figure = string | number;

/**
 * The registration and loan data of the product in progress.
 * `xErr` is the message shown under field `x`; `xVal` is the server's id of the item whose label `x` shows.
 */
export const onBoardingBorrowerStore = createPersonalStore(() => ({
  // As printed on the ID card
  idFotoKtp: '' as string | number,
  name: '',
  nameErr: '',
  ktp: '',
  ktpErr: '',
  /** "L" (male) or "P" (female) */
  gender: '',
  genderErr: '',
  placeOfBirth: '',
  placeOfBirthErr: '',
  /** As shown, "DD MMM YYYY" */
  dateOfBirth: '',
  dateOfBirthErr: '',
  /** Epoch milliseconds, 0 when there is none */
  dateSelectedMillis: '' as number | '',
  /** As sent, "YYYY-MM-DD" */
  dateBirthV2Format: '',
  dateOfBirthForApi: '',
  bloodType: '',
  bloodTypeErr: '',
  bloodTypeVal: '' as string | number,
  religion: '',
  religionErr: '',
  religionVal: '' as string | number,
  statusPerkawinan: '',
  statusPerkawinanErr: '',
  statusPerkawinanVal: '' as string | number,
  occupation: '',
  occupationErr: '',
  occupationVal: '' as string | number,
  nationality: '',
  nationalityErr: '',
  nationalityVal: '' as string | number,
  /** "SEUMUR HIDUP" or a date */
  validIdCard: '',
  validIdCardErr: '',
  validIdSelectedMillis: '' as number | '',
  npwp: '',
  npwpErr: '',
  kodeReferral: '',
  kodeReferralErr: '',
  countryCodeErr: '',

  // Spouse and dependants
  namaPasangan: '',
  namaPasanganErr: '',
  nikPasangan: '',
  nikPasanganErr: '',
  dateOfBirthPasangan: '',
  dateOfBirthPasanganErr: '',
  dateOfBirthPasanganForApi: '',
  dateOfPasanganSelectedMillis: '' as number | '',
  dateOfBirthPasanganV2Format: '',
  jumlahTanggungan: '',
  jumlahTanggunganErr: '',

  // Address on the ID card
  ...emptyAddress(),

  // Where the borrower lives, and his household
  streetName2: '',
  streetNameErr2: '',
  rt2: '',
  rtErr2: '',
  rw2: '',
  rwErr2: '',
  province2: '',
  provinceErr2: '',
  city2: '',
  cityErr2: '',
  subDistrict2: '',
  subDistrictErr2: '',
  village2: '',
  villageErr2: '',
  zipCode2: '',
  zipCodeErr2: '',
  statusTempatTinggal: '',
  statusTempatTinggalErr: '',
  statusTempatTinggalVal: '' as string | number,
  lamaTinggal: '',
  lamaTinggalErr: '',
  lamaTinggalVal: '' as string | number,
  education: '',
  educationErr: '',
  educationVal: '' as string | number,
  motherName: '',
  motherNameErr: '',

  // Bank account
  bankName: 'BANK PRAVENKO',
  bankNameErr: '',
  bankNameVal: '' as string | number,
  accountBankName: '',
  accountBankNameErr: '',
  accountNumber: '',
  accountNumberErr: '',
  accountNumberArr: [] as string[],

  // Loan forms
  pinjamanValue: '' as Figure,
  pinjamanValueErr: null as string | null,
  pinjamanTenor: '' as Figure,
  pinjamanTenorErr: null as string | null,
  pinjamanTenorUnit: '',
  pinjamanUntuk: '' as string | number,
  pinjamanUntukErr: '',
  pinjamanUntukLbl: '',
  sumberDana: '' as string | number,
  sumberDanaErr: '',
  sumberDanaLbl: '',
  interest: '' as Figure,
  penalty: '' as Figure,
  nilaiPencairan: '' as Figure,
  gracePeriode: '' as Figure,
  adminFee: '' as Figure,
  tanggalPengajuan: '' as Figure,
  tanggalPenagihan: '' as Figure,
  createLoanResult: '',
  /** Stands below the figures of a guest's simulation */
  textSementara: '',
  promoCode: '',

  // Cost figures of the cash loan
  interestUpl: '' as Figure,
  penaltyUpl: '' as Figure,
  nilaiPencairanUpl: '' as Figure,
  gracePeriodeUpl: '' as Figure,
  adminFeeUpl: '' as Figure,
  kelvoraFee: '' as Figure,
  tanggalPengajuanUpl: '' as Figure,
  tanggalPenagihanUpl: '' as Figure,
  nilaiCicilanUpl: '' as Figure,
  unitTenor: '',
  /** The cash-loan simulation has not been passed on this device. */
  firstOpen: false,

  // Paylater loan
  jatuhTempo: '' as Figure,
  uangDiterima: '' as Figure,
  cicilan: '' as Figure,
  tenor: '' as Figure,
  fotoInvoice: '',
  fotoInvoiceErr: null as string | null,
  promoCodePL: '',

  // Balances and flags
  wallet: '' as Figure,
  saldoVA: '' as Figure,
  listFav: [] as unknown[],
  noLogin: false,
  contentAlreadyLoad: false,
  challengeCharacter: '',
}));

/** The server holds a photo: an empty id, 0 and "0" all mean none. */
export function hasPhotoId(id: ServerId | undefined) {
  return id !== undefined && id !== null && id !== '' && Number(id) !== 0;
}
