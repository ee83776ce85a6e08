import { createPersonalStore } from '../createStore';

/** The credit limit picked for a limit request. */
export const dataPengajuanPlafonStore = createPersonalStore(() => ({
  /** As shown, "Rp " and the grouped amount */
  amount: '',
  approvalAmount: '' as number | '',
}));
