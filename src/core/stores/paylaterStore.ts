import { createPersonalStore } from '../createStore';
import { emptyDomicile } from './emptyAddress';
import { emptyKtpRecord } from './emptyKtpRecord';

/** The registration data of the paylater product: the ID card, the domicile and the bank account. */
export const paylaterStore = createPersonalStore(() => ({
  ...emptyKtpRecord(),
  /** The tax number, with its marks. */
  npwp: '',
  kodeReferral: '',
  ...emptyDomicile(),
  bankName: '',
  bankNameVal: '' as string | number,
  accountNumber: '',
}));
