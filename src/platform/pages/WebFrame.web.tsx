import { useEffect, useRef } from 'react';
import type { WebFrameProps } from '../abilities';
import { htmlPage } from './htmlPage';
import { isAllowedPage } from './isAllowedPage';
import { pageRights } from './pageRights';
import { usePageTime } from './usePageTime';

export function WebFrame({ address, html, title, onLoaded, onFailed, onMoved }: WebFrameProps) {
  const allowed = address === undefined || isAllowedPage(address);
  const stopTime = usePageTime(address ?? html, allowed, onFailed);
  const fail = useRef(onFailed);
  fail.current = onFailed;
  // A frame tells its own error page as loaded. Other sites keep their status to themselves, but not that they are gone.
  useEffect(() => {
    if (address === undefined || !allowed) return;
    let isWanted = true;
    const tell = (isThere: boolean) => isWanted && !isThere && fail.current?.();
    const question = { method: 'HEAD', mode: 'no-cors', credentials: 'omit', referrerPolicy: 'no-referrer' } as const;
    fetch(address, question).then(
      ({ type, status }) => tell(type === 'opaque' || (status !== 404 && status < 500)),
      () => tell(false),
    );
    return () => {
      isWanted = false;
    };
  }, [address, allowed]);
  if (!allowed) return null;
  return (
    <iframe
      // A frame whose text is replaced while it loads can stay blank: each text gets a new one.
      key={address ?? html}
      title={title}
      src={address}
      srcDoc={address === undefined ? htmlPage(html) : undefined}
      sandbox={pageRights(address, window.location.origin)}
      referrerPolicy="no-referrer"
      style={{ flex: 1, border: 0, width: '100%', height: '100%' }}
      onLoad={() => {
        stopTime();
        if (address !== undefined) onMoved?.(address);
        onLoaded?.();
      }}
    />
  );
}
