import { tell } from '../core/dialogs';
import { Refusal } from '../core/Refusal';
import { t } from '../i18n/t';
import { type Answer, isSuccess, type RealAnswer } from './answer';

/**
 * The answer of a success. A refusal is told to the borrower; why there is no answer, the client has told already.
 * `accepts` is for requests whose success has another status.
 */
export function accepted<Value>(answer?: Answer<Value>): (RealAnswer<Value> & { value: Value }) | undefined;
export function accepted<Value>(
  answer: Answer<Value> | undefined,
  accepts?: (status: string) => boolean,
): RealAnswer<Value> | undefined;
export function accepted(answer?: Answer, accepts?: (status: string) => boolean): RealAnswer | undefined {
  if (answer?.kind !== 'answer') return undefined;
  if (accepts ? accepts(answer.status) : isSuccess(answer)) return answer;
  tellOf(answer, answer.message);
  return undefined;
}

/** Tells, or does, what follows from an answer: only for whoever has asked, and on the page that it concerns. */
export function tellOf(answer: Answer, words: string | (() => void)): void {
  const say = typeof words === 'string' ? () => tell(words) : words;
  if (answer.tell) answer.tell(say);
  else say();
}

/** A page without an answer says so under its own name. After the session's end the lock has the word. */
export function tellMissing(answer: Answer, word: string): void {
  if (answer.kind === 'none' && answer.reason !== 'sessionEnded') {
    tellOf(answer, t('INFO_GLOBAL_ERROR_OCCURED', { word }));
  }
}

/** Stands for a list that was refused, so that its page doesn't blame the line. */
export const refusalOf = (answer: Answer): Refusal | undefined =>
  answer.kind === 'answer' && !isSuccess(answer) ? new Refusal(answer.message) : undefined;
