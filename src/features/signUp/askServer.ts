import type { Form } from '../../components/form/Form';
import { tell } from '../../core/dialogs';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { type Answer, isSuccess } from '../../network/answer';
import { postAPI, postAPIEncryptV2 } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import type { SignUpDraft } from './signUpChecks';

type SignUpForm = Form<SignUpDraft>;

const accountCategory = 'B';

/** What the field, or its sheet, says alone. */
const AT_THE_FIELD = ['PHONE_REFERENCE_DOESNT_EXISTS', 'INVALID_PASSWORD'];

/** True for a success; a refusal is shown at the field that it is about. */
function accepts(form: SignUpForm, field: keyof SignUpDraft, answer: Answer): boolean {
  if (answer.kind === 'answer' && !isSuccess(answer)) {
    form.refuse(field, answer.message);
    if (!AT_THE_FIELD.includes(answer.status)) tell(answer.message);
  }
  return isSuccess(answer);
}

export async function isFreePhone(form: SignUpForm): Promise<boolean> {
  const answer = await postAPI(Endpoints.CHECK_CONTACT_NUMBER, {
    fields: { phoneNumber: borrowerStore.noHp, numberReference: borrowerStore.noHpReference, accountCategory },
  });
  const isAboutReferrer = answer.kind === 'answer' && answer.status === 'PHONE_REFERENCE_DOESNT_EXISTS';
  return accepts(form, isAboutReferrer ? 'noHpReference' : 'noHp', answer);
}

export async function isFreeEmail(
  form: SignUpForm,
  endpoint: Endpoint<'none'> = Endpoints.CHECK_EMAIL,
): Promise<boolean> {
  return accepts(form, 'email', await postAPI(endpoint, { fields: { email: borrowerStore.email, accountCategory } }));
}

export async function isGoodPassword(form: SignUpForm): Promise<boolean> {
  const answer = await postAPIEncryptV2(Endpoints.CHECK_PASSWORD, {
    fields: { password: borrowerStore.password, accountCategory },
  });
  return accepts(form, 'password', answer);
}
