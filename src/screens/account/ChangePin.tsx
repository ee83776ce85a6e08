/*
 * Replaces the PIN of a borrower who enters the old one. The form's rules cover the new PIN and
 * its repetition; `submit` then checks the length of the old and the new one before anything is
 * sent. `changeCredential` gets only `wasMade` here, without a `keep`, because this code holds no
 * copy of the PIN on the phone that would have to follow.
 */
import { TextButton } from '../../components/buttons/TextButton';
import { FormHeading, FormScreen, hasLength, needed, TextField, useForm } from '../../components/form';
import { Text } from '../../components/Text';
import { Images } from '../../components/theme/images';
import { encryptOld } from '../../core/cryptoHelpers';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { changeCredential, isRight } from '../../features/credentials/changeCredential';
import { EmptiedOnLeaving } from '../../features/credentials/EmptiedOnLeaving';
import { emptyOnceJudged } from '../../features/credentials/emptyOnceJudged';
import { PIN_LENGTH } from '../../features/credentials/pinLength';
import { t } from '../../i18n/t';
import type { Answer } from '../../network/answer';
import { postAPIEncryptBackgroundV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

const isWhole = hasLength(PIN_LENGTH);
const openForgottenPin = () => RouterDirector('FORGOT_PIN');

async function changePin(oldPin: string, pin: string): Promise<Answer> {
  const data = { pin: await encryptOld(pin), oldPin: await encryptOld(oldPin) };
  // Asks the server whether the new PIN is now the valid one, to settle a change whose answer got
  // lost.
  const wasMade = async () => isRight(await postAPIEncryptBackgroundV2(Endpoints.VALIDATION_PIN, { data: { pin } }));
  return changeCredential('pin', data, { wasMade });
}

/** Where a borrower who knows his PIN replaces it. */
export const ChangePin = () => (
  <EmptiedOnLeaving>
    <PinForm />
  </EmptiedOnLeaving>
);

function PinForm() {
  // The old PIN has no rule here; an empty one is caught by the length check in `submit`.
  const form = useForm(
    { old: '', pin: '', again: '' },
    [
      needed('pin', 'PIN_REQUIRED'),
      { field: 'again', passes: (again, { pin }) => again === pin, message: 'CONFIRM_PIN_VALID' },
    ],
    { allAtOnce: true },
  );
  async function submit(): Promise<void> {
    if (!form.check()) return;
    // Taken before the request, so that the PIN sent and the one asked about later are the same.
    const { old, pin } = form.draft;
    // Of '12345' and '246810' the first is too short, so nothing is sent. The repetition needs no
    // check, as it equals the new PIN by now. After a judged change only the old PIN is named for
    // emptying, which makes another tap end here.
    if (!isWhole(old) || !isWhole(pin)) tell(t('INFO_GLOBAL_PIN_MUST_6'));
    else emptyOnceJudged(form, await changePin(old, pin), 'old');
  }
  // Shared by the three fields. `as const` keeps 'numeric' and 'off' as literal types; without it
  // they would widen to string.
  const look = { type: 'numeric', length: PIN_LENGTH, password: true, autoComplete: 'off' } as const;
  return (
    <FormScreen look="white" title="change_pin" submitLabel="next_button" onSubmit={submit}>
      <FormHeading text="pin_change_title" picture={Images.IcoPIN2} />
      <TextField {...form.field('old')} {...look} label="old_pin" />
      <TextField {...form.field('pin')} {...look} label="pin_new" />
      <TextField {...form.field('again')} {...look} label="pin_new_again" />
      <TextButton role="link" text={t('forgot_pin')} action={openForgottenPin} style={{ alignSelf: 'flex-end' }} />
      <Text textLabel={t('pin_new_hint')} kind="note" textFontAlign="center" />
    </FormScreen>
  );
}
