/*
 * Shows an empty photo frame with advice and leads to the camera through `capture`. Its one piece
 * of state records that the borrower tried to go on without a photo. It then marks the frame and
 * puts the error below it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Foot } from '../../components/Foot';
import { Page } from '../../components/Page';
import { FieldError } from '../../components/parts/FieldFrame';
import { Text } from '../../components/Text';
import { tell } from '../../core/dialogs';
import { t } from '../../i18n/t';
import { getReadyToRead } from '../../platform/reading/textRecognition';
import { PhotoAdvice } from '../capture/PhotoAdvice';
import { PhotoFrame } from '../capture/PhotoFrame';

/** Asks for the card before there is anything to look through. */
export function FirstKtpPhoto({ capture }: { capture: () => void }) {
  // Nothing here sets it back to false: `KtpRegistration` puts the review in place of this page
  // once a card is read and has a photo.
  const [isMissing, setMissing] = useState(false);
  // While the advice is read.
  useEffect(() => void getReadyToRead(), []);
  // The button gets `ready: false` but still reports a press, which is how the borrower learns
  // what is missing.
  const tellMissing = () => {
    setMissing(true);
    tell(t('LABEL_OCR_NOT_COMPLETE'));
  };
  return (
    <Page
      title={t('LABEL_GLOBAL_COMPLETE_YOUR_DATA')}
      look="navy"
      foot={
        <Foot line={t('ktp_photo_first')} button={{ label: t('next_button'), action: tellMissing, ready: false }} />
      }
    >
      <Text role="heading" textLabel={t('LABEL_FOTO_KTP')} kind="large" textFontAlign="center" />
      <View style={styles.photo}>
        <PhotoFrame
          label={t('LABEL_FOTO_KTP')}
          address=""
          icon={{ iconName: 'id-card' }}
          capture={capture}
          isWrong={isMissing}
          size={300}
          height={190}
        />
        <FieldError error={isMissing ? t('OCR_PHOTO_KTP_ERR') : undefined} />
      </View>
      <PhotoAdvice guide="KTP" />
    </Page>
  );
}

const styles = StyleSheet.create({ photo: { alignItems: 'center', gap: 8 } });
