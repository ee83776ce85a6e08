import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { word } from '../../components/form/wording';
import { Notice } from '../../components/Notice';
import { ProgressBar } from '../../components/ProgressBar';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { askNatively, tell } from '../../core/dialogs';
import { allow } from '../../core/permissions';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { rememberMoment } from '../../core/visit';
import { t } from '../../i18n/t';
import { ForcedPermissionFirst } from './ForcedPermission';
import { type Photo, photoOf } from './Photo';
import type { PhotoSlot } from './PhotoSlot';
import type { Progress, Trouble } from './uploadImageWithLocation';

/** What went wrong and what to do, in words. */
function wordsFor(trouble: Trouble | undefined): { title?: string; text: string } {
  if (trouble?.kind === 'refused') return { text: trouble.message };
  if (trouble?.kind === 'placeRefused') return { title: t('photo_not_sent'), text: t('place_refused') };
  if (trouble?.kind === 'placeUnknown') return { title: t('photo_not_sent'), text: t('turnOnGPSBorrower') };
  return { title: t(trouble ? 'photo_cut' : 'photo_not_sent'), text: t('photo_kept') };
}

/** Another try, once the phone tells its place if that was missing. */
export async function again<Result>({ trouble }: Progress, send: () => Promise<Result>): Promise<Result | undefined> {
  return trouble?.kind !== 'placeRefused' || (await ForcedPermissionFirst(allow)) ? send() : undefined;
}

const inOneText = (trouble: Trouble | undefined) => {
  const { title, text } = wordsFor(trouble);
  return [title, text].join(' ').trim();
};

/** Sends a photo from where there is no room to say what went wrong. */
export async function sendOrTell(photo: Photo): Promise<void> {
  await again(photo, () => photo.send());
  if (photo.state === 'failed') tell(inOneText(photo.trouble));
}

/**
 * Whether a photo is at the server, or has nothing to bring there; one that waits on the phone is sent now. Where it
 * would take the place of an earlier one and doesn't arrive, the borrower chooses: nothing else is filed than he sees.
 */
export async function photoArrives(slot: PhotoSlot): Promise<boolean> {
  const photo = photoOf(slot);
  if (photo.state === 'none') await photo.open();
  const isThere = () => photo.state === 'none' || photo.state === 'sent';
  if (isThere()) return true;
  const { isSameVisit, isCovered, tell: tellInApp } = rememberMoment();
  await again(photo, () => photo.send());
  if (photo.state !== 'failed') return isThere();
  // Not over the PIN lock, where anybody could choose.
  await new Promise<void>(tellInApp);
  const reason = inOneText(photo.trouble);
  const hasEarlier = hasPhotoId(slot.id.value) && !slot.isSpent?.();
  if (!hasEarlier) {
    tell(reason);
    return false;
  }
  const buttons = [t('photo_keep_old'), t('LABEL_GLOBAL_CANCEL')] as const;
  const wants = await askNatively(word(slot.title), reason, undefined, undefined, buttons);
  // The phone's own dialog outlasts the lock and the sign-out.
  const takesEarlier = wants && isSameVisit() && !isCovered();
  if (takesEarlier) photo.forget();
  return takesEarlier;
}

/** The same for the photos of a page that leads on; false also when he has left it meanwhile. */
export async function photosArrive(slots: readonly PhotoSlot[]): Promise<boolean> {
  const { isElsewhere } = rememberMoment();
  for (const slot of slots) if (!(await photoArrives(slot))) return false;
  return !isElsewhere();
}

/** The way back from a photo that didn't arrive to the one that the server has, if there is one. */
export const EarlierPhoto = ({ photo }: { photo: Photo }) =>
  hasPhotoId(photo.slot.id.value) ? (
    <Notice text={t('photo_old_kept')} way={{ label: t('photo_keep_old'), action: () => photo.forget() }} />
  ) : null;

interface Props {
  progress: Progress;
  /** Offers another try here, as the page has no button for it at its foot. */
  send?: () => Promise<unknown>;
}

/** How far a photo or document has got on its way to the server. */
export const PhotoStatus = observer(function PhotoStatus({ progress, send }: Props) {
  const { state, share } = progress;
  if (state === 'sending') {
    const percent = Math.round(share * 100);
    return (
      <View style={styles.progress}>
        <Text textLabel={t('progressUploadText')} kind="title" />
        <ProgressBar
          label={t('progressUploadText')}
          progressPercentage={percent}
          progressHeight={8}
          progressBorderRadius={4}
          progressPercentageColor={legible(Colors.BUTTON_V2_BLUE)}
          progressStyle={styles.bar}
        />
        <Text textLabel={`${percent}%`} kind="body" textFontWeight="500" textColor={Colors.MAIN_PRIMARY} />
        <Text textLabel={t('photo_stay')} kind="body" textFontAlign="center" />
      </View>
    );
  }
  if (state === 'failed' || state === 'taken') {
    const way = send && { label: t('photo_again'), action: () => void again(progress, send) };
    return <Notice tone={state === 'failed' ? 'wrong' : 'info'} {...wordsFor(progress.trouble)} way={way} />;
  }
  if (state === 'sent') return <Notice tone="done" title={t('photo_sent')} text={t('photo_sent_look')} />;
  return null;
});

const styles = StyleSheet.create({ progress: { alignItems: 'center', gap: 8 }, bar: { width: 200 } });
