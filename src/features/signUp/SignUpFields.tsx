import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Form } from '../../components/form/Form';
import { TextField } from '../../components/form/TextField';
import { useForm } from '../../components/form/useForm';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { useOnTop } from '../../core/navigation/useOnTop';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { modalStore } from '../../core/stores/modalStore';
import { onLongAway } from '../credentials/onLongAway';
import { ReferrerField } from './ReferrerField';
import type { SignUpDraft } from './signUpChecks';

// The one-page form shows them together, the older steps one by one.
type Props = { form: Form<SignUpDraft> };

export const NameField = ({ form }: Props) => (
  <TextField {...form.field('name')} label="fullname" note="registerNameSamebank" type="text" autoComplete="name" />
);

export const PhoneFields = observer(function PhoneFields({ form }: Props) {
  const { hover, contact } = borrowerStore.referenceConfig;
  return (
    <>
      <TextField
        {...form.field('noHp')}
        label={{ text: hover }}
        placeholder={{ text: hover }}
        note={{ text: contact }}
        type="phone-pad"
        length={13}
        autoComplete="tel"
      />
      <ReferrerField {...form.field('noHpReference')} />
    </>
  );
});

const tidyEmail = (text: string) => text.trim().toLowerCase();

export const EmailField = ({ form }: Props) => (
  <TextField
    {...form.field('email')}
    label="email"
    placeholder="emailBorrower"
    type="email-address"
    format={tidyEmail}
    autoComplete="email"
  />
);

const forgetPassword = () => {
  borrowerStore.password = '';
};

// A sign-up that is on its way still needs it.
const forgetUnsent = () => {
  if (!modalStore.loadingScreen) forgetPassword();
};

/**
 * The password waits while the code is typed, but in no field that is out of sight, and goes with the form, or when the
 * app was left for long.
 */
export const PasswordField = observer(function PasswordField({ form }: Props) {
  useEffect(() => forgetPassword, []);
  useEffect(() => onLongAway(forgetUnsent), []);
  const covered = useForm({ password: '' }, []);
  const { field } = useOnTop() ? form.field('password') : covered.field('password');
  const { password: rule, passwordExample } = borrowerStore.passwordConfig;
  return (
    <View style={styles.password}>
      <TextField
        field={field}
        label="password"
        placeholder={{ text: passwordExample }}
        type="code"
        password
        autoComplete="new-password"
      />
      <Text
        kind="note"
        textLabel={`${rule} ${passwordExample}`}
        textColor={field.error ? Colors.DARK_RED : undefined}
      />
    </View>
  );
});

const styles = StyleSheet.create({ password: { gap: 6 } });
