import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ConfirmationModal } from '../../components/overlays/ConfirmationModal';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';
import type { OTPSessionEntry } from './OTPStore';

interface Props {
  kind?: 'wrong' | 'resent';
  entry: OTPSessionEntry;
  phone: string;
  close: () => void;
}

/** Says that a code was wrong, or that another one is on its way, and how often that may happen. */
export const OtpNotice = observer(function OtpNotice({ kind, entry, phone, close }: Props) {
  const isWrong = kind === 'wrong';
  const count = isWrong ? entry.maxErrorOTP - (entry.otpTried ?? 0) : entry.maxResendCode - (entry.otpTriedResend ?? 0);
  return (
    <ConfirmationModal
      modalVisible={kind !== undefined}
      modalClose={close}
      modalStyle={styles.card}
      actionAccept={close}
      acceptText={isWrong ? t('otp_again') : t('VERIFICATION_VALID_PIN_ACCEPT_OK')}
      label={t(isWrong ? 'otp_wrong' : 'send_number2')}
    >
      <View style={styles.lines}>
        <Text textLabel={t(isWrong ? 'otp_wrong' : 'send_number2')} textSize={Sizes.fnt_4} textFontAlign="center" />
        {!isWrong && <Text textLabel={phone} textSize={Sizes.fnt_4} textFontWeight="bold" textColor={Colors.RED} />}
        <Text
          textLabel={t(isWrong ? 'otp_chances_left' : 'otp_resends_left', { count })}
          textSize={Sizes.fnt_4}
          textFontWeight="bold"
          textFontAlign="center"
          textColor={isWrong ? Colors.RED : Colors.BUTTON_V2_BLUE}
        />
      </View>
    </ConfirmationModal>
  );
});

const styles = StyleSheet.create({ card: { height: 200 }, lines: { alignItems: 'center', gap: 10 } });
