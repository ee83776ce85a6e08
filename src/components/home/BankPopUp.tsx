/*
 * Shows the borrower's bank account in a dialog and leads on to the loan application or to help.
 * Whether it is open lives in `modalStore.bankPopUp`, not in the component, so a screen opens it
 * with `BankPopUp.toggleShow(true)` without a ref or props. Being an observer, the dialog follows
 * that flag and the account data in `informationStoreBorrower`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { useOnTop } from '../../core/navigation/useOnTop';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { Dialog } from '../Dialog';
import { Image } from '../Image';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';

function toggleShow(visible: boolean): void {
  modalStore.bankPopUp = visible;
}
const close = () => toggleShow(false);

/**
 * Clears the flag before it navigates. The other way round, the flag would still be set while the
 * next screen opens, and the dialog could show again on the way back.
 */
function goTo(route: PlainDestination): void {
  close();
  RouterDirector(route);
}

const PopUp = observer(function BankPopUp() {
  const { bankName, name, accountNumber } = informationStoreBorrower;
  // The home below the product menu has one too.
  const isOnTop = useOnTop();
  // Both conditions are needed: the flag is shared by every mounted copy, and `isOnTop` keeps a
  // copy on a covered screen from drawing a second dialog.
  return (
    <Dialog
      visible={modalStore.bankPopUp && isOnTop}
      close={close}
      showCross
      title={t('BANK_POPUP_TITLE')}
      button={{ label: t('BANK_POPOP_OK'), action: () => goTo('CREATE_LOAN_UPL_REAL') }}
      second={{ label: t('BANK_POPOP_CALL_CS'), action: () => goTo('HELP_SUPPORT') }}
    >
      <Image imageSource={Images.IcoBank} imageStyle={styles.picture} />
      <View style={styles.account}>
        <Value label={t('BANK_POPUP_BANK')} value={bankName} />
        <Value label={t('BANK_POPUP_NAME_ACC')} value={name} />
        <Value label={t('BANK_POPUP_NO_ACC')} value={accountNumber} />
      </View>
      <Text
        kind="small"
        textLabel={
          <>
            <Text textLabel="*" textColor={Colors.RED} />
            {t('BANK_POPUP_INFO')}
          </>
        }
      />
    </Dialog>
  );
});

/** Before a cash loan: is this the account that the money shall go to? */
export const BankPopUp = Object.assign(PopUp, { toggleShow });

/**
 * The label has a fixed width of 112, so the values of the three rows start at the same place; a
 * long value wraps in the space that is left.
 */
const Value = ({ label, value }: { label: string; value: string | null }) => (
  <View style={styles.row}>
    <Text textLabel={label} kind="small" textStyle={styles.label} />
    <Text textLabel={value} kind="body" strong textStyle={styles.value} />
  </View>
);

const styles = StyleSheet.create({
  picture: { width: 88, height: 88, alignSelf: 'center' },
  account: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  label: { width: 112 },
  value: { flex: 1 },
});
