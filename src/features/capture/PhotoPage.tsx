import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Foot } from '../../components/Foot';
import { type Wording, word } from '../../components/form/wording';
import { Page } from '../../components/Page';
import { Text } from '../../components/Text';
import { tell } from '../../core/dialogs';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { PhotoAdvice } from './PhotoAdvice';
import { PhotoFrame } from './PhotoFrame';
import type { PhotoSlot } from './PhotoSlot';
import { again, EarlierPhoto, PhotoStatus } from './PhotoStatus';
import { PlacePage } from './PlaceNotice';
import { usePhoto } from './usePhoto';
import { usePlaceCheck } from './usePlaceCheck';

interface Props {
  slot: PhotoSlot;
  next: () => void;
  /** What comes after the photo, once it is sent. */
  then?: TextKey;
  /** Said when there is no photo yet. */
  missing?: Wording;
  /** One screen back if not given. */
  back?: () => void;
  showHomeButton?: boolean;
  /** After how many seconds on the page it says that the phone has no place to send. */
  checksPlaceAfter?: number;
}

/** The one photo that a section needs before its form. */
export const PhotoPage = observer(function PhotoPage({
  slot,
  next,
  then,
  missing = 'photo_empty',
  back,
  showHomeButton,
  checksPlaceAfter = 30,
}: Props) {
  const { photo, address, capture } = usePhoto(slot);
  const place = usePlaceCheck({
    after: checksPlaceAfter,
    // Who is told at once reads the same for every reason.
    notFound: checksPlaceAfter ? 'turnOnGPSBorrower2' : undefined,
  });
  const title = word(slot.title);
  const { state } = photo;
  const isSending = state === 'sending';
  const isReady = hasPhotoId(slot.id.value) && !isSending;

  const goOn = () => {
    if (isSending) tell(t('photo_wait'));
    else if (isReady) next();
    else tell(word(missing));
  };
  const isUnsent = state === 'failed' || state === 'taken';
  const sendAgain = { label: t('photo_again'), action: () => void again(photo, () => photo.send()) };
  const retake = { label: t('PHOTO_RETAKE'), action: capture };
  // The server wouldn't take the same picture.
  const [button, second] = photo.trouble?.kind === 'refused' ? [retake, sendAgain] : [sendAgain, retake];
  if (place.isRefused && !address) {
    return <PlacePage title={title} back={back} showHomeButton={showHomeButton} allow={place.allow} />;
  }
  const foot = isUnsent ? (
    <Foot line={photo.trouble?.kind === 'cut' ? t('photo_better_signal') : undefined} button={button} second={second} />
  ) : (
    <Foot
      line={isSending ? t('photo_wait') : isReady ? then && t(then) : t('photo_take_first')}
      button={{ label: t('next_button'), action: goOn, ready: isReady }}
    />
  );

  return (
    <Page title={title} back={back} showHomeButton={showHomeButton} foot={foot}>
      <Text role="heading" textLabel={title} kind="large" textFontAlign="center" />
      {slot.subject && <Text textLabel={t(slot.subject)} kind="title" textFontAlign="center" />}
      <View style={styles.frame}>
        <PhotoFrame label={title} address={address} icon={slot.icon} capture={isSending ? undefined : capture} />
      </View>
      <PhotoStatus progress={photo} />
      {!address && <PhotoAdvice guide={slot.guide} hint={slot.hint} />}
      {isUnsent && <EarlierPhoto photo={photo} />}
    </Page>
  );
});

const styles = StyleSheet.create({ frame: { alignItems: 'center', paddingBottom: 16 } });
