/*
 * Shows one personal document as a tile and chooses what a tap on it does. The category type
 * leads: 'SINGLE' opens the camera and sends from the tile, 'MULTIPLE' opens the stored PDF or the
 * pages for a new one, 'TEXT' opens the page with a number, and other types tell of a fault. All
 * of them end in Tile, which draws colour and words from isValid and isMandatory. Only a single
 * photo passes its upload on, so that PhotoStanding can follow it.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { Icon, type IconName } from '../../../components/Icon';
import { Image } from '../../../components/Image';
import { ProgressBar } from '../../../components/ProgressBar';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { legible } from '../../../components/theme/legible';
import { Sizes } from '../../../components/theme/sizes';
import { askNatively } from '../../../core/dialogs';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { hasPhotoId } from '../../../core/stores/onBoardingBorrowerStore';
import { t } from '../../../i18n/t';
import type { Photo } from '../Photo';
import { sendOrTell } from '../PhotoStatus';
import { usePhoto } from '../usePhoto';
import { useStoredPicture } from '../useStoredPicture';
import type { Documents, PersonalDocument } from './Documents';
import { documentSlot } from './documentSlot';

interface Props {
  documents: Documents;
  document: PersonalDocument;
}

/**
 * The way for a category type that has no page here: the dialog's callback leads to the dashboard.
 */
const tellServerFault = () =>
  askNatively(t('LABEL_GLOBAL_CAPS_INFO'), t('document_unknown'), () => RouterDirector('DASHBOARD_BORROWER'));

/**
 * Two components, as each calls hooks of its own and React allows no hook to depend on a condition
 * within one component.
 */
export const DocumentTile = (props: Props) =>
  props.document.categoryType === 'SINGLE' ? <SingleTile {...props} /> : <OtherTile {...props} />;

/** A document that is a photo and nothing else: the camera opens from here. */
const SingleTile = observer(function SingleTile({ documents, document }: Props) {
  const slot = useMemo(() => documentSlot(documents, document), [documents, document]);
  // A tile has no room for a reason, so sendOrTell reports a failed upload in a message of its
  // own.
  const { photo, address, capture } = usePhoto(slot, sendOrTell);
  return <Tile document={document} address={address} capture={capture} photo={photo} />;
});

/** A document with a page of its own. */
function OtherTile({ documents: { open }, document }: Props) {
  const { categoryType, uploadFileId } = document;
  const data = { data: document };
  const isPdf = categoryType === 'MULTIPLE';
  // Called before the branch because hooks must run in the same order at each render. A PDF passes
  // undefined, as its file is no picture to show.
  const address = useStoredPicture(isPdf ? undefined : uploadFileId);
  if (isPdf) {
    // Looked up when the tile is drawn: with a stored id the tap leads to the viewer, without one
    // to the three pages.
    const isThere = hasPhotoId(uploadFileId);
    return <Tile document={document} isPdf capture={() => (isThere ? open.viewer(data) : open.pages(data))} />;
  }
  const capture = categoryType === 'TEXT' ? () => open.withNumber(data) : tellServerFault;
  return <Tile document={document} address={address} capture={capture} />;
}

interface TileProps {
  document: PersonalDocument;
  address?: string;
  isPdf?: boolean;
  /** None: the tile only shows. */
  capture?: () => void;
  photo?: Photo;
}

/** Its colour says whether the document is missing, and so do its words. */
export function Tile({ document, address, isPdf, capture, photo }: TileProps) {
  const { title, isValid, isMandatory } = document;
  // Missing means needed and not there: an optional document without a file counts as neither done
  // nor missing.
  const isMissing = !isValid && isMandatory;
  // A valid document gets white ink for its green ground, a missing one dark red, an optional one
  // the usual text colour. The words in standing follow the same three cases, so both have to be
  // changed together.
  const ink = isValid ? Colors.WHITE : isMissing ? Colors.DARK_RED : Colors.TEXT;
  const standing = isValid ? 'document_done' : isMissing ? 'document_needed' : 'document_optional';
  const icon: IconName = isPdf ? { iconType: 'material', iconName: 'collections' } : { iconName: 'camera' };
  // Title and standing in one label, such as the title followed by the words for
  // 'document_needed', so the state doesn't hang on colour alone.
  const label = `${title}, ${t(standing)}`;
  // Two lines, so that the pictures beside each other are on one height.
  const height = 40 * useWindowDimensions().fontScale;
  // The border can't use the ink of a valid document, which is white, and takes the green of the
  // ground instead. With an address the picture shows and a small badge retakes it; without one
  // the whole frame is the button, disabled when there is no capture.
  return (
    <View style={[styles.tile, { borderColor: isValid ? DONE : ink }, isValid && styles.done]}>
      <View style={[styles.title, { height }]}>
        <Text
          textLabel={title}
          kind="small"
          textFontWeight="500"
          textFontAlign="center"
          textColor={ink}
          textLines={2}
        />
      </View>
      {address ? (
        <View>
          <Image
            imageSource={{ uri: address }}
            imageStyle={styles.frame}
            imageResizeMode="cover"
            showAble
            label={label}
          />
          {capture && (
            <Button action={capture} label={`${t('PHOTO_RETAKE')}: ${title}`} buttonStyle={styles.badge}>
              <View style={styles.round}>
                <Icon iconType="material" iconName="photo-camera" iconSize={14} iconColor={Colors.WHITE} />
              </View>
            </Button>
          )}
        </View>
      ) : (
        <Button
          action={capture}
          disabled={!capture}
          label={label}
          buttonStyle={[styles.frame, styles.empty, { borderColor: ink }, isPdf && isValid && styles.solid]}
        >
          <Icon {...icon} iconSize={30} iconColor={ink} />
        </Button>
      )}
      <PhotoStanding photo={photo} title={title} text={t(standing)} ink={ink} />
    </View>
  );
}

interface PhotoStandingProps {
  photo?: Photo;
  title: string;
  text: string;
  ink: string;
}

/** Whether the document is there, or how far its photo has got. */
const PhotoStanding = observer(function PhotoStanding({ photo, title, text, ink }: PhotoStandingProps) {
  // The share runs as a fraction and the bar wants percent: 0.4 becomes 40.
  if (photo?.state === 'sending') {
    return (
      <ProgressBar label={t('progressUploadText')} progressPercentage={photo.share * 100} progressStyle={styles.bar} />
    );
  }
  // 'none', 'sent' and a tile without a photo show the document's standing. Only 'failed' and
  // 'taken' go on to the button, as these are the states in which a picture still waits on the
  // phone.
  if (photo?.state !== 'failed' && photo?.state !== 'taken') {
    return <Text textLabel={text} kind="note" textColor={ink} />;
  }
  // A document can be valid while its new photo has failed. The tile is then green, so the button
  // keeps the white ink; on a white tile it is blue.
  return (
    <Button action={() => void sendOrTell(photo)} label={`${t('photo_again')}: ${title}`}>
      <Text
        textLabel={t('photo_again')}
        kind="small"
        strong
        textColor={ink === Colors.WHITE ? ink : Colors.BUTTON_V2_BLUE}
      />
    </Button>
  );
});

/**
 * Tile reads this only when it is drawn, so it may stand below it. The styles underneath read it
 * at once and must stay after it.
 */
const DONE = legible(Colors.GREEN);

const styles = StyleSheet.create({
  tile: {
    width: 112,
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1.5,
    borderRadius: Sizes.bdr_rds_1,
    backgroundColor: Colors.WHITE,
  },
  done: { backgroundColor: DONE },
  title: { justifyContent: 'center' },
  frame: { width: 64, height: 64, borderRadius: Sizes.bdr_rds_1 },
  empty: { justifyContent: 'center', borderWidth: 1.5, borderStyle: 'dashed' },
  solid: { borderStyle: 'solid' },
  badge: { position: 'absolute', right: -22, bottom: -18, justifyContent: 'center' },
  round: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    borderWidth: 2,
    borderColor: Colors.WHITE,
    backgroundColor: Colors.MAIN_PRIMARY,
  },
  bar: { alignSelf: 'stretch', height: 8 },
});
