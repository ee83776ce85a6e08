import type { ViewStyle } from 'react-native';

/** Of a screen that others cover, and that must be as it was when it is seen again. */
export const outOfSight: ViewStyle = { display: 'none' };
