/*
 * Draws a row of equal buttons from a fixed table and sends each tap through the same sequence.
 * The tap first has to pass menuIsOpen for its menu, then the product in progress is dropped, and
 * only then does the page open. The row holds no state; the gate comes from the parent, and the
 * product in progress is shared with the rest of the app.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { leaveProduct } from '../../core/productInProgress';
import type { MenuIsOpen } from '../../features/menuGate/useMenuGate';
import { lookForLoans } from '../../features/products/lookForLoans';
import { t } from '../../i18n/t';
import { TransactionIdentities as Menus } from '../../network/transactionIdentities';

/**
 * The const assertion keeps each route a literal, which the comparison in the action and the type
 * of RouterDirector rest on. The route is also the React key, so no two entries may share one.
 */
const shortcuts = [
  {
    text: 'LABEL_ICON_GLOBAL_HOW_TO_PAY',
    picture: Images.IcoCaraBayar,
    menu: Menus.HOW_TO_PAY_BORROWER,
    route: 'HOW_TO_PAY_LIST_LOAN',
  },
  {
    text: 'LABEL_ICON_GLOBAL_LOAN',
    picture: Images.IcoPinjaman,
    menu: Menus.LOAN_BORROWER,
    route: 'LOAN_ACTIVE_LIST',
  },
  {
    text: 'LABEL_ICON_GLOBAL_HISTORYS',
    picture: Images.IcoRiwayat,
    menu: Menus.HISTORY_BORROWER,
    route: 'LOAN_PAYMENT_HISTORY_FILTER',
  },
] as const;

interface Props {
  menuIsOpen: MenuIsOpen;
}

/** How to pay, loans and history. */
export const ShortcutRow = ({ menuIsOpen }: Props) => (
  <View style={styles.row}>
    {shortcuts.map(({ text, picture, menu, route }) => (
      <Button
        key={route}
        buttonStyle={styles.shortcut}
        action={async () => {
          // Started without waiting, so it runs beside the menu check; its answer doesn't decide
          // this tap.
          checkAhead();
          // A closed menu ends the tap here, before leaveProduct, so a refused tap leaves the
          // product in progress as it was.
          if (!(await menuIsOpen(menu))) return;
          // A product that was only asked about isn't meant.
          leaveProduct();
          // Only the loan list waits for this search; the other two pages open at once.
          if (route === 'LOAN_ACTIVE_LIST') await lookForLoans();
          RouterDirector(route);
        }}
      >
        <Image imageSource={picture} imageStyle={styles.picture} />
        <Text textLabel={t(text)} kind="small" textFontWeight="500" textColor={Colors.MAIN_PRIMARY} />
      </Button>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 16, backgroundColor: Colors.WHITE },
  shortcut: { flex: 1, flexDirection: 'column', justifyContent: 'center', gap: 4, minHeight: 68 },
  picture: { width: 30, height: 30 },
});
