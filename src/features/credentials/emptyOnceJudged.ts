import type { Form } from '../../components/form';
import type { Answer } from '../../network/answer';

/**
 * Takes a secret that the server has judged out of its field: the button would send a refused one again, and one that was
 * just changed is wrong by now. A few of them block the account. Without an answer it stays.
 */
export function emptyOnceJudged<Draft extends object, Given extends Answer | undefined>(
  form: Form<Draft>,
  secret: keyof Draft & string,
  answer: Given,
): Given {
  if (answer?.kind === 'answer') form.clear(secret);
  return answer;
}
