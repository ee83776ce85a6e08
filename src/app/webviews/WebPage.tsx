import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';
import { WebFrame } from '../../platform/WebFrame';

type Props = {
  header: ReactNode;
  title: string;
  /** Of a page on the web; or pass the text itself. Until either is there, the loading mark shows. */
  address?: string | null;
  html?: string;
  onMoved?: (address: string) => void;
};

/** A web page, or a text of the server's, below a header that always leads back. */
export function WebPage({ header, title, address, html, onMoved }: Props) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const source = address ? { address } : html ? { html } : undefined;
  const frame = { title, onMoved, onLoaded: () => setState('loaded'), onFailed: () => setState('failed') };
  return (
    <PageContainer>
      {header}
      <View style={styles.page}>
        {source && state !== 'failed' && <WebFrame key={address ?? html} {...frame} {...source} />}
        {state !== 'loaded' && (
          <View style={styles.over}>
            {state === 'loading' ? (
              <ActivityIndicator indicatorSize={32} />
            ) : (
              <Text role="alert" textLabel={t('page_load_failed_text')} textSize={Sizes.fnt_3} textFontAlign="center" />
            )}
          </View>
        )}
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    pointerEvents: 'none',
  },
});
