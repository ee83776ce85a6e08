/*
 * Shows the borrower's photo, name and contact details above a list of things to change, with the
 * message switch first and the sign-out last. The e-mail and PIN changes go through the PIN check,
 * whereas the password change opens directly. `Person` alone observes the borrower's store, so new
 * details redraw that part and leave the list as it is.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { ListRow } from '../../components/ListRow';
import { PageContainer } from '../../components/PageContainer';
import { ProfilePhoto } from '../../components/ProfilePhoto';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { usePinQuestion } from '../../features/credentials/usePinQuestion';
import { checkVerificationPINV2, hasPin } from '../../features/session/pinVerification';
import { signOutTemporary } from '../../features/session/signOutTemporary';
import { t } from '../../i18n/t';
import { MessageSwitch } from './MessageSwitch';
import { usePhotoAddress } from './usePhotoAddress';

const goHome = () => RouterDirector('DASHBOARD_BORROWER');

/** Who is signed in, and the ways to everything that can be changed about the account. */
export function Profile() {
  // `offerPin` is what the check may call in place of opening the route, and `pinQuestion` is the
  // dialog belonging to it, which therefore has to be rendered below.
  const { offerPin, pinQuestion } = usePinQuestion();
  // `checkAhead` is started before the PIN check and not waited for. The route is wrapped in a
  // function, so that it opens only when the check calls it.
  const withPin = (route: PlainDestination) => {
    checkAhead();
    return checkVerificationPINV2(() => RouterDirector(route), offerPin);
  };
  // A PIN already known saves the question to the backend, and the route opens within the press.
  // Otherwise this takes the same way as the e-mail change, which goes through `withPin` even when
  // the PIN is known.
  const openPinChange = () => {
    if (hasPin()) RouterDirector('CHANGE_PIN');
    else void withPin('CHANGE_PIN');
  };
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('profile')} action={goHome} />
      <ScrollView>
        <Person />
        <View style={styles.rows}>
          <MessageSwitch />
          <ListRow title={t('change_email')} action={() => withPin('CHANGE_EMAIL')} />
          <ListRow title={t('change_password')} action={() => RouterDirector('CHANGE_PASSWORD')} />
          <ListRow title={t('change_pin')} action={openPinChange} />
          <ListRow title={t('LABEL_SIGNOUT')} action={signOutTemporary} />
        </View>
      </ScrollView>
      {pinQuestion}
    </PageContainer>
  );
}

const Person = observer(function Person() {
  // Each of these may still be missing; the texts then get an empty string.
  const { name, email, telephone, profilPhotoId } = informationStoreBorrower;
  const photo = usePhotoAddress(profilPhotoId);
  return (
    <View style={styles.person}>
      <ProfilePhoto address={photo} size={96} color={Colors.WHITE} />
      <Text textLabel={name ?? ''} textStyle={styles.white} role="heading" />
      <Text textLabel={email ?? ''} kind="small" textStyle={styles.white} />
      <Text textLabel={telephone ?? ''} kind="small" textStyle={styles.white} />
    </View>
  );
});

/**
 * Centred children take the width of their content, so `maxWidth` is what makes a long name or
 * e-mail wrap inside the coloured area.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16 },
  person: {
    alignItems: 'center',
    gap: 6,
    paddingVertical: 24,
    paddingHorizontal: 16,
    backgroundColor: Colors.MAIN_PRIMARY,
  },
  white: { maxWidth: '100%', color: Colors.WHITE, textAlign: 'center' },
});
