import { CustomAlert } from '../core/overlays/CustomAlert';
import type { Answer, RealAnswer } from './answer';

/**
 * The answer of a success. A refusal is told to the borrower; why there is no answer, the client has told already.
 * `accepts` is for requests whose success has another status.
 */
export function accepted<Value>(
  answer: Answer<Value> | undefined,
  accepts: (status: string) => boolean = status => status === 'SUCCESS',
): RealAnswer<Value> | undefined {
  if (answer?.kind !== 'answer') return undefined;
  if (accepts(answer.status)) return answer;
  CustomAlert(answer.message);
  return undefined;
}
