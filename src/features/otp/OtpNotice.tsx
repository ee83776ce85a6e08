import { observer } from 'mobx-react-lite';
import { Dialog } from '../../components/Dialog';
import { Text } from '../../components/Text';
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
    <Dialog
      visible={kind !== undefined}
      close={close}
      title={t(isWrong ? 'otp_wrong' : 'send_number2')}
      button={{ label: isWrong ? t('otp_again') : 'OK', action: close }}
    >
      {!isWrong && <Text textLabel={phone} kind="title" />}
      <Text textLabel={t(isWrong ? 'otp_chances_left' : 'otp_resends_left', { count })} kind="body" />
    </Dialog>
  );
});
