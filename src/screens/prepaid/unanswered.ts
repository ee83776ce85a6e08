import { millisToSentDate } from '../../core/dateHelpers';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { rememberVisit } from '../../core/visit';
import { outcomeUnknownMessage } from '../../network/connectionMessages';
import { asFlag, asNumber, asText, listIfAny, type Reader, recordOf } from '../../network/readAnswer';
import { isInForeground } from '../../platform/device/appState';
import type { PrepaidHistoryEntry, Range } from './history/entries';

/*
 * A purchase that was sent and whose outcome the borrower hasn't seen. The phone keeps that, as the app may be closed on
 * the way, until he sees the history of that day, late enough for it to have it: he must not buy it again by mistake.
 */

const name = ['prepaid', 'unanswered'] as const;

/** The history may have a purchase only so much later. */
const LISTED_WITHIN = 10 * 60_000;

interface Mark {
  /** When the first such purchase was sent, in epoch milliseconds. */
  sentAt: number;
  /** The same of the last one. */
  lastSentAt: number;
  /** For which numbers. */
  numbers: string[];
  /** He knows that it was made, but the history may not have it yet, or not where it begins. */
  isTold: boolean;
}
const readMark: Reader<Mark> = recordOf({
  // Older ones have no time, and a clock may have been set back since.
  sentAt: kept => Math.min(asNumber(kept) ?? Infinity, Date.now()),
  lastSentAt: kept => asNumber(kept) ?? 0,
  numbers: listIfAny(asText),
  isTold: asFlag,
});
const keptMark = async () => readMark(await keptDraft(...name));

/** From which day on the history shows what he hasn't seen there. */
export const unansweredSince = async () => (await keptMark())?.sentAt;

/** Call it when a purchase is sent. What it gives is for when he is told what became of it. */
export async function awaitAnswer(msisdn: string): Promise<(isBought: boolean) => Promise<void>> {
  const isOurs = rememberVisit();
  const earlier = await keptMark();
  const lastSentAt = Date.now();
  const sentAt = earlier?.sentAt ?? lastSentAt;
  const numbers = [...(earlier?.numbers ?? []), msisdn];
  await keepDraft(...name, { sentAt, lastSentAt, numbers });
  return async isBought => {
    if (!isOurs()) return;
    // The history, where he looks for it next, begins on the day of the purchase, which may be over.
    const isOver = millisToSentDate(sentAt) !== millisToSentDate(Date.now());
    // What came of this one says nothing about another.
    const left = earlier ?? (isBought && isOver ? { sentAt, lastSentAt, numbers, isTold: true } : undefined);
    await (left ? keepDraft(...name, left) : dropDraft(...name));
  };
}

interface Shown {
  rows: readonly PrepaidHistoryEntry[];
  /** When the server was asked for them, in epoch milliseconds. */
  askedAt: number;
}

/** The history on top shows what was bought on these days. Gives whether a purchase may still come to it. */
export async function sawPurchases({ from, to }: Range, { rows, askedAt }: Shown): Promise<boolean> {
  const mark = await keptMark();
  if (!mark) return false;
  const day = millisToSentDate(mark.sentAt);
  if (day < millisToSentDate(from) || millisToSentDate(to) < day) return false;
  // However the clock was set since.
  const mayStillCome = Math.abs(askedAt - mark.lastSentAt) < LISTED_WITHIN;
  if (!isUnlocked() || !isInForeground()) return mayStillCome;
  const isThere = (number: string) => rows.some(({ msisdn }) => msisdn === number);
  if (!mayStillCome) await dropDraft(...name);
  // It may be an older one for the same number: the menu asks him no more to look, but the history goes on to say so.
  else if (mark.numbers.every(isThere)) await keepDraft(...name, { ...mark, isTold: true });
  return mayStillCome;
}

export async function tellUnanswered(): Promise<void> {
  if ((await keptMark())?.isTold === false) outcomeUnknownMessage();
}
