import type { ViewStyle } from 'react-native';

/** Of a screen that is ready and not to be seen yet: far away, as large as it will be, so that it needn't be laid out again. */
export const laidOut: ViewStyle = { left: 9999, right: -9999 };
