/*
 * Lets a signed-in user choose a PIN and confirm it with his password. `PinEntry` holds the
 * digits, while `usePinCreation` holds the password question, its error and the notice of a
 * blocked account. The foot button becomes ready at `PIN_LENGTH` digits and opens the question,
 * whose button then starts the creation. A blocked account ends in a dialog that offers nothing
 * but the sign-out.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BackKey } from '../../components/BackKey';
import { TextButton } from '../../components/buttons/TextButton';
import { Dialog } from '../../components/Dialog';
import { Foot } from '../../components/Foot';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Image } from '../../components/Image';
import { InputTextPasswordPopup } from '../../components/InputTextPasswordPopup';
import { Notice } from '../../components/Notice';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Images } from '../../components/theme/images';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { CodeBoxes } from '../../features/credentials/CodeBoxes';
import { EmptiedOnLeaving } from '../../features/credentials/EmptiedOnLeaving';
import { forgetSignIn } from '../../features/credentials/forgetSignIn';
import { PinOwner } from '../../features/credentials/PinOwner';
import { PIN_LENGTH } from '../../features/credentials/pinLength';
import { usePinCreation } from '../../features/credentials/usePinCreation';
import { signOut } from '../../features/session/signOut';
import { t } from '../../i18n/t';

/** Who gives up here isn't signed in; a half-finished login leaves nothing behind. */
function backToLogin() {
  // The sign-in is dropped before the move, so the login page already finds nobody signed in.
  forgetSignIn();
  RouterDirector('SIGN_IN');
}

const openExplanation = () => RouterDirector('WHATISPIN');
/**
 * Given to the back key and to the dialog of a blocked account, so that going back neither leaves
 * the page nor closes the dialog. The ways out are the header's action and the dialog's button.
 */
const stay = () => {};

/** Where a borrower without a PIN makes one. */
export const CreatePin = () => (
  <EmptiedOnLeaving>
    <PinEntry />
  </EmptiedOnLeaving>
);

/**
 * `creation.password` also says whether the question is open: null means closed, an empty text
 * means open with nothing typed. The same goes for `creation.blocked` and its dialog, so neither
 * needs a flag of its own.
 */
function PinEntry() {
  const [pin, setPin] = useState('');
  // The hook gets the current digits with every render and a callback that empties the boxes. A
  // refused PIN is cleared that way, while a wrong password leaves the digits where they are.
  const creation = usePinCreation(pin, () => setPin(''));
  return (
    <PageContainer>
      <BackKey action={stay} />
      <HeaderPlain look="white" textLabel={t('SUBMIT_BUTTON_CREATE_PIN')} showHomeButton={false} action={backToLogin} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Image imageSource={Images.iconCreatePIN} imageStyle={styles.picture} />
        <Text textLabel={t('TITLE_GLOBAL_CREATE_PIN')} textFontAlign="center" role="heading" />
        <PinOwner />
        <CodeBoxes length={PIN_LENGTH} value={pin} onChange={setPin} label={t('pin_lender')} secret />
        <Text textLabel={t('INFO_GLOBAL_CREATE_PIN1')} kind="small" textFontAlign="center" />
        <Notice title={t('pin_important')} text={t('INFO_GLOBAL_CREATE_PIN2').replaceAll('\n', ' ')} />
        <TextButton text={t('WHAT_IS_PIN')} action={openExplanation} />
      </ScrollView>
      <Foot
        button={{
          label: t('LABEL_GLOBAL_CREATE_PIN'),
          ready: pin.length === PIN_LENGTH,
          action: creation.askPassword,
        }}
      />
      <InputTextPasswordPopup
        popUpVisible={creation.password !== null}
        inputLabel={t('LABEL_GLOBAL_INPUT_PASSWORD')}
        inputValue={creation.password ?? ''}
        inputError={creation.passwordError}
        actionInput={creation.typePassword}
        buttonAction={creation.create}
        popUpClose={creation.close}
      />
      <Dialog
        visible={creation.blocked !== null}
        back={stay}
        title={creation.blocked ?? ''}
        button={{ label: t('VERIFICATION_VALID_PIN_ACCEPT_OK'), action: signOut }}
      />
    </PageContainer>
  );
}

/**
 * `flexGrow` rather than `flex` lets short content fill the screen and longer content still
 * scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 16, paddingVertical: 20, paddingHorizontal: 16 },
  picture: { width: 110, height: 110 },
});
