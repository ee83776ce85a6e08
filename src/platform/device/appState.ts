import { AppState, type AppStateStatus } from 'react-native';
import { appPlatform } from './appPlatform';

/** Calls the listener each time the app comes back to the front. */
export const onForeground = (listener: () => void): (() => void) => {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
};

let questions = 0;

/** Puts a question of the phone's own, such as that for the camera. It lies above the app, which stays in sight behind it. */
export async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer> {
  questions += 1;
  try {
    return await question();
  } finally {
    questions -= 1;
  }
}

/** Android calls both the same; an iPhone is "inactive" under a question. */
const isLeft = (state: AppStateStatus) =>
  state !== 'active' && (questions === 0 || (appPlatform() === 'ios' && state === 'background'));

/** Calls the listener each time the app leaves the front; iPhones take their picture for the list of apps then. */
export const onBackground = (listener: () => void): (() => void) => {
  const subscription = AppState.addEventListener('change', state => {
    if (isLeft(state)) listener();
  });
  return () => subscription.remove();
};

/** Whether the borrower can see the app now. */
export const isInForeground = (): boolean => AppState.currentState === 'active';
