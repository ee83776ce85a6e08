import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Notice } from '../../components/Notice';
import { ProgressBar } from '../../components/ProgressBar';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';
import { openAppSettings } from '../../platform/links';
import type { Photo } from './Photo';
import type { Trouble } from './upload';

/** What went wrong and what to do, in words. */
function wordsFor(trouble: Trouble | undefined): { title: string; text: string } {
  if (trouble?.kind === 'refused') return { title: t('photo_not_sent'), text: trouble.message };
  if (trouble?.kind === 'placeRefused') return { title: t('photo_not_sent'), text: t('place_refused') };
  if (trouble?.kind === 'placeUnknown') return { title: t('photo_not_sent'), text: t('turnOnGPSBorrower') };
  return { title: t('photo_cut'), text: t('photo_kept') };
}

/** Sends the same picture again; where the phone hides its place, the borrower first sees the settings. */
export async function sendAgain(photo: Photo): Promise<void> {
  if (photo.trouble?.kind === 'placeRefused') await openAppSettings();
  await photo.send();
}

interface Props {
  photo: Photo;
  /** The page has no foot with a button for another try. */
  offersRetry?: boolean;
}

/** How far a photo has got on its way to the server. */
export const PhotoStatus = observer(function PhotoStatus({ photo, offersRetry }: Props) {
  const { state, share } = photo;
  if (state === 'sending') {
    const percent = Math.round(share * 100);
    return (
      <View style={styles.progress}>
        <Text
          textLabel={t('progressUploadText')}
          textSize={Sizes.fnt_5}
          textFontWeight="bold"
          textColor={Colors.MAIN_PRIMARY}
        />
        <ProgressBar
          label={t('progressUploadText')}
          progressPercentage={percent}
          progressHeight={8}
          progressBorderRadius={4}
          progressPercentageColor={legible(Colors.BUTTON_V2_BLUE)}
          progressStyle={styles.bar}
        />
        <Text textLabel={`${percent}%`} textSize={Sizes.fnt_4} textFontWeight="500" textColor={Colors.MAIN_PRIMARY} />
        <Text textLabel={t('photo_stay')} textSize={Sizes.fnt_4} textFontAlign="center" />
      </View>
    );
  }
  if (state === 'failed') {
    const way = offersRetry ? { label: t('photo_again'), action: () => void sendAgain(photo) } : undefined;
    return <Notice tone="wrong" {...wordsFor(photo.trouble)} way={way} />;
  }
  if (state === 'sent') return <Notice tone="done" title={t('photo_sent')} text={t('photo_sent_look')} />;
  return null;
});

const styles = StyleSheet.create({ progress: { alignItems: 'center', gap: 8 }, bar: { width: 200 } });
