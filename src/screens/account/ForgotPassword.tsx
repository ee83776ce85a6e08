/*
 * Asks for an email address and has the server send a reset link to it. `PasswordReset` does the
 * work for both exports, which differ in the endpoint and in what follows success. The address
 * lives in `signupLenderStore`, which the form reads and writes. After the checks, `submit` posts
 * the address, sends a second request in the background and hands the server's message to
 * `onSent`.
 */
import { useEffect } from 'react';
import { FormHeading, FormScreen, needed, TextField, useForm } from '../../components/form';
import { tell } from '../../core/dialogs';
import { PagePop } from '../../core/navigation/RouterDirector';
import { signupLenderStore } from '../../core/stores/signupLenderStore';
import { emailValidator } from '../../core/validators';
import { submitForm } from '../../features/submitForm';
import { t } from '../../i18n/t';
import { postAPIBackground, postAPIEncryptV2 } from '../../network/clients';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { tellMailSent } from './tellMailSent';

interface Props {
  endpoint: Endpoint<'push'>;
  /** Shows the server's answer and leads on. */
  onSent: (message: string) => void;
}

/** Asks the server to send a link with which the password can be set anew. */
function PasswordReset({ endpoint, onSent }: Props) {
  // The store outlives this page, so an address left there from elsewhere would otherwise stand in
  // the field.
  useEffect(() => {
    signupLenderStore.email = '';
  }, []);
  // The check for an empty field comes first, so that nothing typed yields `empty_email` and not
  // `invalid_email`.
  const form = useForm(
    signupLenderStore,
    [needed('email', 'empty_email'), { field: 'email', passes: emailValidator, message: 'invalid_email' }],
    { alerts: true },
  );
  const submit = () => {
    const email = signupLenderStore.email.toLowerCase();
    return submitForm(
      form,
      () => postAPIEncryptV2(endpoint, { data: { emailUsername: email } }),
      ({ message }) => {
        // Not awaited, so the user gets his message without waiting for this request.
        void postAPIBackground(Endpoints.PUSH_NOTIF_RESET_PASSWORD, { fields: { email } });
        onSent(message);
      },
    );
  };
  return (
    <FormScreen
      look="white"
      title="forgotPassword_Title"
      showHomeButton={false}
      submitLabel="LABEL_GLOBAL_CAPS_RESET"
      line="reset_next"
      onSubmit={submit}
    >
      <FormHeading text="LABEL_GLOBAL_RESET_PASSWORD" />
      <TextField {...form.field('email')} label="email" type="email-address" autoComplete="email" />
    </FormScreen>
  );
}

/** For a signed-in borrower, who goes on where he came from. */
export const ForgotPassword = () => (
  <PasswordReset
    endpoint={Endpoints.FORGOT_PASSWORD_EMAIL}
    onSent={message => {
      tell(message);
      PagePop();
    }}
  />
);

/** For a guest, who goes back to the sign-in choice. */
export const ForgotPasswordNoLogin = () => (
  <PasswordReset
    endpoint={Endpoints.FORGOT_PASSWORD_EMAIL_NO_LOGIN}
    onSent={message => tellMailSent(t('LABEL_GLOBAL_INFO'), message, 'USERS_PAGE')}
  />
);
