import type { Account } from '../accounts';
import { drawSign } from '../drawings';
import { banks, FORMER_BLOOD_TYPE, lookups } from '../lookups';
import { storeFile } from '../pictures';
import type { World } from '../world';
import { birthInNik, type StoredSection } from './sections';

const BORN = Date.parse('1990-03-12T00:00:00+07:00');
const MEN = ['Bagus', 'Eko', 'Gilang', 'Indra', 'Joko', 'Lukman', 'Nanda'];

type Person = Pick<Account, 'name' | 'telephone'>;

const genderOf = ({ name }: Person) => (MEN.includes(name.split(' ')[0] ?? '') ? 'L' : 'P');

export const idCardNumberOf = (person: Person) =>
  `317401${birthInNik(BORN, genderOf(person))}${person.telephone.slice(-4)}`;

const home = {
  alamat: 'Jalan Melati Nomor 8',
  rt: '003',
  rw: '007',
  provinsi: 'DKI Jakarta',
  kabupaten: 'Jakarta Selatan',
  kecamatan: 'Tebet',
  kelurahan: 'Tebet Barat',
  kodePos: '12810',
};

const shop = {
  alamatUsaha: 'Pasar Tebet Timur Blok B 12',
  rtUsaha: '001',
  rwUsaha: '004',
  provinsiUsaha: 'DKI Jakarta',
  kabupatenUsaha: 'Jakarta Selatan',
  kecamatanUsaha: 'Tebet',
  kelurahanUsaha: 'Tebet Timur',
  kodePosUsaha: '12820',
};

const office = {
  officeAddress: 'Jalan Jenderal Sudirman Kaveling 25',
  officeAddressRt: '010',
  officeAddressRw: '002',
  officeAddressProvince: 'DKI Jakarta',
  officeAddressCity: 'Jakarta Pusat',
  officeAddressSubdistrict: 'Tanah Abang',
  officeAddressVillage: 'Karet Tengsin',
  officeAddressPostCode: '10220',
};

/** What a registered person has given, for every field of every product; what is the same for all stands in `sections.ts`. */
export function papersOf(
  account: Account,
  world: World,
): Partial<Record<StoredSection['name'], Record<string, unknown>>> {
  const photoOf = (sign: string) =>
    storeFile(world, { type: 'image/png', bytes: drawSign(sign), owner: account.telephone }).id;
  return {
    personal: {
      ...home,
      nama: account.name,
      noKtp: idCardNumberOf(account),
      jenisKelamin: genderOf(account),
      golDarah: account.state === 'halfway' ? FORMER_BLOOD_TYPE : 'O',
      tempatLahir: 'Jakarta',
      tglLahir: BORN,
      kewarganegaraan: 'WNI',
      agama: 'ISLAM',
      statusKawinan: 'BELUM KAWIN',
      perkerjaan: 'KARYAWAN SWASTA',
      noNpwp: '',
      validPeriod: 'SEUMUR HIDUP',
      idFotoKtp: photoOf('KTP'),
      referralCode: '',
      educationLevel: 'SMA/SMK',
      motherMaidenName: 'Sri Wahyuni',
      namaPasangan: '',
      nikPasangan: '',
      tglLahirPasangan: '',
      jmlTanggungan: 1,
    },
    domicile: {
      ...home,
      statusKepemilikanRumahId: lookups.residence[0]?.lookupId,
      lamaTinggalId: lookups.lengthOfStay[3]?.lookupId,
      educationLevelId: lookups.education[2]?.lookupId,
      namaIbu: 'Sri Wahyuni',
    },
    employment: {
      ...office,
      employeeCardId: photoOf('ID'),
      officeName: 'Sinar Abadi Sentosa',
      industry: 'Perdagangan',
      salary: 7_500_000,
      salaryPaymentDate: 25,
      positionId: lookups.position[4]?.lookupId,
      officePhone: '0215550100',
      employmentStatusId: lookups.employmentStatus[0]?.lookupId,
      workingExperience: '3 TAHUN,11 BULAN',
    },
    business: {
      ...shop,
      namaUsaha: 'Konter Melati',
      lamaUsaha: 'Lebih dari 2 Tahun',
      statusUsaha: 'Sewa',
      businessPhotoId: photoOf('U'),
      noNpwp: '',
    },
    bank: { bankId: banks[0]?.bankId, nomorRekening: `10${account.telephone.slice(-8)}` },
  };
}
