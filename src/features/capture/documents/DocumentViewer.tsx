/*
 * Fetches the link of a stored PDF and shows it in a frame, with loading, shown and failed as the
 * states between. The link's arrival mounts the frame, but only the frame's own report ends the
 * loading. A failure of either step leads to the same retry, which begins again with a new link.
 * DocumentViewer fits this page to a personal document, with the list as the way back.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RowButton } from '../../../components/buttons/ButtonRow';
import { Foot } from '../../../components/Foot';
import { LoadFailed, Waiting } from '../../../components/form';
import { Page } from '../../../components/Page';
import { Colors } from '../../../components/theme/colors';
import type { ServerId } from '../../../core/received';
import { t } from '../../../i18n/t';
import { loadFileURL } from '../../../network/fileLinks';
import { PdfFrame } from '../../../platform/files/PdfFrame';
import type { Documents, PersonalDocument } from './Documents';

/** The stored PDF of a document, and the way to a new one. */
export const DocumentViewer = ({ documents, data }: { documents: Documents; data: PersonalDocument }) => (
  <StoredPdf
    title={data.title}
    id={data.uploadFileId}
    back={documents.open.list}
    button={{ label: t('document_reupload'), action: () => documents.open.pages({ data }) }}
  />
);

interface Props {
  title: string;
  id: ServerId;
  back: () => void;
  showHomeButton?: boolean;
  button: RowButton;
}

/** A PDF that the server holds. */
export function StoredPdf({ title, id, back, showHomeButton = false, button }: Props) {
  const [address, setAddress] = useState('');
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Bound to the id, so the effect below loads again when another file is asked for; the retry
  // buttons call the same function.
  const GetFileId = useCallback(() => {
    setState('loading');
    // An empty address takes the old frame away, so the next link gets a new one that reports
    // anew, even if the link is the same.
    setAddress('');
    // Success leaves the state at 'loading', since the PDF itself has yet to be drawn.
    loadFileURL(String(id)).then(setAddress, () => setState('failed'));
  }, [id]);
  useEffect(GetFileId, [GetFileId]);
  // A weak line is no reason to take the photos anew.
  const again = { label: t('kit_load_again'), action: GetFileId };
  // After a failure the retry takes the main place and the caller's button moves to second;
  // otherwise the caller's button stands alone.
  const buttons = state === 'failed' ? { button: again, second: button } : { button };
  return (
    <Page title={title} back={back} showHomeButton={showHomeButton} foot={<Foot {...buttons} />}>
      {state === 'failed' ? (
        <LoadFailed text="document_not_shown" action={GetFileId} />
      ) : (
        <View style={styles.room}>
          {address !== '' && (
            <PdfFrame
              address={address}
              title={title}
              onLoaded={() => setState('shown')}
              onFailed={() => setState('failed')}
            />
          )}
          {state === 'loading' && (
            <View style={styles.over}>
              <Waiting />
            </View>
          )}
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  // Phones draw no page, and report none, while the frame has no height: the waiting mark lies over it.
  room: { flexGrow: 1 },
  over: { ...StyleSheet.absoluteFill, backgroundColor: Colors.WHITE },
});
