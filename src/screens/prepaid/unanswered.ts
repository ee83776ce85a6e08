import { millisToSentDate } from '../../core/dateHelpers';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { rememberVisit } from '../../core/visit';
import { outcomeUnknownMessage } from '../../network/connectionMessages';
import { asFlag, asNumber, type Reader, recordOf } from '../../network/readAnswer';
import { isInForeground } from '../../platform/device/appState';
import type { Range } from './history/entries';

/*
 * A purchase that was sent and whose outcome the borrower hasn't seen. The phone keeps that, as the app may be closed on
 * the way, until he sees the history of that day: he must not buy it again by mistake.
 */

const name = ['prepaid', 'unanswered'] as const;

interface Mark {
  /** When the first such purchase was sent, in epoch milliseconds. */
  sentAt: number;
  /** He knows that it was made, but not from the history. */
  isTold: boolean;
}
const readMark: Reader<Mark> = recordOf({
  // Older ones have no time, and a clock may have been set back since.
  sentAt: kept => Math.min(asNumber(kept) ?? Infinity, Date.now()),
  isTold: asFlag,
});
const keptMark = async () => readMark(await keptDraft(...name));

/** From which day on the history shows what he hasn't seen there. */
export const unansweredSince = async () => (await keptMark())?.sentAt;

/** Call it when a purchase is sent. What it gives is for when he is told what became of it. */
export async function awaitAnswer(): Promise<(isBought: boolean) => Promise<void>> {
  const isOurs = rememberVisit();
  const earlier = await keptMark();
  const sentAt = earlier?.sentAt ?? Date.now();
  await keepDraft(...name, { sentAt });
  return async isBought => {
    if (!isOurs()) return;
    // The history, where he looks for it next, begins on the day of the purchase, which may be over.
    const isOver = millisToSentDate(sentAt) !== millisToSentDate(Date.now());
    // What came of this one says nothing about another.
    const left = earlier ?? (isBought && isOver ? { sentAt, isTold: true } : undefined);
    await (left ? keepDraft(...name, left) : dropDraft(...name));
  };
}

/** The history on top shows what was bought on these days. */
export async function sawPurchases({ from, to }: Range): Promise<void> {
  const sentAt = await unansweredSince();
  if (sentAt === undefined || !isUnlocked() || !isInForeground()) return;
  const day = millisToSentDate(sentAt);
  if (millisToSentDate(from) <= day && day <= millisToSentDate(to)) await dropDraft(...name);
}

export async function tellUnanswered(): Promise<void> {
  if ((await keptMark())?.isTold === false) outcomeUnknownMessage();
}
