import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { createStore } from '../../core/createStore';
import { useVisits } from '../../core/navigation/useOnTop';
import { onBackground, onForeground } from '../../platform/device/appState';
import { hasPassed } from '../session/sessionTimer';

/** Long enough to fetch a password from another app. */
const LONGEST_AWAY = 15 * 60_000;

/**
 * Makes its content anew once another screen covers it, or the app was left for long, so that no password, PIN or code
 * waits in a field for whoever holds the phone by then.
 */
export const EmptiedOnLeaving = observer(function EmptiedOnLeaving({ children }: { children: ReactNode }) {
  // A store, as its changes are drawn before the next frame: the app's privacy cover goes with the same one.
  const [content] = useState(() => createStore(() => ({ visit: 0 })));
  useVisits(() => () => {
    content.visit += 1;
  });
  useEffect(() => {
    let left: number | undefined;
    const stops = [
      onBackground(() => {
        left ??= Date.now();
      }),
      onForeground(() => {
        if (left !== undefined && hasPassed(LONGEST_AWAY, left)) content.visit += 1;
        left = undefined;
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [content]);
  return <Fragment key={content.visit}>{children}</Fragment>;
});
