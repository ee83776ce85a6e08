/*
 * Fills AccountDrawer for a signed-in borrower with a card showing photo and name, and rows for
 * profile, help and signing out. Photo and name come from informationStoreBorrower, and each tap
 * goes on to a route or to signOutTemporary.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { Colors } from '../../../components/theme/colors';
import { Images } from '../../../components/theme/images';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { signOutTemporary } from '../../../features/session/signOutTemporary';
import { t } from '../../../i18n/t';
import { AccountDrawer, DrawerRow } from './AccountDrawer';
import { DrawerCard } from './DrawerCard';

/**
 * Shared by the card and the first row, so both lead to the same page.
 */
const openProfile = () => RouterDirector('PROFILE');
const openHelp = () => RouterDirector('HELP_SUPPORT');

/** The drawer of the signed-in home. */
export const MyAccount = observer(function MyAccount() {
  // Read inside the observer, so the card follows when the store gets a new photo or name. Until
  // there is a name, its text stays empty.
  const { imageURL, name } = informationStoreBorrower;
  return (
    <AccountDrawer>
      <Button action={openProfile} label={t('profile')} highlight>
        <DrawerCard photo={imageURL} first={t('LABEL_GLOBAL_WELCOME')} second={name ?? ''} />
      </Button>
      <DrawerRow icon={Images.IcoUser} label={t('profile')} action={openProfile} />
      <DrawerRow icon={Images.IcoSetting} label={t('help_and_support')} action={openHelp} />
      <View style={styles.end}>
        <DrawerRow icon={Images.IcoExit} label={t('LABEL_SIGNOUT')} action={signOutTemporary} />
      </View>
    </AccountDrawer>
  );
});

/**
 * The automatic margin moves the sign-out row to the end of the free height. That works because
 * AccountDrawer lets the area around the rows grow.
 */
const styles = StyleSheet.create({
  end: { marginTop: 'auto', borderTopWidth: 1, borderColor: Colors.SHADE_GREY },
});
