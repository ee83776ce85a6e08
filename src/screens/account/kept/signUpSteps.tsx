/*
 * Asks for name, phone, e-mail and password on one page each, all built on a shared step that
 * checks its field, asks the server and moves on. Every page edits the same borrower store, which
 * is how the last one can create the account from what was typed on the earlier ones. The name and
 * e-mail pages also load texts from the server into that store before the page that follows them
 * opens.
 */
import type { ReactNode } from 'react';
import { type Check, type Form, FormHeading, FormScreen, useForm } from '../../../components/form';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../../core/navigation/ScreenParams';
import { borrowerStore } from '../../../core/stores/borrowerStore';
import { isFreeEmail, isFreePhone, isGoodPassword } from '../../../features/signUp/askServer';
import { signUpWithCode } from '../../../features/signUp/createAccount';
import { EmailField, NameField, PasswordField, PhoneFields } from '../../../features/signUp/SignUpFields';
import {
  emailChecks,
  nameChecks,
  passwordChecks,
  phoneChecks,
  type SignUpDraft,
} from '../../../features/signUp/signUpChecks';
import { submitForm } from '../../../features/submitForm';
import type { TextKey } from '../../../i18n/texts';
import { type Answer, isSuccess } from '../../../network/answer';
import { postAPI } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { operatingSystem } from '../../../network/operatingSystem';
import { asList, asText } from '../../../network/readAnswer';

// The sign-up in steps of one question each, as it was before the one-page form.

/** Loads the server's texts for the phone or the password step. */
async function loadSignUpTexts(form: 'reference' | 'password'): Promise<Answer> {
  const answer = await postAPI(Endpoints.GET_REFERENCE_TEXT, { fields: { operationSystem: operatingSystem(), form } });
  // After a failure the store keeps the texts it had, and the caller gets the answer to deal with.
  if (!isSuccess(answer)) return answer;
  const text = (field: string) => asText(answer.callback[field]);
  if (form === 'password') {
    borrowerStore.passwordConfig = { password: text('password'), passwordExample: text('passwordExample') };
  } else {
    // The object is replaced as a whole, so no text of an earlier load remains beside the new
    // ones.
    borrowerStore.referenceConfig = {
      hover: text('hover'),
      contact: text('contact'),
      referenceBy: text('referenceBy'),
      title: text('title'),
      done: text('done'),
      detail: asList(answer.callback.detail).map(asText),
    };
  }
  return answer;
}

/**
 * A step moves on in one of two ways: it names the page in next, or its ask function navigates by
 * itself and gives undefined.
 */
interface StepProps {
  heading: TextKey;
  checks: Check<SignUpDraft>[];
  submitLabel?: TextKey;
  /** Asks the server, and gives its answer when that decides about the next step. */
  ask: (form: Form<SignUpDraft>) => Promise<Answer | undefined>;
  next?: PlainDestination;
  children: (form: Form<SignUpDraft>) => ReactNode;
}

function Step({ heading, checks, submitLabel = 'next_button', ask, next, children }: StepProps) {
  // The check list is compared by identity, not by content. The name page must pass this very
  // array: a copy such as [...nameChecks] would switch its alerts on.
  const form = useForm(borrowerStore, checks, { alerts: checks !== nameChecks });
  const submit = () =>
    submitForm(
      form,
      () => ask(form),
      () => next && RouterDirector(next),
    );
  return (
    <FormScreen
      look="white"
      title="register_as_borrower"
      showHomeButton={false}
      submitLabel={submitLabel}
      onSubmit={submit}
    >
      <FormHeading text={heading} />
      {children(form)}
    </FormScreen>
  );
}

/**
 * The reference texts are loaded here, one page ahead, and their answer decides whether the phone
 * page opens.
 */
export const SignupBorrowerNameIdCard = () => (
  <Step
    heading="registerAsBorrowerIdCardPageText_upper1"
    checks={nameChecks}
    ask={() => loadSignUpTexts('reference')}
    next="SIGN_UP_BORROWER_PHONE"
  >
    {form => <NameField form={form} />}
  </Step>
);

export const SignUpBorrowerPhone = () => (
  <Step
    heading="registerAsBorrowerPhonePageText_upper1"
    checks={phoneChecks}
    ask={async form => {
      // Has no next page set: a free number is the one case that leads on, and a taken one leaves
      // the borrower here.
      if (await isFreePhone(form)) RouterDirector('SIGN_UP_BORROWER_EMAIL');
      return undefined;
    }}
  >
    {form => <PhoneFields form={form} />}
  </Step>
);

export const SignUpBorrowerEmail = () => (
  <Step
    heading="registerAsBorrowerEmailPageText_upper1"
    checks={emailChecks}
    ask={async form => {
      // The address has to pass at two endpoints. The second is asked only if the first one found
      // it free.
      const isFree = (await isFreeEmail(form)) && (await isFreeEmail(form, Endpoints.VALIDATION_EMAIL));
      // Undefined keeps the borrower on this page; otherwise the answer to loading the password
      // texts decides.
      return isFree ? loadSignUpTexts('password') : undefined;
    }}
    next="SIGN_UP_BORROWER_PASSWORD"
  >
    {form => <EmailField form={form} />}
  </Step>
);

export const SignUpBorrowerPassword = () => (
  <Step
    heading="registerAsBorrowerPasswordPageText_upper1"
    checks={passwordChecks}
    submitLabel="submit_button"
    ask={async form => {
      // The last step has no next page either, since signUpWithCode takes over from here.
      if (await isGoodPassword(form)) await signUpWithCode();
      return undefined;
    }}
  >
    {form => <PasswordField form={form} />}
  </Step>
);
