/*
 * Collects three page photos of one document and sends them together through createPDF. Each page
 * has a slot of its own, while one progress, taken from wayOf, speaks for the whole document and
 * decides the button, the lock on the photos and the status. Once that progress is 'sent' and the
 * page is on top, the list opens.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Foot } from '../../../components/Foot';
import { Page } from '../../../components/Page';
import { Text } from '../../../components/Text';
import { tell } from '../../../core/dialogs';
import { useOnTop } from '../../../core/navigation/useOnTop';
import { t } from '../../../i18n/t';
import { photoOf } from '../Photo';
import { PhotoFrame } from '../PhotoFrame';
import type { PhotoSlot } from '../PhotoSlot';
import { again, PhotoStatus } from '../PhotoStatus';
import { usePhoto } from '../usePhoto';
import { usePlaceCheck } from '../usePlaceCheck';
import { createPDF, wayOf } from './createPDF';
import type { Documents, PersonalDocument } from './Documents';

interface Props {
  documents: Documents;
  data: PersonalDocument;
}

/** The photo of one page. It isn't sent alone, and so has no id. */
const pageSlot = (documents: Documents, document: PersonalDocument, number: number): PhotoSlot => ({
  name: document.title,
  key: `${documents.name}-${document.personalDocumentCategory}-${number}`,
  title: { text: `${document.title} ${number}/3` },
  guide: 'paper',
  id: { value: null, change: () => {} },
});

/** Three photos that go to the server as one PDF. They stay on the phone until it has arrived. */
export const DocumentPages = observer(function DocumentPages({ documents, data }: Props) {
  // Keys end in the page number, such as -1, -2 and -3, so the three pages of one document stay
  // apart from each other and from those of other documents.
  const slots = useMemo(() => [1, 2, 3].map(number => pageSlot(documents, data, number)), [documents, data]);
  // The initialiser runs when the page is mounted, not at each render. Without the reset, a 'sent'
  // left from before would lock the photos and lead straight back to the list. 'sending' and
  // 'failed' are kept, so a page opened again still shows them.
  const [progress] = useState(() => {
    const way = wayOf(documents, data);
    // Those of an earlier visit have arrived; he takes new ones.
    if (way.state === 'sent') way.state = 'none';
    return way;
  });
  usePlaceCheck({ notFound: 'turnOnGPSBorrower2' });
  const isSending = progress.state === 'sending';
  const isSent = progress.state === 'sent';
  // Stays locked after arrival too, so no page can be taken anew in the moment before the list
  // opens.
  const isLocked = isSending || isSent;
  const isOnTop = useOnTop();
  // Each time it is on top: the PIN lock may have come before the list.
  useEffect(() => {
    if (isSent && isOnTop) documents.open.list();
  }, [isSent, isOnTop, documents]);

  async function send() {
    const photos = slots.map(photoOf);
    // All three pages need a picture, since they make up one PDF; with two of them nothing is sent
    // and the borrower is told.
    if (photos.every(({ address }) => address)) await createPDF(documents, data, photos);
    else tell(t('custom_empty_photo_err', { title: data.title }));
  }

  // With one of three pages taken this is 2: the foot names that number and the button isn't
  // ready. The count goes before the wording for waiting.
  const missing = slots.filter(slot => !photoOf(slot).address).length;
  const wait = isSending ? t('photo_wait') : undefined;
  const label = t(progress.state === 'failed' ? 'photo_again' : 'next_button');
  const foot = (
    <Foot
      line={missing ? t('document_missing', { count: missing }) : wait}
      button={{ label, action: () => void again(progress, send), ready: !missing && !isLocked }}
    />
  );
  return (
    <Page title={data.title} showHomeButton={false} foot={foot}>
      <View style={styles.pages}>
        {slots.map((slot, index) => (
          <PagePhoto key={slot.key} slot={slot} label={t('document_page', { number: index + 1 })} isLocked={isLocked} />
        ))}
      </View>
      <PhotoStatus progress={progress} />
    </Page>
  );
});

interface PageProps {
  slot: PhotoSlot;
  label: string;
  isLocked: boolean;
}

const PagePhoto = observer(function PagePhoto({ slot, label, isLocked }: PageProps) {
  // The empty function stands where a single tile passes sendOrTell: a page that was taken waits
  // for the button at the foot.
  const { address, capture } = usePhoto(slot, () => {});
  return (
    <View style={styles.page}>
      <Text textLabel={label} kind="small" />
      <PhotoFrame
        label={label}
        address={address}
        size={128}
        icon={{ iconName: 'camera' }}
        capture={isLocked ? undefined : capture}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  pages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 32, rowGap: 24 },
  page: { alignItems: 'center', gap: 8, paddingBottom: 16 },
});
