/*
 * Fills the account drawer for a guest: a welcome card, an invitation with one button to log in
 * and one to register, and a row to help. Logging in calls `fileReader` directly, while
 * registering first passes the menu gate. Nothing here reads a store, so the content changes only
 * with what the gate's hook returns.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../../components/ButtonV2';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { fileReader } from '../../features/session/fileReader';
import { routerSignUp } from '../../features/signUp/routerSignUp';
import { t } from '../../i18n/t';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { AccountDrawer, DrawerRow } from './AccountDrawer';
import { DrawerCard } from './DrawerCard';

const openHelp = () => RouterDirector(RouteConstants.HELP_SUPPORT);

/** The drawer of the guests' home. */
export function MyAccountNoLogin() {
  // The two belong together: `runMenu` asks the gate, and `updateQuestion` is what the gate may
  // have to show, so it must be rendered below.
  const { runMenu, updateQuestion } = useMenuGate();
  // `routerSignUp` is handed over, not called, so that the gate decides whether it runs.
  const register = () => runMenu(TransactionIdentities.SIGN_UP_BORROWER, routerSignUp);
  return (
    <AccountDrawer>
      <DrawerCard first={t('drawer_borrower')} second={t('LABEL_GLOBAL_WELCOME')} />
      <View style={styles.invitation}>
        <Text
          textLabel={t('drawer_guest')}
          textSize={Sizes.fnt_3}
          textFontWeight="bold"
          textFontAlign="center"
          textColor={Colors.BLACK}
        />
        <ButtonV2 textLabel={t('drawer_login')} buttonRounded={30} buttonStyle={styles.button} action={fileReader} />
        <ButtonV2
          textLabel={t('drawer_register')}
          invertColor
          buttonRounded={30}
          buttonStyle={styles.button}
          action={register}
        />
      </View>
      <DrawerRow icon="IcoSetting" label={t('help_and_support')} action={openHelp} />
      {updateQuestion}
    </AccountDrawer>
  );
}

/**
 * A least width of 60% gives both buttons the same width as long as their labels fit, and a longer
 * label can still widen its button.
 */
const styles = StyleSheet.create({
  invitation: { alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
  button: { minHeight: 48, minWidth: '60%' },
});
