/*
 * Draws the sign-in form and sends phone number and password once the fields and the menu gate
 * both agree. A press on the button goes through `submit`, which asks the two in turn, and then
 * through `send`, which hands the values to `signIn` and its answer to `emptyOnceJudged`. The form
 * itself sits inside `EmptiedOnLeaving`. Leaving and the forgotten password each go to a fixed
 * route.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { FormScreen, needed, TextField, useForm } from '../../components/form';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Images } from '../../components/theme/images';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { EmptiedOnLeaving } from '../../features/credentials/EmptiedOnLeaving';
import { emptyOnceJudged } from '../../features/credentials/emptyOnceJudged';
import { firstSignIn } from '../../features/credentials/firstSignIn';
import { signIn } from '../../features/credentials/signIn';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { submitForm } from '../../features/submitForm';
import { t } from '../../i18n/t';
import { TransactionIdentities } from '../../network/transactionIdentities';

const leave = () => RouterDirector('USERS_PAGE');
const openForgottenPassword = () => RouterDirector('FORGOT_PASSWORD_NO_LOGIN');

/** Where a registered borrower signs in. */
export const Login = () => (
  <EmptiedOnLeaving>
    <LoginForm />
  </EmptiedOnLeaving>
);

function LoginForm() {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  // The phone starts with whatever `firstSignIn` holds when the form is made, while the password
  // starts empty. Both have to be filled in before `form.check()` lets anything be sent.
  const form = useForm(
    { phone: firstSignIn.phone, password: '' },
    [needed('phone', 'empty_handphone'), needed('password', 'empty_password_login')],
    { alerts: 'only' },
  );
  // A success opens the next screen by itself.
  const send = () =>
    submitForm(
      form,
      async ({ phone, password }) => emptyOnceJudged(form, await signIn(phone, password), 'password'),
      () => {},
      { text: 'loading_account' },
    );
  // The order matters: the form is checked first, so an incomplete one never gets as far as asking
  // the gate, and the gate's answer is awaited before the password leaves the form. If either says
  // no, nothing is sent.
  const submit = async () => {
    if (form.check() && (await menuIsOpen(TransactionIdentities.LOGIN))) await send();
  };
  // `updateQuestion` comes from the same hook as `menuIsOpen` and has to stay in this tree, or
  // what the gate wants to ask would have no place to appear.
  return (
    <FormScreen
      look="white"
      title="signIn_Title"
      back={leave}
      showHomeButton={false}
      submitLabel="login_button"
      onSubmit={submit}
    >
      <Image imageSource={Images.KelvoraLogoSide} imageStyle={styles.logo} label="Kelvora" />
      <Text textLabel={t('LOGIN_TITLE')} kind="body" strong />
      <TextField {...form.field('phone')} label="handphone" type="phone-pad" length={13} autoComplete="username" />
      <TextField {...form.field('password')} label="password" password autoComplete="current-password" />
      <View style={styles.trouble}>
        <Text textLabel={t('LOGIN_FORGOT_PASSWORD_TITLE')} kind="small" />
        <TextButton role="link" text={t('LOGIN_FORGOT_PASSWORD')} action={openForgottenPassword} />
      </View>
      {updateQuestion}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  logo: { width: 150, height: 43 },
  trouble: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', marginTop: -8 },
});
