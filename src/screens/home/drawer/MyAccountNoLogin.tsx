/*
 * Builds the account drawer for somebody who isn't signed in: a welcome card, an invitation with
 * the sign-in and sign-up buttons, and a row that leads to the help page. It keeps no state and
 * loads nothing; each text comes from t() while it renders.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/Text';
import { Images } from '../../../components/theme/images';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { AccountButtons } from '../../../features/signUp/AccountButtons';
import { t } from '../../../i18n/t';
import { AccountDrawer, DrawerRow } from './AccountDrawer';
import { DrawerCard } from './DrawerCard';

/**
 * Stands outside the component, so the row gets the same function on each render.
 */
const openHelp = () => RouterDirector('HELP_SUPPORT');

/** The drawer of the guests' home. */
export const MyAccountNoLogin = () => (
  <AccountDrawer>
    <DrawerCard first={t('drawer_borrower')} second={t('LABEL_GLOBAL_WELCOME')} />
    <View style={styles.invitation}>
      <Text textLabel={t('drawer_guest')} kind="small" strong textFontAlign="center" />
      <AccountButtons labels={['drawer_sign_in', 'drawer_sign_up']} />
    </View>
    <DrawerRow icon={Images.IcoSetting} label={t('help_and_support')} action={openHelp} />
  </AccountDrawer>
);

const styles = StyleSheet.create({
  invitation: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
});
