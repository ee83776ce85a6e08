/*
 * Chooses between two views of the photo: an enlarged strip at the place of the field in use, or
 * the whole card beside a summary. The summary follows the form's mistakes, the review's doubts
 * and the state of the upload, and redraws as these change. A failed upload adds a way to send it
 * again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Form } from '../../components/form';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { t } from '../../i18n/t';
import type { Photo } from '../capture/Photo';
import { PhotoFrame } from '../capture/PhotoFrame';
import { PhotoStatus } from '../capture/PhotoStatus';
import type { CardReview } from './CardReview';
import { CardStrip } from './CardStrip';

interface Props {
  review: CardReview;
  form: Form<KtpRecord>;
  photo: Photo;
  /**
   * May be empty when only the id of the photo is known; then there is nothing to enlarge and the
   * whole frame is shown.
   */
  address: string;
  capture: () => void;
}

/** Keeps the card in sight while its values are confirmed: whole, or the line that is being edited. */
export const KtpPanel = observer(function KtpPanel({ review, form, photo, address, capture }: Props) {
  // A hook, so it has to stay above the early return. A width of 360 gives a frame of 144; from
  // 370 on it stays at 148.
  const { width } = useWindowDimensions();
  // Places come only with a new reading through `fill`, so a review that has had none gives
  // undefined here.
  const place = review.placeOf(form.currentField);
  // Compared with undefined because 0, the top edge, is a place too.
  if (address && place !== undefined) {
    return (
      <View style={styles.panel}>
        <CardStrip address={address} place={place} />
      </View>
    );
  }
  // Leaves room for the words on a narrow phone.
  const size = Math.min(148, 0.4 * width);
  const { mistakes } = form;
  const { doubts } = review;
  // Mistakes go before doubts: with 1 mistake and 2 doubts only the mistake is counted.
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <PhotoFrame label={t('LABEL_FOTO_KTP')} address={address} capture={capture} size={size} height={size / 1.58} />
        <View style={styles.words}>
          <Text
            role={mistakes ? 'alert' : 'heading'}
            textLabel={t(mistakes ? 'LABEL_OCR_NOT_COMPLETE' : 'ktp_compare')}
            kind="title"
            textColor={mistakes ? Colors.DARK_RED : Colors.MAIN_PRIMARY}
          />
          {mistakes > 0 && <Text textLabel={`${mistakes} ${t('ktp_missing')}`} kind="body" />}
          {!mistakes && doubts > 0 && (
            <Text textLabel={`${doubts} ${t('ktp_doubts')}`} kind="body" strong textColor={Colors.AMBER} />
          )}
          {photo.state === 'sending' && (
            <Text textLabel={`${t('progressUploadText')} ${Math.round(photo.share * 100)}%`} kind="small" />
          )}
        </View>
      </View>
      {photo.state === 'failed' && <PhotoStatus progress={photo} send={() => photo.send()} />}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { padding: 16, gap: 24, borderBottomWidth: 1, borderBottomColor: Colors.SHADE_GREY },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 24 },
  // Below the card where no whole word fits beside it.
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 100, justifyContent: 'center', gap: 4 },
});
