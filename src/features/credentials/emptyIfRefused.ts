import type { Form } from '../../components/form';
import { refusalOf } from '../../network/accepted';
import type { Answer } from '../../network/answer';

/**
 * Takes a secret that the server has refused out of its field: tapped once more, the button would send the same, and a
 * few of them block the account. Without an answer it stays.
 */
export function emptyIfRefused<Draft extends object, Given extends Answer | undefined>(
  form: Form<Draft>,
  secret: keyof Draft & string,
  answer: Given,
): Given {
  if (answer && refusalOf(answer)) form.clear(secret);
  return answer;
}
