import { emptyDomicile } from './emptyAddress';
import { emptyKtpRecord } from './emptyKtpRecord';

/** What every product asks of a borrower. An id, such as `religionVal`, belongs to the name beside it. */
export const emptyRegistration = () => ({
  // As on the ID card
  ...emptyKtpRecord(),
  /** The tax number, with its marks. */
  npwp: '',
  kodeReferral: '',

  // Where the borrower lives, and his household
  ...emptyDomicile(),

  // Where loans are paid out to
  bankName: 'BANK PRAVENKO',
  bankNameVal: '' as string | number,
  accountNumber: '',
});
