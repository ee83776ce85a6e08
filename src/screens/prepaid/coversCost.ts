import { whileLoading } from '../../core/overlays/whileLoading';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { getWallet } from '../../features/serverData/balances';
import { timeLimit } from '../../platform/timeLimit';

const LONGEST_WAIT = 4000;

/** Whether the balance, as it is known, covers a purchase. While it isn't, the server decides. */
export function coversCost(cost: number): boolean {
  const { wallet } = onBoardingBorrowerStore;
  return wallet === '' || Number(wallet) > cost;
}

/** The same by the balance of now: a loan may have been paid out since the page was opened. */
export async function coversCostNow(cost: number): Promise<boolean> {
  const asked = timeLimit(getWallet({ quiet: true }), LONGEST_WAIT, 'balance').catch(() => {});
  await whileLoading(asked, 'prepaid_checking');
  return coversCost(cost);
}
