import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Foot } from '../../../../components/Foot';
import { Loaded } from '../../../../components/form';
import { Icon } from '../../../../components/Icon';
import { Image } from '../../../../components/Image';
import { Page } from '../../../../components/Page';
import { Text } from '../../../../components/Text';
import { Colors } from '../../../../components/theme/colors';
import { Sizes } from '../../../../components/theme/sizes';
import { ValueRow } from '../../../../components/ValueRow';
import { asNewest } from '../../../../core/asNewest';
import { RouterDirector } from '../../../../core/navigation/RouterDirector';
import { unlessRefused } from '../../../../core/Refusal';
import type { ServerId } from '../../../../core/received';
import { hasPhotoId } from '../../../../core/stores/onBoardingBorrowerStore';
import { useStoredPicture } from '../../../../features/capture/useStoredPicture';
import { type LookupName, loadLookup } from '../../../../features/lookups';
import { withProduct } from '../../../../features/registration';
import { t } from '../../../../i18n/t';
import type { TextKey } from '../../../../i18n/texts';
import { accepted, refusalOf } from '../../../../network/accepted';
import { type ClientCall, send } from '../../../../network/clients';
import { asId, asRecord, asText } from '../../../../network/readAnswer';
import { type ReviewedText, uplReviewStore } from './uplReviewStore';

/** How a value is shown that isn't shown as it came; the name of a list for the id of one of its rows. */
type Shown = LookupName | ((value: unknown) => string);

/** What the server holds of one section, to be looked through. */
export interface Review {
  load: ClientCall;
  /** The field that holds its id. */
  photo?: { title: TextKey; field: 'employeeCardId' | 'idFotoKtp' };
  /** `sent` is the answer's field, where that isn't the store's. */
  rows: readonly (readonly [label: TextKey, field: ReviewedText, shown?: Shown, sent?: string])[];
}

export const openChecklist = () => RouterDirector('UPGRADE_PAGU_NAVIGATOR_UPL');

async function nameOf(list: LookupName, id: unknown): Promise<string> {
  if (!asText(id)) return '';
  const rows = unlessRefused(await loadLookup(list));
  return rows?.findLast(({ pickerValue }) => pickerValue === id)?.pickerName ?? '';
}

/** Fills the review's part of the store, every value in words; a list that didn't come leaves its own row empty. */
async function loadReview({ load, rows, photo }: Review) {
  const isNewest = asNewest(uplReviewStore);
  const answer = await send(load, { data: withProduct() });
  // The reviews have fields in common: a late answer is nothing to the next one.
  if (!isNewest()) return undefined;
  const success = accepted(answer);
  if (!success) return refusalOf(answer);
  const record = asRecord(success.data);
  const values = await Promise.all(
    rows.map(async ([, field, shown = asText, sent = field]) => [
      field,
      typeof shown === 'string' ? await nameOf(shown, record[sent]) : shown(record[sent]),
    ]),
  );
  if (!isNewest()) return undefined;
  Object.assign(uplReviewStore, Object.fromEntries(values), photo && { [photo.field]: asId(record[photo.field]) });
  return true;
}

/** Shows only what its own load has brought. Nothing can be changed here. */
export const ReviewPage = ({ review }: { review: Review }) => (
  <Loaded title="summary_data" back={openChecklist} load={() => loadReview(review)}>
    {() => (
      <ReviewFrame>
        {review.photo && <Photo title={t(review.photo.title)} id={uplReviewStore[review.photo.field]} />}
        {review.rows.map(([label, field]) => (
          <ValueRow key={label} label={t(label)} value={uplReviewStore[field] || '-'} />
        ))}
      </ReviewFrame>
    )}
  </Loaded>
);

/** A page of the review; its button leads back to the checklist. */
export const ReviewFrame = ({ button = t('LENDER_DATA_SAVE'), children }: { button?: string; children: ReactNode }) => (
  <Page
    title={t('summary_data')}
    look="navy"
    back={openChecklist}
    foot={<Foot button={{ label: button, action: openChecklist }} />}
  >
    {children}
  </Page>
);

function Photo({ title, id }: { title: string; id?: ServerId }) {
  const address = useStoredPicture(id);
  return (
    <View style={styles.photo}>
      <Text textLabel={title} kind="small" />
      {hasPhotoId(id) ? (
        <Image
          imageSource={{ uri: address }}
          imageStyle={styles.picture}
          imageResizeMode="cover"
          showAble
          label={title}
        />
      ) : (
        <View style={[styles.picture, styles.none]}>
          <Icon iconName="address-card" iconSize={72} iconColor={Colors.SOFT_GREY} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { gap: 8 },
  none: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 144, height: 144, borderRadius: Sizes.bdr_rds_1, backgroundColor: Colors.WHITE_GREY },
});
