import { createPersonalStore } from '../createStore';
import { emptyKtpRecord } from './emptyKtpRecord';

/** The registration data of the paylater product. */
export const paylaterStore = createPersonalStore(emptyKtpRecord);
