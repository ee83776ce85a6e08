/*
 * Fills the account drawer for a signed-in borrower: a card with photo and name, rows to the
 * profile and to help, and the sign-out at the end. Card and first row lead to the same place.
 * Photo and name are read from `informationStoreBorrower` during rendering, so as an observer the
 * drawer follows them when they change.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { Icon } from '../../components/Icon';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { signOutTemporary } from '../../features/session/signOutTemporary';
import { t } from '../../i18n/t';
import { AccountDrawer, DrawerRow } from './AccountDrawer';
import { DrawerCard } from './DrawerCard';

/**
 * Made once outside the component, so the card and the row share one function that stays the same
 * through every redraw.
 */
const openProfile = () => RouterDirector(RouteConstants.PROFILE);
const openHelp = () => RouterDirector(RouteConstants.HELP_SUPPORT);

/** The drawer of the signed-in home. */
export const MyAccount = observer(function MyAccount() {
  // The name may be missing, and the card then gets an empty string for its second line.
  const { imageURL, name } = informationStoreBorrower;
  return (
    <AccountDrawer>
      <Button action={openProfile} label={t('profile')} highlight>
        <DrawerCard photo={imageURL} first={t('LABEL_GLOBAL_WELCOME')} second={name ?? ''} />
      </Button>
      <DrawerRow icon="IcoUser" label={t('profile')} action={openProfile} />
      <DrawerRow icon="IcoSetting" label={t('help_and_support')} action={openHelp} />
      <View style={styles.end}>
        <Button action={signOutTemporary} highlight buttonStyle={styles.signOut}>
          <Icon iconName="sign-out" iconSize={24} iconColor={Colors.BLACK} />
          <Text textLabel={t('LABEL_SIGNOUT')} textSize={Sizes.fnt_4} textColor={Colors.BLACK} />
        </Button>
      </View>
    </AccountDrawer>
  );
});

/**
 * The automatic top margin takes up the free height above, which pushes the sign-out to the lower
 * edge when the rows leave room.
 */
const styles = StyleSheet.create({
  end: { marginTop: 'auto', borderTopWidth: 1, borderColor: Colors.SHADE_GREY },
  signOut: { minHeight: 50, gap: 14, paddingHorizontal: 20 },
});
