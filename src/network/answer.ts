import type { Moment } from '../core/visit';
import { t } from '../i18n/t';

/** Why a call has no answer. */
export type NoAnswerReason =
  | 'offline' // nothing could be sent
  | 'noToken' // nothing could be enciphered, or read: the phone's push service has given no token
  | 'failed' // no usable answer, also not from the second try
  | 'unreadable' // the server has answered, but not with what is needed
  | 'notFound' // the back end doesn't know the address
  | 'sessionEnded' // the session had ended; the session gate has taken over
  | 'withheld' // not sent, or answered away, because another step forbids it
  | 'timeout' // no answer in time
  | 'outcomeUnknown'; // sent once and possibly carried out: look at the history before trying again

export interface RealAnswer<Value = unknown> {
  kind: 'answer';
  /** "" when the server names none. */
  status: string;
  message: string;
  callback: Record<string, unknown>;
  /** `callback.data`, deciphered and parsed by the clients that encipher; undefined when the answer has none. */
  data: unknown;
  /** What the call's `reads` made of the answer, whatever its status; a success always has it. */
  value?: Value;
}

/** What every request ends in; clients never reject. */
export type Answer<Value = unknown> = (RealAnswer<Value> | { kind: 'none'; reason: NoAnswerReason }) & {
  /** Only when whoever asked has left the page meanwhile, or the PIN lock lies over it: see `tellOf`. */
  tell?: Moment['tell'];
};

/** The answer that got lost, once the server has shown that it did what was asked. */
export const madeBefore = (): RealAnswer => ({
  kind: 'answer',
  status: 'SUCCESS',
  message: t('request_done'),
  callback: {},
  data: undefined,
});

export const none = (reason: NoAnswerReason) => ({ kind: 'none', reason }) as const;

export const isSuccess = <Value>(
  answer: Answer<Value>,
): answer is RealAnswer<Value> & { status: 'SUCCESS'; value: Value } =>
  answer.kind === 'answer' && answer.status === 'SUCCESS';

/** The server says that there is nothing of what was asked for. */
export const isEmpty = (answer: Answer): boolean => answer.kind === 'answer' && answer.status === 'EMPTY';
