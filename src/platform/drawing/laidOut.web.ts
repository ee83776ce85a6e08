import type { ViewStyle } from 'react-native';

/** In its place: browsers lead neither the eye nor the tab key to it. */
export const laidOut = { visibility: 'hidden' } as ViewStyle;
