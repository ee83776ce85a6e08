import { millisToSentDate } from '../../core/dateHelpers';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { onForget } from '../../core/personalData';
import { productInProgress } from '../../core/productInProgress';
import { rememberVisit } from '../../core/visit';
import { asAmount, asNumber, type Reader, recordOf } from '../../network/readAnswer';
import { standingStore } from './standingStore';

/*
 * What went out for a product and got no answer: the server may have it. The phone keeps the doubt, over restarts,
 * until there is an answer, the server's list shows the loan, or the borrower has looked there and applies again.
 */

/** Where the borrower can see whether the server has it. */
export type Place = 'home' | 'upgrade' | 'loans' | 'products' | 'bank';

interface Doubt {
  since: number;
  amount: number | null;
}
const readDoubt: Reader<Doubt> = recordOf({ since: asNumber, amount: asAmount });

const product = () => String(productInProgress().id);
const nameOf = (place: Place) => `filed-${place}`;

/** Also here, as the phone's storage may be full. */
const doubts = new Map<string, Doubt>();
/** When the borrower last saw, at the place of a product, what the server has. */
const looks = new Map<string, number>();
onForget(() => {
  doubts.clear();
  looks.clear();
});
const keyOf = (place: Place) => `${product()} ${place}`;

/** The server has just said at this place what it has of the product in progress. */
export const looked = (place: 'loans' | 'products'): void => void looks.set(keyOf(place), Date.now());

/** The home says by itself when it last knew. */
const lookedAt = (place: Place): number =>
  place === 'loans' || place === 'products' ? (looks.get(keyOf(place)) ?? 0) : standingStore.inProcess.knownAt;

const doubtAt = async (place: Place) =>
  doubts.get(keyOf(place)) ?? readDoubt(await keptDraft(product(), nameOf(place)));

/** Whether something of this product is in doubt, and whether the borrower has looked for it since. */
export async function doubtAbout(place: Place): Promise<'none' | 'open' | 'looked'> {
  const doubt = await doubtAt(place);
  return !doubt ? 'none' : lookedAt(place) > doubt.since ? 'looked' : 'open';
}

/** Call it before something is filed: the app may be closed on the way. Gives what ends the doubt. */
export async function beginDoubt(place: Place, amount: unknown): Promise<() => void> {
  const isOurs = rememberVisit();
  const [key, of] = [keyOf(place), product()];
  const doubt = { since: Date.now(), amount: asAmount(amount) };
  doubts.set(key, doubt);
  await keepDraft(of, nameOf(place), doubt);
  return () => {
    if (!isOurs()) return;
    doubts.delete(key);
    void dropDraft(of, nameOf(place));
  };
}

/** The list of loans has come. One that was in doubt and stands there is in doubt no more. */
export async function sawLoans(loans: readonly { amount: number | null; loanDate: string }[]): Promise<void> {
  looked('loans');
  const [key, of] = [keyOf('loans'), product()];
  const doubt = await doubtAt('loans');
  if (!doubt) return;
  const day = millisToSentDate(doubt.since);
  if (!loans.some(({ amount, loanDate }) => amount === doubt.amount && millisToSentDate(loanDate) >= day)) return;
  doubts.delete(key);
  void dropDraft(of, nameOf('loans'));
}
