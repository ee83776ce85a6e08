import { millisToSentDate } from '../../core/dateHelpers';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { onForget } from '../../core/personalData';
import { productInProgress } from '../../core/productInProgress';
import type { ServerId } from '../../core/received';
import { rememberVisit } from '../../core/visit';
import { asAmount, asNumber, type Reader, recordOf } from '../../network/readAnswer';
import { standingStore } from './standingStore';

/*
 * What went out for a product and got no answer: the server may have it. The phone keeps the doubt, over restarts,
 * until there is an answer, the server shows that it has it, or the borrower has looked there and applies again.
 */

/** What is filed; each has its place where the server shows whether it has it. */
export type Filed = 'loan' | 'cashLoan' | 'registration' | 'upgrade' | 'limit' | 'increase' | 'account';

interface Doubt {
  since: number;
  amount: number | null;
}
const readDoubt: Reader<Doubt> = recordOf({ since: asNumber, amount: asAmount });

const inProgress = () => productInProgress().id;
const keyOf = (filed: Filed, product: ServerId) => `${product} ${filed}`;
const nameOf = (filed: Filed) => `filed-${filed}`;

/** Also here, as the phone's storage may be full. */
const doubts = new Map<string, Doubt>();
/** When the server last showed the borrower that it doesn't have it. */
const looks = new Map<string, number>();
onForget(() => {
  doubts.clear();
  looks.clear();
});

const doubtOf = async (filed: Filed, product: ServerId) =>
  doubts.get(keyOf(filed, product)) ?? readDoubt(await keptDraft(String(product), nameOf(filed)));

function endDoubt(filed: Filed, product: ServerId): void {
  doubts.delete(keyOf(filed, product));
  void dropDraft(String(product), nameOf(filed));
}

/** The server has just shown the borrower whether it has such a thing of this product. */
export function saw(filed: Filed, isThere: boolean, product = inProgress()): void {
  if (isThere) endDoubt(filed, product);
  else looks.set(keyOf(filed, product), Date.now());
}

/** Whether it is in doubt, and whether the borrower has looked for it since. */
export async function doubtAbout(filed: Filed, product = inProgress()): Promise<'none' | 'open' | 'looked'> {
  const doubt = await doubtOf(filed, product);
  if (!doubt) return 'none';
  // No page shows an account at the bank: he has been home, and knows.
  const lookedAt = filed === 'account' ? standingStore.inProcess.knownAt : looks.get(keyOf(filed, product));
  return (lookedAt ?? 0) > doubt.since ? 'looked' : 'open';
}

/** Call it before something is filed: the app may be closed on the way. Gives what ends the doubt. */
export async function beginDoubt(filed: Filed, amount: unknown): Promise<() => void> {
  const isOurs = rememberVisit();
  const product = inProgress();
  const doubt = { since: Date.now(), amount: asAmount(amount) };
  doubts.set(keyOf(filed, product), doubt);
  await keepDraft(String(product), nameOf(filed), doubt);
  return () => {
    if (isOurs()) endDoubt(filed, product);
  };
}

/** The list of loans of the product in progress has come. */
export async function sawLoans(loans: readonly { amount: number | null; loanDate: string }[]): Promise<void> {
  const product = inProgress();
  for (const filed of ['loan', 'cashLoan'] as const) {
    const doubt = await doubtOf(filed, product);
    const day = millisToSentDate(doubt?.since);
    const isIt = ({ amount, loanDate }: (typeof loans)[number]) =>
      amount === doubt?.amount && millisToSentDate(loanDate) >= day;
    saw(filed, doubt !== undefined && loans.some(isIt), product);
  }
}
