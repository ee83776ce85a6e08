import { autorun } from 'mobx';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { onForget } from '../../core/personalData';
import { productInProgress } from '../../core/productInProgress';
import type { ServerId } from '../../core/received';
import { sentCount } from '../../core/sentCount';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { loginStore } from '../../core/stores/loginStore';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { rememberVisit } from '../../core/visit';
import { postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import {
  asAmount,
  asFilled,
  asNumber,
  listIfAny,
  listOf,
  type Reader,
  recordOf,
  unlessMissing,
} from '../../network/readAnswer';
import { isInForeground, onForeground } from '../../platform/device/appState';
import { BUSY, isUpToDate, standing, standingStore } from './standingStore';

/*
 * What went out for a product and got no answer: the server may have it. The phone keeps the doubt, over restarts,
 * until there is an answer, the borrower sees that the server has it, or he has looked there and applies again. What
 * merely loads ends nothing: the page that shows an answer says so, while it is on top, unlocked and in the
 * foreground.
 */

/** What is filed; each has its place where the server shows whether it has it. */
export type Filed = 'loan' | 'cashLoan' | 'registration' | 'upgrade' | 'limit' | 'increase' | 'account';

interface Doubt {
  /** In epoch milliseconds. */
  sentAt: number;
  /** The loans that there were before, by their ids; null when nobody knows. Another one is the one in doubt. */
  loans: string[] | null;
}
const readIds = listOf(asFilled);
const readDoubt: Reader<Doubt> = recordOf({
  sentAt: kept => asNumber(kept) ?? 0,
  loans: kept => readIds(kept) ?? null,
});

const inProgress = () => productInProgress().id;
/** The account at the bank belongs to no product. */
const doubtKey = (filed: Filed, product: ServerId) => (filed === 'account' ? filed : `${product} ${filed}`);
const nameOf = (filed: Filed) => `filed-${filed}`;

/** Also here, as the phone's storage may be full. */
const doubts = new Map<string, Doubt>();
/** What the borrower has looked for and not seen since it was filed: when the server refused to tell, or Infinity. */
const looks = new Map<string, number>();
/** The running loans of a product, as the server has last listed them. */
const loansOf = new Map<ServerId, string[]>();
onForget(() => {
  doubts.clear();
  looks.clear();
  loansOf.clear();
});

const doubtOf = async (filed: Filed, product: ServerId) =>
  doubts.get(doubtKey(filed, product)) ?? readDoubt(await keptDraft(String(product), nameOf(filed)));

function endDoubt(filed: Filed, product: ServerId): void {
  doubts.delete(doubtKey(filed, product));
  void dropDraft(String(product), nameOf(filed));
}

/** The page on top shows the borrower whether the server has such a thing of this product, or when it refused to tell. */
export function saw(filed: Filed, isThere: boolean, product = inProgress(), refusedAt = Infinity): void {
  if (!isUnlocked() || !isInForeground()) return;
  const key = doubtKey(filed, product);
  if (isThere) endDoubt(filed, product);
  else looks.set(key, Math.max(looks.get(key) ?? 0, refusedAt));
}

/** For the page on top: reports what it shows now, at each change, and when he is back in the app. Gives what stops it. */
export function keepReporting(report: () => void): () => void {
  const stops = [autorun(report), onForeground(report)];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Whether it is in doubt, and whether the borrower has looked for it since. */
export async function doubtAbout(filed: Filed, product = inProgress()): Promise<'none' | 'open' | 'looked'> {
  const doubt = await doubtOf(filed, product);
  if (!doubt) return 'none';
  const look = looks.get(doubtKey(filed, product));
  // A busy server refuses, too: its refusal counts as a look an hour after the sending, however the clock was set since.
  return look !== undefined && Math.abs(look - doubt.sentAt) >= BUSY ? 'looked' : 'open';
}

/**
 * Call it before something is filed: the app may be closed on the way. The function that it gives takes whether the
 * answer got lost, and ends the doubt if not.
 */
export async function beginDoubt(filed: Filed): Promise<(isLost: boolean) => void> {
  const isOurs = rememberVisit();
  const product = inProgress();
  const doubt = { sentAt: Date.now(), loans: loansOf.get(product) ?? null };
  doubts.set(doubtKey(filed, product), doubt);
  await keepDraft(String(product), nameOf(filed), doubt);
  return isLost => {
    if (!isOurs()) return;
    // What was seen on the way says nothing.
    if (isLost) looks.delete(doubtKey(filed, product));
    else endDoubt(filed, product);
  };
}

const readLoans = unlessMissing(recordOf({ data: listIfAny(recordOf({ loanId: asFilled })), totalData: asAmount }));

/** For a form of the product in progress: learns which loans there are, before it files another. */
export async function learnLoans(): Promise<void> {
  const isOurs = rememberVisit();
  const product = inProgress();
  loansOf.delete(product);
  const answer = await postAPIEncryptBackground(Endpoints.BORROWER_ACTIVE_LOAN_LIST, {
    data: { username: loginStore.telephone, loanProductId: product, pageNumber: 1 },
    reads: readLoans,
  });
  if (!isOurs() || answer.kind === 'none') return;
  const loans = answer.value?.data.map(({ loanId }) => loanId) ?? [];
  // With some of them unknown, an old one would look new.
  if (loans.length >= Number(answer.value?.totalData ?? 0)) loansOf.set(product, loans);
}

/** The page on top shows these loans of a product, or when the server refused to list them. */
export async function sawLoans(
  loans: readonly { loanId: ServerId }[],
  product: ServerId,
  refusedAt?: number,
): Promise<void> {
  for (const filed of ['loan', 'cashLoan'] as const) {
    const known = (await doubtOf(filed, product))?.loans;
    const isNew = ({ loanId }: { loanId: ServerId }) => known?.includes(String(loanId)) === false;
    saw(filed, loans.some(isNew), product, refusedAt);
  }
}

/** The home is on top. What it knows from before something was sent says nothing about that. */
export function sawHome(): void {
  const { offersUpgrade, upgradeKnown, bills, inProcess } = standingStore;
  if (upgradeKnown?.count === sentCount()) saw('upgrade', !offersUpgrade, upgradeKnown.product);
  if (!isUpToDate()) return;
  const stands = standing();
  const cashLoan = borrowerGlobalStore.loanProductIdHolvira;
  saw('cashLoan', stands !== 'offer', cashLoan, Math.min(bills.refusedAt, inProcess.refusedAt));
  saw('registration', stands === 'inProcess', cashLoan, inProcess.refusedAt);
  // No page shows an account at the bank: who has been home knows.
  saw('account', false);
}
