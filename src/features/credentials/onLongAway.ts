import { onBackground, onForeground } from '../../platform/device/appState';
import { hasPassed } from '../session/sessionTimer';

/** Long enough to fetch a password from another app. */
const LONGEST_AWAY = 15 * 60_000;

/** Calls the listener when the app is back after so long that somebody else may hold the phone. */
export function onLongAway(listener: () => void): () => void {
  let left: number | undefined;
  const stops = [
    onBackground(() => {
      left ??= Date.now();
    }),
    onForeground(() => {
      if (left !== undefined && hasPassed(LONGEST_AWAY, left)) listener();
      left = undefined;
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
