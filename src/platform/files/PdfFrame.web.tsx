/*
 * Fetches a document whole, checks that it begins as a PDF does, and shows it in an iframe through
 * an object URL. Each address gets its own run of the effect, with its own `shown` and `link`, so
 * a late answer can be dropped and the right link revoked. The callbacks go through a ref: new
 * ones don't load the document again.
 */
import { useEffect, useRef, useState } from 'react';
import type { PdfFrameProps } from '../abilities';
import { fetchFile } from './fetchFile';

const isPdf = async (file: Blob) => (await file.slice(0, 5).text()) === '%PDF-';

export function PdfFrame({ address, title = 'PDF', onLoaded, onFailed }: PdfFrameProps) {
  const [source, setSource] = useState<string>();
  const calls = useRef({ onLoaded, onFailed });
  calls.current = { onLoaded, onFailed };
  useEffect(() => {
    let shown = true;
    let link: string | undefined;
    const load = async () => {
      const file = await (await fetchFile(address)).blob();
      // The viewer of a browser needs a frame without a sandbox: nothing but a PDF may enter it.
      if (!(await isPdf(file))) throw new Error('not a PDF');
      // The cleanup has already run by then and would never revoke a link made now.
      if (!shown) return;
      link = URL.createObjectURL(new Blob([file], { type: 'application/pdf' }));
      setSource(link);
    };
    load().catch(() => shown && calls.current.onFailed());
    return () => {
      shown = false;
      setSource(undefined);
      if (link) URL.revokeObjectURL(link);
    };
  }, [address]);
  if (!source) return null;
  return (
    <iframe
      title={title}
      src={source}
      style={{ flex: 1, border: 0, width: '100%', height: '100%' }}
      onLoad={() => calls.current.onLoaded?.()}
    />
  );
}
