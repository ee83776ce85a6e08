import type { ViewInstance } from 'react-native';

/** A finger that lands on this view presses nothing, wherever it lifts. On phones none does. */
export const stopClick = (_view: ViewInstance | null): void => {};
