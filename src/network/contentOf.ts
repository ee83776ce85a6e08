import { type Answer, isEmpty, isSuccess } from './answer';

/** Out of an answer without content, a lenient reader makes an empty list, or a record of empty texts. */
const isFilled = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.values(value).some(isFilled) : Boolean(value);

/**
 * A list, or figures, that the server may send under any status, or none: what can be read counts. Nothing for a refusal
 * without content, see `refusalOf`.
 */
export const contentOf = <Value>(answer: Answer<Value>): Value | undefined =>
  answer.kind === 'answer' && (isSuccess(answer) || isFilled(answer.value)) ? answer.value : undefined;

/** The server names nothing of what was asked for, and doesn't say that there is nothing: perhaps it is busy. */
export const isRefusal = (answer: Answer): boolean =>
  answer.kind === 'answer' && !isSuccess(answer) && !isEmpty(answer) && contentOf(answer) === undefined;
