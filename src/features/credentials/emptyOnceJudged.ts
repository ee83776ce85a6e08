import type { Form } from '../../components/form';
import type { Answer } from '../../network/answer';

/**
 * Takes secrets that the server has judged out of their fields: the button would send a refused one again, and one that
 * was just changed is wrong by now. A few of them block the account. Without an answer they stay.
 */
export function emptyOnceJudged<Draft extends object, Given extends Answer | undefined>(
  form: Form<Draft>,
  answer: Given,
  ...secrets: (keyof Draft & string)[]
): Given {
  if (answer?.kind === 'answer') form.clear(...secrets);
  return answer;
}
