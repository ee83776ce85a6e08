import { onForeground } from '../platform/device/appState';

/** Settles the next time that the app comes to the front. */
export const backInApp = () =>
  new Promise<void>(resolve => {
    const stop = onForeground(() => {
      stop();
      resolve();
    });
  });
