/*
 * Changes the password on the server and then makes the phone follow. The form's rules come first;
 * what passes them is encrypted and goes through `changeCredential`. That gets two functions:
 * `keep` stores the new password, and `wasMade` finds out after a lost answer whether the change
 * was made. The two fields are handed to `emptyOnceJudged` together with the outcome.
 */
import { TextButton } from '../../components/buttons/TextButton';
import { FormHeading, FormScreen, TextField, useForm } from '../../components/form';
import { encrypt, encryptOld } from '../../core/cryptoHelpers';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { loginStore } from '../../core/stores/loginStore';
import { changeCredential, isRight } from '../../features/credentials/changeCredential';
import { EmptiedOnLeaving } from '../../features/credentials/EmptiedOnLeaving';
import { emptyOnceJudged } from '../../features/credentials/emptyOnceJudged';
import { rewriteSessionFile } from '../../features/session/sessionFile';
import { t } from '../../i18n/t';
import type { Answer } from '../../network/answer';
import { checkPassword } from '../../network/checkPassword';
import { operatingSystem } from '../../network/operatingSystem';

const openForgottenPassword = () => RouterDirector('FORGOT_PASSWORD');

/** Later key exchanges send the password that is kept here, also after a restart. */
async function keepPassword(password: string): Promise<void> {
  // Kept with `encrypt`, unlike the `encryptOld` of the request. It must be in the store before
  // the next line, which is given no password to write.
  loginStore.password = await encrypt(password);
  await rewriteSessionFile();
}

async function changePassword(current: string, next: string): Promise<Answer> {
  const data = {
    currentPassword: await encryptOld(current),
    newPassword: await encryptOld(next),
    os: operatingSystem(),
  };
  return changeCredential('password', data, {
    keep: () => keepPassword(next),
    // Tries the new password: if it is right, the change was made. This proves something only
    // because the form refuses a new password that equals the old one.
    wasMade: async () => isRight(await checkPassword(next, { quiet: true })),
  });
}

/** Where a borrower replaces the password of the account. */
export const ChangePassword = () => (
  <EmptiedOnLeaving>
    <PasswordForm />
  </EmptiedOnLeaving>
);

function PasswordForm() {
  // The order of the rules matters: two empty fields are also equal, and the message then has to
  // be about the missing password.
  const form = useForm(
    { current: '', next: '' },
    [
      { field: 'current', passes: current => current !== '', message: 'empty_password_login' },
      { field: 'next', passes: next => next !== '', message: 'empty_password_login' },
      { field: 'next', passes: (next, { current }) => next !== current, message: 'password_not_new' },
    ],
    { alerts: true },
  );
  const submit = async () => {
    // Taken before the request, so that the password sent, the one kept and the one tried after a
    // lost answer are the same, even if the fields change meanwhile.
    const { current, next } = form.draft;
    // Both go: beside a new one that stays, the old one would seem to be the wrong one.
    if (form.check()) emptyOnceJudged(form, await changePassword(current, next), 'current', 'next');
  };
  return (
    <FormScreen look="white" title="change_password" submitLabel="next_button" onSubmit={submit}>
      <FormHeading text="change_password" />
      <TextField
        {...form.field('current')}
        label="old_password"
        placeholder="old_password_hint"
        password
        autoComplete="current-password"
      />
      <TextField
        {...form.field('next')}
        label="new_password"
        placeholder="new_password_hint"
        note="password_rule"
        type="code"
        password
        autoComplete="new-password"
      />
      <TextButton
        role="link"
        text={t('password_old_forgotten')}
        action={openForgottenPassword}
        style={{ alignSelf: 'flex-end' }}
      />
    </FormScreen>
  );
}
