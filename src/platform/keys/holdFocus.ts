import type { ViewInstance } from 'react-native';

/** Keeps the keyboard's focus inside a dialog until the returned function is called. Phones do so by themselves. */
export const holdFocus =
  (_dialog: ViewInstance): (() => void) =>
  () => {};
