/*
 * Draws the resend part of an OTP page from a session entry: a button, or plain text once the
 * entry is shut. It keeps no time and sends nothing itself: `seconds` comes from the caller, and a
 * press only calls `sendAgain`.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FilledButton } from '../../components/buttons/FilledButton';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { t } from '../../i18n/t';
import type { OTPSessionEntry } from './OTPStore';
import { clockText, isLocked, isShut } from './otpTiming';

interface Props {
  entry: OTPSessionEntry;
  /**
   * What is left of the wait; above zero the button is disabled and the clock shows.
   */
  seconds: number;
  isSending: boolean;
  sendAgain: () => void;
}

/** Asks for another code once the wait is over, and tells how long it lasts. */
export const ResendButton = observer(function ResendButton({ entry, seconds, isSending, sendAgain }: Props) {
  // With 3 allowed and 1 used, 2 are left; null counts as none used, and more used than allowed
  // gives 0, not a negative number.
  const left = Math.max(0, entry.maxResendCode - (entry.otpTriedResend ?? 0));
  // A request that got lost has to be made again, also the one that follows a lock-out.
  const shut = entry.isSend && isShut(entry);
  // Also names the button while a spinner stands in place of its text.
  const label = shut ? t('INFO_GLOBAL_MAX_OTP_ATTEMPT') : `${t('INFO_GLOBAL_RESEND_OTP')} (${left})`;
  return (
    <View style={styles.column}>
      {!entry.isSend && !isSending && (
        <Text textLabel={t('otp_check_connection')} kind="small" textFontAlign="center" textColor={Colors.DARK_RED} />
      )}
      {shut ? (
        <Text textLabel={label} kind="body" strong textFontAlign="center" />
      ) : (
        <FilledButton
          textLabel={isSending ? undefined : label}
          label={label}
          disabled={isSending || seconds > 0}
          action={sendAgain}
        >
          {isSending && <ActivityIndicator color={Colors.BUTTON_V2_BLUE} aria-label={t('kit_loading')} />}
        </FilledButton>
      )}
      {seconds > 0 && (
        <Text textLabel={t('available_resend_otp2') + clockText(seconds)} kind="small" textFontAlign="center" />
      )}
      {entry.isSend && isLocked(entry) && <Text textLabel={t('otp_new_follows')} kind="small" textFontAlign="center" />}
    </View>
  );
});

const styles = StyleSheet.create({ column: { alignSelf: 'stretch', gap: 12 } });
