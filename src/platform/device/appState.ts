import { AppState, type AppStateStatus } from 'react-native';
import { timeLimit } from '../timeLimit';
import { appPlatform } from './appPlatform';
import { onWindowFocus } from './windowFocus';

/** Calls the listener each time the app comes back to the front. */
export const onForeground = (listener: () => void): (() => void) => {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
};

/** The same, also when he was in a window beside the app's: it hasn't left the front then. */
export function onReturn(listener: () => void): () => void {
  let isBeside = false;
  const stops = [
    onForeground(() => {
      // The focus follows.
      isBeside = false;
      listener();
    }),
    onWindowFocus(hasFocus => {
      const isBack = hasFocus && isBeside;
      isBeside = !hasFocus;
      if (isBack) listener();
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

let questions = 0;
let last: Promise<unknown> = Promise.resolve();

/** How long the next question waits for an answer. On Android this time rests while he thinks about it. */
const ANSWER_TIME = 10_000;

/**
 * Puts a question of the phone's own, such as that for the camera. It lies above the app, which stays in sight behind it.
 * Android can ask only one at a time, and never answers one during which it makes the app's window anew.
 */
export function ask<Answer>(question: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(() => {
    questions += 1;
    return question();
  });
  last = last
    .then(() => timeLimit(answer, ANSWER_TIME, 'question'))
    .catch(() => {})
    .then(() => {
      questions -= 1;
    });
  return last.then(() => answer);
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
