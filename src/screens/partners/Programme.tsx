/*
 * Explains the collateral loan and sends the borrower to whatever comes next for him. The foot
 * button asks a guest to sign in; for anybody else it asks the server for his status, and the
 * answer decides between registration, loan form, home or staying here. The partner's details come
 * from the settings and fill the translated texts, among them the wallet address, which Wallet
 * shows and copies.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonRow } from '../../components/buttons/ButtonRow';
import { Foot } from '../../components/Foot';
import { FormHeading } from '../../components/form';
import { Notice } from '../../components/Notice';
import { Points } from '../../components/Points';
import { ProgrammePage } from '../../components/ProgrammePage';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { tell } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { productInProgress } from '../../core/productInProgress';
import { settings } from '../../core/settings';
import { checkStatus } from '../../features/products/checkStatus';
import { type StatusCheck, tellAndGoHome, tellMessage } from '../../features/products/statusCheck';
import { useSignInPrompt } from '../../features/signUp/useSignInPrompt';
import { t } from '../../i18n/t';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { copyText } from '../../platform/device/clipboard';
import { useLoanForm } from './useLoanForm';

/**
 * One function for two cases below, the first-time borrower and the flag 'NEW', so both land on
 * the same route.
 */
const register = () => RouterDirector('OMBREVIX_REGISTRATION_NAVIGATOR');

/** What the collateral loan is, where the collateral goes, and the way to the borrower's next step. */
export function OmbrevixDisclaimer() {
  // This hook and the next give an element besides their action. Both elements have to stay in the
  // page below, or their questions have nowhere to appear.
  const { buttonOmbrevixCreateLoan, updateQuestion } = useLoanForm();
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  // Read at each render and handed to t as the values for its texts; a test can therefore replace
  // the setting before it renders the page.
  const partner = settings.collateralPartner;

  const checkStatusCreateLoanOmbrevix = () => {
    checkAhead();
    // As the tests have it, a first-time borrower goes to the registration even when
    // responseStatus is 'FAILED'. With data, the flag 'OK' leads to the loan form and 'NEW' to the
    // registration, while an empty flag gives the reason and goes home. Without data the message
    // is shown and the page stays.
    const check: StatusCheck = {
      asks: [postAPIEncrypt, Endpoints.OMBREVIX_CHECK_STATUS_LOAN],
      word: 'flag',
      first: register,
      outcomes: { NEW: register, OK: buttonOmbrevixCreateLoan },
      otherwise: tellAndGoHome,
      withoutData: tellMessage,
    };
    // The product is read at the press, not when the page was drawn.
    return checkStatus(check, productInProgress());
  };
  return (
    <ProgrammePage
      title="Tolvanix"
      foot={
        <Foot
          button={{
            label: t('next_button'),
            action: () => (isSignedIn() ? void checkStatusCreateLoanOmbrevix() : askToSignIn()),
          }}
        />
      }
    >
      <Text textLabel={t('OMBREVIX_body_1')} kind="body" />
      <FormHeading text={{ text: 'Cara Menggunakan Tolvanix:' }} />
      <Points text={t('OMBREVIX_body_2')} />
      <Wallet address={t('OMBREVIX_body_2_1', partner)} />
      <Points text={t('OMBREVIX_body_2_3')} />
      <FormHeading text={{ text: 'Syarat Pengajuan :' }} />
      <Points text={t('OMBREVIX_body_3', partner)} />
      <FormHeading text={{ text: 'Contact CS (CS Ombrevix):' }} />
      <Points text={t('OMBREVIX_body_4', partner)} />
      {signInPrompt}
      {updateQuestion}
    </ProgrammePage>
  );
}

/** What is sent to a wrong address is lost: what is copied is what is shown, and without an address there is neither. */
function Wallet({ address }: { address: string }) {
  // The message waits for the result of the copying, so success is not announced before it is
  // known.
  const copy = async () => tell(t((await copyText(address)) ? 'OMBREVIX_COPY_WALLET_SUCCESS' : 'wallet_not_copied'));
  return (
    <View style={styles.wallet}>
      {address ? (
        <>
          <Text textLabel={address} kind="body" strong textFontAlign="center" />
          <Text textLabel={t('OMBREVIX_body_2_2').trim()} kind="small" textFontAlign="center" />
        </>
      ) : (
        <Notice tone="doubtful" text={t('wallet_missing')} />
      )}
      <ButtonRow
        second={{
          label: t('OMBREVIX_COPY_WALLET'),
          action: copy,
          icon: { iconType: 'material', iconName: 'content-copy' },
          disabled: !address,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wallet: { gap: 8, padding: 16, borderWidth: 1, borderColor: Colors.SHADE_GREY, borderRadius: Sizes.bdr_rds_4 },
});
