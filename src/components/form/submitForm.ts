import { CustomAlert } from '../../core/overlays/CustomAlert';
import { toggleLoading } from '../../core/overlays/toggleLoading';
import { type Answer, isSuccess, type RealAnswer } from '../../network/answer';
import type { Form } from './Form';

/**
 * What a form's button does: checks, sends once however often it is pressed, and says what came of it.
 * `save` gives nothing when it has itself told the borrower why it stopped. A client that got no answer has done so too.
 */
export async function submitForm<Draft extends object>(
  form: Form<Draft>,
  save: (draft: Draft) => Promise<Answer | undefined>,
  onSaved: (answer: RealAnswer) => void,
): Promise<void> {
  if (form.sending || !form.check()) return;
  form.sending = true;
  toggleLoading(true);
  let answer: Answer | undefined;
  try {
    answer = await save(form.draft);
  } finally {
    form.sending = false;
    toggleLoading(false);
  }
  if (answer?.kind !== 'answer') return;
  if (isSuccess(answer)) onSaved(answer);
  else CustomAlert(answer.message);
}
