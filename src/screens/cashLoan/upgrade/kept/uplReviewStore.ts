import { createPersonalStore } from '../../../../core/createStore';
import type { ServerId } from '../../../../core/received';

/** What the server holds of the applicant, in the words in which the reviews show it. Each load fills its own part. */
export const uplReviewStore = createPersonalStore(() => ({
  namaBank: '',
  namaRekening: '',
  nomorRekening: '',

  contacts: [] as { name: string; contactNo: string; relationship: string }[],

  // The domicile's in its own review, the ID card's in that of the personal data.
  alamat: '',
  rt: '',
  rw: '',
  kodePos: '',
  provinsi: '',
  kabupaten: '',
  kecamatan: '',
  kelurahan: '',
  statusKepemilikanRumah: '',
  lamaTinggal: '',
  educationLevel: '',
  namaIbu: '',

  employeeCardId: '' as ServerId,
  officeName: '',
  industry: '',
  salary: '',
  salaryPaymentDate: '',
  officeAddress: '',
  officeAddressRt: '',
  officeAddressRw: '',
  officeAddressProvince: '',
  officeAddressCity: '',
  officeAddressSubdistrict: '',
  officeAddressVillage: '',
  officeAddressPostCode: '',
  officePhone: '',
  employmentStatus: '',
  job: '',
  workingExperience: '',

  idFotoKtp: '' as ServerId,
  nama: '',
  noKtp: '',
  jenisKelamin: '',
  tempatLahir: '',
  tglLahir: '',
  golDarah: '',
  agama: '',
  statusKawinan: '',
  perkerjaan: '',
  kewarganegaraan: '',
  validPeriod: '',
}));

type Store = typeof uplReviewStore;

/** The fields that hold a text. */
export type ReviewedText = { [Name in keyof Store]: Store[Name] extends string ? Name : never }[keyof Store];
