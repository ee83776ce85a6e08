/*
 * Has the server mail a link for a new PIN, both for a signed-in user and from behind the PIN
 * lock. `submitForm` runs the request and, on success, the step that shows the message and leads
 * on. Between the two, the app's own record of the PIN is cleared, in memory and in the session
 * file. The `locked` flag decides on the session renewal, the home button and the destination.
 */
import { FormHeading, FormScreen, needed, TextField, useForm } from '../../components/form';
import { Images } from '../../components/theme/images';
import { pinForgotten } from '../../core/stores/statusUserStore';
import { renewSession } from '../../features/session/serverSession';
import { rewriteSessionFile } from '../../features/session/sessionFile';
import { submitForm } from '../../features/submitForm';
import { t } from '../../i18n/t';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { tellMailSent } from './tellMailSent';

/** Asks the server to send a link with which the PIN can be set anew. `locked`: the app waits behind its PIN lock. */
function PinReset({ locked = false }: { locked?: boolean }) {
  const form = useForm({ email: '' }, [needed('email', 'empty_email')]);
  const submit = () =>
    submitForm(
      form,
      async ({ email }) => {
        // Behind the lock the server session may have ended long ago.
        if (locked && !(await renewSession())) return undefined;
        const data = { email: locked ? email.toLowerCase() : email };
        const answer = await postAPIEncryptV2(Endpoints.FORGOT_PIN, { data });
        // A refused request must leave the present PIN in force, so status and file change after a
        // success alone.
        if (isSuccess(answer)) {
          pinForgotten();
          // Comes after `pinForgotten`, whose new status it saves, and is awaited so that the file
          // is up to date before the message appears.
          await rewriteSessionFile();
        }
        return answer;
      },
      ({ message }) =>
        locked
          ? tellMailSent(t('LABEL_GLOBAL_INFO'), message, 'USERS_PAGE')
          : tellMailSent('Notice', message, 'DASHBOARD_BORROWER'),
    );
  return (
    <FormScreen
      look="white"
      title="forgot_pin"
      showHomeButton={!locked}
      submitLabel="next_button"
      line="reset_next"
      onSubmit={submit}
    >
      <FormHeading text="forgot_pin" picture={Images.IcoPIN2} />
      <TextField {...form.field('email')} label="email" type="email-address" length={50} autoComplete="email" />
    </FormScreen>
  );
}

export const ForgotPin = () => <PinReset />;
export const ForgotPinNoLogin = () => <PinReset locked />;
