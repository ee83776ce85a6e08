import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Foot } from '../../../components/Foot';
import { LoadFailed, Waiting } from '../../../components/form';
import { Page } from '../../../components/Page';
import { t } from '../../../i18n/t';
import { loadFileURL } from '../../../network/fileLinks';
import { PdfFrame } from '../../../platform/PdfFrame';
import type { Documents, PersonalDocument } from './Documents';

/** The stored PDF of a document, and the way to a new one. */
export function DocumentViewer({ documents, data }: { documents: Documents; data: PersonalDocument }) {
  const [address, setAddress] = useState('');
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  useEffect(() => {
    loadFileURL(String(data.uploadFileId)).then(setAddress, () => setState('failed'));
  }, [data]);
  return (
    <Page
      title={data.title}
      back={documents.open.list}
      showHomeButton={false}
      foot={<Foot button={{ label: t('document_reupload'), action: () => documents.open.pages({ data }) }} />}
    >
      {state === 'loading' && <Waiting />}
      {state === 'failed' && <LoadFailed text="document_not_shown" />}
      {address !== '' && state !== 'failed' && (
        <View style={{ flexGrow: state === 'shown' ? 1 : 0 }}>
          <PdfFrame
            address={address}
            title={data.title}
            onLoaded={() => setState('shown')}
            onFailed={() => setState('failed')}
          />
        </View>
      )}
    </Page>
  );
}
