/*
 * Shows a page by address or a given text in a frame, with a cover for waiting, refusal or
 * failure. The address or text becomes the source; without one, the missing-text hook works with
 * the load it was passed. The frame reports back through its callbacks, and the resulting state
 * picks the cover.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { FilledButton } from '../../components/buttons/FilledButton';
import { LoadAgain } from '../../components/LoadAgain';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { useMissingText } from '../../features/serverTexts/useMissingText';
import { t } from '../../i18n/t';
import type { Answer } from '../../network/answer';
import { isAllowedPage } from '../../platform/pages/isAllowedPage';
import { WebFrame } from '../../platform/pages/WebFrame';

type Props = {
  header: ReactNode;
  title: string;
  /** Of a page on the web; or pass the text itself. */
  address?: string | null;
  html?: string;
  /** Asks the server for either, should it not be there yet. */
  load?: () => Promise<Answer>;
  onMoved?: (address: string) => void;
};

/** A web page, or a text of the server's, below a header that always leads back. */
export function WebPage({ header, title, address, html, load, onMoved }: Props) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // An address wins over a text, and an empty string counts as missing: address null with html ''
  // gives no source.
  const source = address ? { address } : html ? { html } : undefined;
  const missing = useMissingText(!source, load);
  // Without an address, only having neither text nor load is refused; with a load, the page waits
  // instead.
  const isRefused = address ? !isAllowedPage(address) : !source && !load;
  const frame = {
    title,
    onMoved,
    // A frame may report its end after a failure too; that must not hide the failure.
    onLoaded: () => setState(now => (now === 'failed' ? now : 'loaded')),
    onFailed: () => setState('failed'),
  };
  // The order matters: a refusal comes before everything, since trying again cannot help it. Once
  // loaded, this is false and nothing covers the frame.
  const over = isRefused ? (
    <Told text={t('page_refused_text')} />
  ) : state === 'failed' ? (
    <Told text={t('page_load_failed_text')} retry={() => setState('loading')} />
  ) : !source && (missing.hasFailed || missing.hasCome) ? (
    <LoadAgain action={missing.ask} refusal={missing.refusal} />
  ) : (
    state === 'loading' && <ActivityIndicator indicatorSize={32} />
  );
  return (
    <PageContainer>
      {header}
      <View style={styles.page}>
        {source && !isRefused && state !== 'failed' && <WebFrame key={address ?? html} {...frame} {...source} />}
        {over && <View style={styles.over}>{over}</View>}
      </View>
    </PageContainer>
  );
}

const Told = ({ text, retry }: { text: string; retry?: () => void }) => (
  <>
    <Text role="alert" textLabel={text} kind="body" textFontAlign="center" />
    {retry && <FilledButton textLabel={t('page_try_again')} action={retry} />}
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    pointerEvents: 'box-none',
  },
});
