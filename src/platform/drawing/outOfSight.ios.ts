import type { ViewStyle } from 'react-native';

/** iPhones take down what isn't displayed, and a web page would start anew: it moves far away instead, as large as it was. */
export const outOfSight: ViewStyle = { left: 9999, right: -9999 };
