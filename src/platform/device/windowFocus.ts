import { AppState } from 'react-native';
import { appPlatform } from './appPlatform';

/**
 * Calls the listener when the app's window gets or loses the focus. On Android it loses it to another window on the screen,
 * to the list of notifications and to a message of the phone's own, not to the keyboard. iPhones don't tell.
 */
export function onWindowFocus(listener: (hasFocus: boolean) => void): () => void {
  if (appPlatform() === 'ios') return () => {};
  const subscriptions = [
    AppState.addEventListener('focus', () => listener(true)),
    AppState.addEventListener('blur', () => listener(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
