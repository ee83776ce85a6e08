/*
 * Lets a borrower replace his e-mail address: the server checks it, the PIN page confirms it, and
 * then the change is sent. The address is put in lower case at the press and handed from step to
 * step, so that none of them reads the form again. When the answer to a change gets lost, `isOwn`
 * asks the server which address it has. The same question lets a repeated try through the check,
 * where the address would otherwise count as taken. A change that stands is written to both stores
 * and to the session file.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FormHeading, FormScreen, needed, TextField, useForm } from '../../components/form';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { emailValidator } from '../../core/validators';
import { changeCredential } from '../../features/credentials/changeCredential';
import { rewriteSessionFile } from '../../features/session/sessionFile';
import { submitForm } from '../../features/submitForm';
import { t } from '../../i18n/t';
import { type Answer, isSuccess, madeBefore } from '../../network/answer';
import { postAPI, postAPIEncryptBackground, postAPIEncryptBackgroundV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { getKey } from '../../network/keyExchange';
import { operatingSystem } from '../../network/operatingSystem';
import { asText, recordOf } from '../../network/readAnswer';
import { TransactionIdentities } from '../../network/transactionIdentities';

/** The home, which comes next, loads the rest of the user's information. */
async function keepEmail(email: string): Promise<void> {
  informationStoreBorrower.email = email;
  // The verdict belonged to the old address. `CurrentEmail` shows null as not verified.
  informationStoreBorrower.isValidEmail = null;
  loginStore.email = email;
  loginStore.isValidEmail = null;
  // Comes last: it is given no address, so the store must hold the new one by now.
  await rewriteSessionFile();
}

/** Whether the server has this address as the borrower's; nothing when no answer came. */
async function isOwn(email: string): Promise<boolean | undefined> {
  // Any result here means that there is no key to ask with. That is "unknown", which must not be
  // mistaken for "not his".
  if (await getKey(Endpoints.USERINFO3, postAPIEncryptBackground)) return undefined;
  const answer = await postAPIEncryptBackgroundV2(Endpoints.USERINFO3, {
    data: { operatingSystem: operatingSystem() },
    identity: TransactionIdentities.INFORMATION_USER_TRANSACTION,
    reads: recordOf({ email: asText }),
  });
  // Only the server's address is put in lower case, so `email` has to come in that way already. A
  // refusal gives undefined as well; false is kept for a different address.
  return isSuccess(answer) ? answer.value.email.toLowerCase() === email : undefined;
}

/** An address that a change has made his own, though its answer got lost, is free for him. */
async function checkEmail(email: string): Promise<Answer> {
  const answer = await postAPI(Endpoints.CHECK_EMAIL, { fields: { email, accountCategory: 'B' } });
  // Only a refusal by the server counts as taken. A request without an answer is passed on as it
  // is.
  const isTaken = answer.kind === 'answer' && !isSuccess(answer);
  // The server is asked about ownership only after a refusal, and not for the address the phone
  // already shows: entering that one again stays refused. After a lost answer the store still has
  // the old address, so the new one gets as far as `isOwn`. False and undefined both leave the
  // refusal standing.
  return isTaken && email !== informationStoreBorrower.email && (await isOwn(email)) ? madeBefore() : answer;
}

/**
 * Opens the PIN page with the text of what is being approved and with the action that makes the
 * change. Nothing is changed by the move itself. The action can run more than once, for instance
 * after a refusal, and sends the same address each time.
 */
const confirmWithPin = (email: string) =>
  RouterDirector('VALIDATION_PIN', {
    data: '',
    approves: t('email_new', { email }),
    action: () =>
      changeCredential('email', { newEmail: email }, { keep: () => keepEmail(email), wasMade: () => isOwn(email) }),
  });

/** Where a borrower gives another e-mail address. */
export function ChangeEmail() {
  const form = useForm(
    { email: '', again: '' },
    [
      needed('email', 'empty_email'),
      { field: 'email', passes: emailValidator, message: 'invalid_email' },
      {
        field: 'again',
        // Capitals make no difference, as the address is sent in lower case anyway.
        passes: (again, { email }) => again.toLowerCase() === email.toLowerCase(),
        message: 'CONFIRM_EMAIL',
      },
    ],
    { allAtOnce: true },
  );
  const submit = () => {
    // The form can be changed until the PIN page is there: that one shows what was pressed for.
    const email = form.draft.email.toLowerCase();
    // The move to the PIN page is the second step, for an address that has come through the check.
    // `madeBefore()` from `checkEmail` covers a change that an earlier try has already made.
    return submitForm(
      form,
      () => checkEmail(email),
      () => confirmWithPin(email),
    );
  };
  return (
    <FormScreen look="white" title="change_email" submitLabel="next_button" onSubmit={submit}>
      <FormHeading text="SUBTITLE_EMAIL" />
      <CurrentEmail />
      <TextField {...form.field('email')} label="email" type="email-address" autoComplete="email" />
      <TextField {...form.field('again')} label="confirm_email" type="email-address" />
    </FormScreen>
  );
}

/**
 * An observer, so the card follows the store as soon as `keepEmail` writes to it.
 */
const CurrentEmail = observer(function CurrentEmail() {
  const { email, isValidEmail } = informationStoreBorrower;
  // Compares with the text 'TRUE', not with a boolean; null and every other value show as not
  // verified.
  const isVerified = isValidEmail === 'TRUE';
  return (
    <View style={styles.current}>
      <View style={styles.card}>
        <Text textLabel={email ?? ''} kind="body" textColor={Colors.MAIN_PRIMARY} textStyle={styles.address} />
        <Image imageSource={isVerified ? Images.IconCheck2 : Images.IconUnCheck} imageStyle={styles.mark} />
      </View>
      <Text
        textLabel={t(isVerified ? 'valid_email' : 'notValid_email')}
        kind="note"
        textFontAlign="right"
        textColor={isVerified ? Colors.GREEN : Colors.RED}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  current: { gap: 6 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: Colors.BACKGROUND_CARD_GREY,
  },
  address: { flex: 1, minWidth: 0 },
  mark: { width: 30, height: 30 },
});
