import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import type { PdfFrameProps } from '../abilities';
import { files } from './files';

let count = 0;

/** Downloads a document, shows it, and deletes it when it leaves the screen. */
export function PdfFrame({ address, onLoaded, onFailed }: PdfFrameProps) {
  const [source, setSource] = useState<string>();
  const calls = useRef({ onLoaded, onFailed });
  calls.current = { onLoaded, onFailed };
  useEffect(() => {
    count += 1;
    const name = `shown-${count}.pdf`;
    let shown = true;
    const forget = () => files.remove(name).catch(() => {});
    const show = (uri: string) => {
      if (!shown) return forget();
      setSource(uri);
      // iPhones don't always report the first page. Drawing it takes but a moment.
      calls.current.onLoaded?.();
    };
    files.download(address, name).then(show, () => shown && calls.current.onFailed());
    return () => {
      shown = false;
      setSource(undefined);
      forget();
    };
  }, [address]);
  if (!source) return null;
  return <PdfRendererView source={source} style={styles.page} onError={() => calls.current.onFailed()} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
