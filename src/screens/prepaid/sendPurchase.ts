import { openOutcome } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { untilHeLooks } from '../../core/untilHeLooks';
import { rememberMoment } from '../../core/visit';
import { getWallet } from '../../features/serverData/balances';
import type { Answer } from '../../network/answer';
import { operatingSystem } from '../../network/operatingSystem';
import { secureSubmit } from '../../network/secureSubmit';
import type { SecureSubmitName } from '../../network/secureSubmits';
import type { Order } from './purchase';
import { awaitAnswer } from './unanswered';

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
export function sendPurchase(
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
  // Around all of it: a loading screen that begins after the answer would lie over the PIN lock.
  return whileLoading(sendOnce(submit, sent), 'loading_purchase');
}

async function sendOnce(submit: SecureSubmitName, sent: PrepaidSendData): Promise<Answer> {
  const began = rememberMoment();
  const [answer, endDoubt] = await Promise.all([secureSubmit(submit, { ...sent }), awaitAnswer(sent.msisdn)]);
  const isLost = answer.kind === 'none' && answer.reason === 'outcomeUnknown';
  if (answer.kind === 'answer' || isLost) {
    await untilHeLooks(began);
    // What was known before the purchase no longer counts.
    onBoardingBorrowerStore.wallet = '';
    void getWallet({ quiet: true });
  }
  if (isLost) openOutcome('PURCHASE_PREPAID_HISTORY', { from: 'notificationSuccess' });
  else await endDoubt(answer.kind === 'answer' && isBought(answer.status));
  return answer;
}
