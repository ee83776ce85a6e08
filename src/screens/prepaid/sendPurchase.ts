import { openOutcome } from '../../core/navigation/RouterDirector';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { getWallet } from '../../features/serverData/balances';
import type { Answer } from '../../network/answer';
import { operatingSystem } from '../../network/operatingSystem';
import { secureSubmit } from '../../network/secureSubmit';
import type { SecureSubmitName } from '../../network/secureSubmits';
import type { Order } from './purchase';
import { awaitAnswer, forgetUnanswered } from './unanswered';

/** A purchase as it is sent. The last three go along with some only. */
interface PrepaidSendData extends Omit<Order, 'productName'> {
  operatingSystem: string;
  pin?: string;
  amount?: string;
  orderTrxId?: unknown;
}

export const isBought = (status: string): boolean => status === 'BERHASIL' || status === 'SUCCESS';

/**
 * Pays from the wallet. Without an answer it may have been bought: the history tells, and the page that would buy it
 * again is left.
 */
export async function sendPurchase(
  submit: SecureSubmitName,
  { msisdn, productCode, productPrice, provider }: Order,
  more: Pick<PrepaidSendData, 'pin' | 'amount' | 'orderTrxId'> = {},
): Promise<Answer> {
  const sent: PrepaidSendData = {
    msisdn,
    productCode,
    productPrice,
    provider,
    operatingSystem: operatingSystem(),
    ...more,
  };
  const [answer] = await Promise.all([secureSubmit(submit, { ...sent }), awaitAnswer()]);
  const isLost = answer.kind === 'none' && answer.reason === 'outcomeUnknown';
  if (!isLost) await forgetUnanswered();
  // What was known before the purchase no longer counts.
  if (answer.kind === 'answer' || isLost) {
    onBoardingBorrowerStore.wallet = '';
    void getWallet({ quiet: true });
  }
  if (isLost) openOutcome('PURCHASE_PREPAID_HISTORY', { from: 'notificationSuccess' });
  return answer;
}
