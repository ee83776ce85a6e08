import type { Check } from '../../../components/form';
import type { dataUsahaStore } from '../../../core/stores/dataUsahaStore';
import type { dformDataEmployeeStore } from '../../../core/stores/dformDataEmployeeStore';
import type { onBoardingBorrowerStore } from '../../../core/stores/onBoardingBorrowerStore';

type Onboarding = typeof onBoardingBorrowerStore;

/** What stands on an ID card. */
export type CardDraft = Pick<
  Onboarding,
  | ('name' | 'ktp' | 'gender' | 'placeOfBirth' | 'dateSelectedMillis' | 'bloodType')
  | ('religion' | 'religionVal' | 'statusPerkawinan' | 'statusPerkawinanVal' | 'occupation' | 'occupationVal')
  | ('nationality' | 'validIdCard')
  | keyof AddressDraft
>;

/** What the personal data of every product are made of; any store that has these fields serves. */
export type PersonalDraft = CardDraft &
  Pick<Onboarding, 'npwp' | 'kodeReferral' | 'education' | 'educationVal' | 'motherName'>;

/** The address on the ID card, of a business or of an office. */
export type AddressDraft = Pick<
  Onboarding,
  'streetName' | 'rt' | 'rw' | 'province' | 'city' | 'subDistrict' | 'village' | 'zipCode'
>;

export type SpouseDraft = Pick<
  Onboarding,
  | ('gender' | 'statusPerkawinan' | 'statusPerkawinanVal')
  | ('namaPasangan' | 'nikPasangan' | 'dateOfPasanganSelectedMillis' | 'jumlahTanggungan')
>;

/** Where the borrower lives, and his household. */
export type DomicileDraft = Pick<
  Onboarding,
  | ('streetName2' | 'rt2' | 'rw2' | 'province2' | 'city2' | 'subDistrict2' | 'village2' | 'zipCode2')
  | ('statusTempatTinggal' | 'statusTempatTinggalVal' | 'lamaTinggal' | 'lamaTinggalVal')
  | ('education' | 'educationVal' | 'motherName' | 'livesAtCard')
>;

export type BusinessDraft = AddressDraft &
  Pick<
    typeof dataUsahaStore,
    'namaUsaha' | 'lamaUsaha' | 'lamaUsahaCode' | 'statusUsaha' | 'statusUsahaCode' | 'npwpUsaha'
  >;

/** Where the borrower works. */
export type JobDraft = AddressDraft &
  Pick<
    typeof dformDataEmployeeStore,
    | ('officeName' | 'industry' | 'salary' | 'salaryPaymentDate' | 'officePhone')
    | ('job' | 'jobId' | 'employmentStatus' | 'employmentStatusId')
    | ('workExperienceYearName' | 'workExperienceMonthName')
  >;

export type Checks<Draft> = readonly Check<Draft>[];
