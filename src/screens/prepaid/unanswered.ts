import { millisToSentDate } from '../../core/dateHelpers';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { rememberVisit } from '../../core/visit';
import { outcomeUnknownMessage } from '../../network/connectionMessages';
import { asNumber, type Reader, recordOf } from '../../network/readAnswer';
import { isInForeground } from '../../platform/device/appState';

/*
 * A purchase that was sent and whose outcome the borrower hasn't seen. The phone keeps that, as the app may be closed on
 * the way, until he sees the history of that day: he must not buy it again by mistake.
 */

const name = ['prepaid', 'unanswered'] as const;

const readMark: Reader<{ sentAt: number }> = recordOf({
  // Older ones have no time, and a clock may have been set back since.
  sentAt: kept => Math.min(asNumber(kept) ?? Infinity, Date.now()),
});

/** When the first such purchase was sent, in epoch milliseconds. */
export const unansweredSince = async () => readMark(await keptDraft(...name))?.sentAt;

/** Call it when a purchase is sent. What it gives is for when he knows what became of it. */
export async function awaitAnswer(): Promise<() => Promise<void>> {
  const isOurs = rememberVisit();
  const earlier = await unansweredSince();
  await keepDraft(...name, { sentAt: earlier ?? Date.now() });
  return async () => {
    // What came of this one says nothing about another.
    if (earlier === undefined && isOurs()) await dropDraft(...name);
  };
}

/** The history on top shows what was bought on these days. */
export async function sawPurchases({ from, to }: { from: number; to: number }): Promise<void> {
  const sentAt = await unansweredSince();
  if (sentAt === undefined || !isUnlocked() || !isInForeground()) return;
  const day = millisToSentDate(sentAt);
  if (millisToSentDate(from) <= day && day <= millisToSentDate(to)) await dropDraft(...name);
}

export async function tellUnanswered(): Promise<void> {
  if ((await unansweredSince()) !== undefined) outcomeUnknownMessage();
}
