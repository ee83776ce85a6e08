/*
 * Shows a page, by address or as HTML, in a sandboxed iframe. A timer started on mounting calls
 * `onFailed` unless the frame's load event stops it first. An address that isn't allowed draws
 * nothing and fails through the same timer, without the wait.
 */
import { useEffect, useRef } from 'react';
import type { WebFrameProps } from './abilities';
import { htmlPage } from './htmlPage';
import { isAllowedPage } from './isAllowedPage';
import { PAGE_TIME } from './pageTime';

/** Pages of another site keep their own storage; one that shares our address gets none, or it could read the app's. */
export const pageRights = (address: string | undefined, appOrigin: string) => {
  if (address === undefined) return '';
  // An origin is scheme, host and port together, so another port counts as another site. `new URL`
  // throws on a relative address.
  const isOurs = new URL(address).origin === appOrigin;
  return isOurs ? 'allow-scripts allow-forms' : 'allow-scripts allow-forms allow-same-origin';
};

export function WebFrame({ address, html, title, onLoaded, onFailed, onMoved }: WebFrameProps) {
  const allowed = address === undefined || isAllowedPage(address);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Lets the timer call the newest `onFailed` without being restarted by each new function.
  const failed = useRef(onFailed);
  failed.current = onFailed;
  useEffect(() => {
    timer.current = setTimeout(() => failed.current?.(), allowed ? PAGE_TIME : 0);
    return () => clearTimeout(timer.current);
  }, [allowed]);
  // Stands after the hooks, which React needs in the same order at every render.
  if (!allowed) return null;
  return (
    <iframe
      title={title}
      src={address}
      srcDoc={address === undefined ? htmlPage(html) : undefined}
      sandbox={pageRights(address, window.location.origin)}
      referrerPolicy="no-referrer"
      style={{ flex: 1, border: 0, width: '100%', height: '100%' }}
      onLoad={() => {
        clearTimeout(timer.current);
        // Reports the address that was asked for, as the browser doesn't let the app read where
        // another site's frame has gone.
        if (address !== undefined) onMoved?.(address);
        onLoaded?.();
      }}
    />
  );
}
