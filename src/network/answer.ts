/** Why a call has no answer. */
export type NoAnswerReason =
  | 'offline' // nothing could be sent
  | 'failed' // no usable answer, also not from the second try
  | 'notFound' // the back end doesn't know the address
  | 'sessionEnded' // the session had ended; the session gate has taken over
  | 'withheld' // not sent, or answered away, because another step forbids it
  | 'timeout' // no answer in time
  | 'outcomeUnknown'; // sent once and possibly carried out: look at the history before trying again

/**
 * What every request ends in; clients never reject. `data` is `callback.data`, deciphered and parsed
 * by the clients that encipher, and undefined when the answer has none.
 */
export type Answer =
  | { kind: 'answer'; status: string; message: string; callback: Record<string, unknown>; data: unknown }
  | { kind: 'none'; reason: NoAnswerReason };

export type RealAnswer = Extract<Answer, { kind: 'answer' }>;

export const none = (reason: NoAnswerReason): Answer => ({ kind: 'none', reason });

export const isSuccess = (answer: Answer): answer is RealAnswer & { status: 'SUCCESS' } =>
  answer.kind === 'answer' && answer.status === 'SUCCESS';
