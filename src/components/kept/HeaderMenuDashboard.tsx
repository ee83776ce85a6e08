/*
 * Draws a white rounded row of three picture buttons, which lead to the payment guide, the active
 * loans and the filter of the payment history.
 */
import { StyleSheet, View } from 'react-native';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { t } from '../../i18n/t';
import { FooterButton } from '../home/FooterButton';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';

/**
 * Called while rendering, it returns the handler and does not navigate yet; without the second
 * arrow the routes would open at render. The type limits it to routes listed as plain
 * destinations.
 */
const open = (route: PlainDestination) => () => RouterDirector(route);

/** How to pay, loans and history in one row. */
export const HeaderMenuDashboard = () => (
  <View style={styles.row}>
    <FooterButton
      picture={Images.IcoCaraBayar}
      text={t('LABEL_ICON_GLOBAL_HOW_TO_PAY')}
      action={open('HOW_TO_PAY_LIST_LOAN')}
    />
    <FooterButton picture={Images.IcoPinjaman} text={t('LABEL_ICON_GLOBAL_LOAN')} action={open('LOAN_ACTIVE_LIST')} />
    <FooterButton
      picture={Images.IcoRiwayat}
      text={t('LABEL_ICON_GLOBAL_HISTORYS')}
      action={open('LOAN_PAYMENT_HISTORY_FILTER')}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 10, paddingVertical: 8, backgroundColor: Colors.WHITE },
});
