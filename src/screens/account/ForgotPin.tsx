import { FormHeading, FormScreen, needed, TextField, useForm } from '../../components/form';
import { Images } from '../../components/theme/images';
import { tellNatively } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { renewSession } from '../../features/session/serverSession';
import { submitForm } from '../../features/submitForm';
import { t } from '../../i18n/t';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** Asks the server to send a link with which the PIN can be set anew. `locked`: the app waits behind its PIN lock. */
function PinReset({ locked = false }: { locked?: boolean }) {
  const form = useForm({ email: '' }, [needed('email', 'empty_email')]);
  const submit = () =>
    submitForm(
      form,
      async ({ email }) => {
        // Behind the lock the server session may have ended long ago.
        if (locked && !(await renewSession())) return undefined;
        return postAPIEncryptV2(Endpoints.FORGOT_PIN, { data: { email: locked ? email.toLowerCase() : email } });
      },
      ({ message }) => {
        const next = locked ? 'USERS_PAGE' : 'DASHBOARD_BORROWER';
        void tellNatively(locked ? t('LABEL_GLOBAL_INFO') : 'Notice', message, () => RouterDirector(next));
      },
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
