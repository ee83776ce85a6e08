import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { outcomeUnknownMessage } from '../../network/connectionMessages';

/*
 * A purchase that was sent and has no answer. The phone keeps that, as the app may be closed on the way, until the
 * borrower sees the history: he must not buy it again by mistake.
 */

const name = ['prepaid', 'unanswered'] as const;

export const awaitAnswer = () => keepDraft(...name, {});
export const forgetUnanswered = () => dropDraft(...name);

export async function tellUnanswered(): Promise<void> {
  if (await keptDraft(...name)) outcomeUnknownMessage();
}
