/*
 * Shows how the sending of a one-time code stands, takes the typed code and has it validated.
 * `useSentCode` supplies the session entry, its index, the phone number and the sending state; the
 * filled boxes start `check`, which calls the caller's `action` with the index or opens a notice.
 * Closing the notice makes new boxes. While `isShut` holds for the entry, the challenge and the
 * boxes give way and only the resend part stays below the number.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { useVisits } from '../../core/navigation/useOnTop';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { useOneAtATime } from '../../core/useOneAtATime';
import { CodeBoxes } from '../../features/credentials/CodeBoxes';
import { OtpNotice } from '../../features/otp/OtpNotice';
import { OtpTypes } from '../../features/otp/OtpTypes';
import { isShut } from '../../features/otp/otpTiming';
import { ResendButton } from '../../features/otp/ResendButton';
import { useSentCode } from '../../features/otp/useSentCode';
import { validateCode } from '../../features/otp/validateCode';
import { t } from '../../i18n/t';

/** Where a one-time code is received and typed. */
export const OtpPage = observer(function OtpPage({ tipe, action }: ScreenParams['OtpPage']) {
  const [code, setCode] = useState('');
  const [notice, setNotice] = useState<'wrong' | 'resent'>();
  // Serves as the `key` of the boxes, so a higher number makes React throw them away and mount new
  // ones.
  const [round, setRound] = useState(0);
  const sent = useSentCode(tipe, () => setNotice('resent'));
  const { entry, index, phone } = sent;
  // Nothing is done when a visit begins; the returned clean-up empties the code, so that no typed
  // digits wait there for the next one.
  useVisits(() => () => setCode(''));

  // One run at a time, so a code that is filled in again during validation doesn't start a second
  // check beside the first.
  const check = useOneAtATime(async (typed: string) => {
    if (!entry) return;
    // `finally` empties the boxes after every outcome, a thrown error included. As `action` is
    // awaited, an accepted code stays visible until that is done. An outcome other than "accepted"
    // or "wrong" opens no notice here.
    try {
      const outcome = await validateCode(entry, phone, typed);
      if (outcome === 'accepted') await action(index);
      else if (outcome === 'wrong') setNotice('wrong');
    } finally {
      setCode('');
    }
  });

  // `autoFocus` works only on mounting, so without a new round the boxes would stay without focus
  // after the dialog.
  function closeNotice() {
    setNotice(undefined);
    // Once the dialog has gone the boxes are made anew, ready to be typed into.
    setTimeout(() => setRound(count => count + 1), 0);
  }

  // From creating a PIN the way back is the sign-in route; for the other types the page is simply
  // taken off the stack.
  const goBack = () => (tipe === OtpTypes.PIN_OTP_CREATE_CONST ? RouterDirector('SIGN_IN') : PagePop());
  // Without an entry there is no code length and no count to show, but the way back must remain.
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!entry) return <HeaderPlain look="white" textLabel={t('otp')} showHomeButton={false} action={goBack} />;
  const { challengeCharacter } = onBoardingBorrowerStore;
  // A sending under way comes first, whatever the entry says; only afterwards does `isSend` decide
  // between sent and not sent.
  const progress = sent.isSending ? 'otp_sending' : entry.isSend ? 'send_number2' : 'otp_not_sent';
  // With 5 allowed and 2 used, 3 are shown. A missing count is taken as none used.
  const chances = entry.maxErrorOTP - (entry.otpTried ?? 0);
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('otp')} showHomeButton={false} action={goBack} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Image imageSource={Images.IcoOTPBlue} imageStyle={styles.picture} />
        <View>
          <Text textLabel={t(progress)} kind="body" textFontAlign="center" />
          <Text textLabel={phone} kind="large" textFontAlign="center" />
        </View>
        {!isShut(entry) && (
          <>
            {challengeCharacter !== '' && (
              <View style={styles.challenge}>
                <Text textLabel={t('otp_challenge')} kind="small" />
                <Text textLabel={challengeCharacter} kind="body" strong />
                <Text textLabel={t('otp_challenge_hint')} kind="small" textFontAlign="center" />
              </View>
            )}
            <CodeBoxes
              key={round}
              autoFocus
              length={entry.otpCodeLength}
              value={code}
              onChange={setCode}
              onFilled={typed => void check(typed)}
              label={t('otp_code')}
            />
            <Text textLabel={`${t('INFO_GLOBAL_ATTEMPT_OTP')} (${chances})`} kind="small" />
          </>
        )}
        <ResendButton {...sent} entry={entry} />
      </ScrollView>
      <OtpNotice kind={notice} entry={entry} phone={phone} close={closeNotice} />
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 20, padding: 16 },
  picture: { width: 80, height: 80 },
  challenge: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: Colors.GREY_FOOTER,
  },
});
