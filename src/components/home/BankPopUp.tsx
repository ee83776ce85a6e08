import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { useOnTop } from '../../core/navigation/useOnTop';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { ButtonV3 } from '../ButtonV2';
import { Image } from '../Image';
import { ConfirmationModal } from '../overlays/ConfirmationModal';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';
import { Sizes } from '../theme/sizes';

function toggleShow(visible: boolean): void {
  modalStore.bankPopUp = visible;
}
const close = () => toggleShow(false);

function goTo(route: PlainDestination): void {
  close();
  RouterDirector(route);
}

const PopUp = observer(function BankPopUp() {
  const { bankName, name, accountNumber } = informationStoreBorrower;
  // The home below the product menu has one too.
  const isOnTop = useOnTop();
  return (
    <ConfirmationModal
      modalVisible={modalStore.bankPopUp && isOnTop}
      modalClose={close}
      modalStyle={styles.card}
      label={t('BANK_POPUP_TITLE')}
    >
      <Image imageSource={Images.IcoBank} imageStyle={styles.picture} />
      <Text
        role="heading"
        textLabel={t('BANK_POPUP_TITLE')}
        textSize={Sizes.fnt_4}
        textFontWeight="bold"
        textFontAlign="center"
      />
      <View style={styles.account}>
        <Value label={t('BANK_POPUP_BANK')} value={bankName} />
        <Value label={t('BANK_POPUP_NAME_ACC')} value={name} />
        <Value label={t('BANK_POPUP_NO_ACC')} value={accountNumber} />
      </View>
      <Text
        textSize={Sizes.fnt_2}
        textLabel={
          <>
            <Text textLabel="*" textColor={Colors.RED} />
            {t('BANK_POPUP_INFO')}
          </>
        }
      />
      <View style={styles.buttons}>
        <ButtonV3 textLabel={t('BANK_POPOP_OK')} action={() => goTo(RouteConstants.CREATE_LOAN_UPL_REAL)} />
        <ButtonV3 invertColor textLabel={t('BANK_POPOP_CALL_CS')} action={() => goTo(RouteConstants.HELP_SUPPORT)} />
      </View>
    </ConfirmationModal>
  );
});

/** Before a cash loan: is this the account that the money shall go to? */
export const BankPopUp = Object.assign(PopUp, { toggleShow });

const Value = ({ label, value }: { label: string; value: string | null }) => (
  <View style={styles.row}>
    <Text textLabel={label} textSize={Sizes.fnt_3} textStyle={styles.label} />
    <Text textLabel=":" textSize={Sizes.fnt_3} />
    <Text textLabel={value} textSize={Sizes.fnt_3} textFontWeight="bold" textStyle={styles.value} />
  </View>
);

const styles = StyleSheet.create({
  card: { width: '90%', height: '60%' },
  picture: { width: 100, height: 100, alignSelf: 'center', marginBottom: 12 },
  account: { gap: 8, marginVertical: 16 },
  row: { flexDirection: 'row', gap: 8 },
  label: { width: 112 },
  value: { flex: 1 },
  buttons: { gap: 4, marginTop: 16 },
});
