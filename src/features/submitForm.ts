import type { Form } from '../components/form/Form';
import { whileLoading } from '../core/overlays/whileLoading';
import { rememberMoment } from '../core/visit';
import type { TextKey } from '../i18n/texts';
import { accepted } from '../network/accepted';
import type { Answer, RealAnswer } from '../network/answer';

interface Options {
  /** The statuses that mean success, when it isn't "SUCCESS" alone. */
  accepts?: (status: string) => boolean;
  /** Asked before the form is looked at as a whole; a refusal ends it. Gives nothing while that makes no sense yet. */
  first?: () => Promise<Answer> | undefined;
  /** What the borrower reads while it is sent. */
  text?: TextKey;
}

/**
 * What a form's button does: checks, sends once however often it is pressed, and says what came of it.
 * `save` gives nothing when it has itself told the borrower why it stopped. A client that got no answer has done so too.
 */
export async function submitForm<Draft extends object>(
  form: Form<Draft>,
  save: (draft: Draft) => Promise<Answer | undefined>,
  onSaved: (answer: RealAnswer) => void,
  { accepts, first, text }: Options = {},
): Promise<void> {
  if (form.sending) return;
  form.sending = true;
  const { isElsewhere } = rememberMoment();
  let answer: Answer | undefined;
  try {
    while (form.awaited) await whileLoading(form.awaited);
    const early = first?.();
    if (early && !accepted(await whileLoading(early))) return;
    if (!form.check()) return;
    answer = await whileLoading(save(form.draft), text);
  } finally {
    form.sending = false;
  }
  const success = accepted(answer, accepts);
  // Whoever was locked out and came back through the home goes on from there.
  if (success && !isElsewhere()) onSaved(success);
}
