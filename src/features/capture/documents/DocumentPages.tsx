import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Foot } from '../../../components/Foot';
import { Page } from '../../../components/Page';
import { Text } from '../../../components/Text';
import { tell } from '../../../core/dialogs';
import { t } from '../../../i18n/t';
import { type Photo, photoOf } from '../Photo';
import { PhotoFrame } from '../PhotoFrame';
import type { PhotoSlot } from '../PhotoSlot';
import { again, PhotoStatus } from '../PhotoStatus';
import type { Progress } from '../uploadImageWithLocation';
import { usePhoto } from '../usePhoto';
import { usePlaceCheck } from '../usePlaceCheck';
import { createPDF } from './createPDF';
import type { Documents, PersonalDocument } from './Documents';
import { useLeave } from './useLeave';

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
  const slots = useMemo(() => [1, 2, 3].map(number => pageSlot(documents, data, number)), [documents, data]);
  const [progress, setProgress] = useState<Progress>({ state: 'none', share: 0 });
  const leave = useLeave(documents.open.list);
  usePlaceCheck({ notFound: 'turnOnGPSBorrower2' });
  const isSending = progress.state === 'sending';
  const isLocked = isSending || progress.state === 'sent';

  async function send() {
    const photos: Photo[] = slots.map(photoOf);
    if (isSending) return;
    if (photos.some(({ address }) => !address)) {
      tell(t('custom_empty_photo_err', { title: data.title }));
      return;
    }
    setProgress({ state: 'sending', share: 0 });
    const sent = photos.map(({ address }) => address);
    const trouble = await createPDF(documents, data, photos, share => setProgress({ state: 'sending', share }));
    setProgress({ state: trouble ? 'failed' : 'sent', trouble, share: 0 });
    if (trouble) return;
    // The page may have been left and opened again, and a photo taken anew: it waits for the next try, with the others.
    if (photos.every(({ address }, index) => address === sent[index])) for (const photo of photos) photo.forget();
    leave();
  }

  const missing = slots.filter(slot => !photoOf(slot).address).length;
  const wait = isSending ? t('photo_wait') : undefined;
  const label = t(progress.state === 'failed' ? 'photo_again' : 'next_button');
  const foot = (
    <Foot
      line={missing ? t('document_missing', { count: missing }) : wait}
      button={{ label, action: () => void again(progress, send), ready: !missing && !isSending }}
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
