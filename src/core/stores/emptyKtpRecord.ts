import type { ServerId } from '../received';
import { emptyAddress } from './emptyAddress';

/** Stands for the end of a card that has none, as most. */
export const LIFELONG = 'SEUMUR HIDUP';

/** What an ID card says, as the registrations keep it. */
export const emptyKtpRecord = () => ({
  idFotoKtp: '' as NonNullable<ServerId>,
  ktp: '',
  name: '',
  placeOfBirth: '',
  /** As shown, "DD MMM YYYY" */
  dateOfBirth: '',
  /** Epoch milliseconds */
  dateSelectedMillis: '' as number | '',
  /** As sent, "YYYY-MM-DD" */
  dateBirthV2Format: '',
  /** "L" (male) or "P" (female) */
  gender: '',
  bloodType: '',
  ...emptyAddress(),
  religion: '',
  religionVal: '' as string | number,
  statusPerkawinan: '',
  statusPerkawinanVal: '' as string | number,
  occupation: '',
  occupationVal: '' as string | number,
  nationality: '',
  /** "SEUMUR HIDUP" or a date as shown */
  validIdCard: '',
});

export type KtpRecord = ReturnType<typeof emptyKtpRecord>;
