import { AppState } from 'react-native';

/** Calls the listener each time the app comes back to the front. */
export const onForeground = (listener: () => void): (() => void) => {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
};

/** Calls the listener each time the app leaves the front; phones take their picture for the list of apps then. */
export const onBackground = (listener: () => void): (() => void) => {
  const subscription = AppState.addEventListener('change', state => {
    if (state !== 'active') listener();
  });
  return () => subscription.remove();
};

/** Whether the borrower can see the app now. */
export const isInForeground = (): boolean => AppState.currentState === 'active';
