import type { View } from 'react-native';

/** Phones mirror a face only. */
export const unmirror = (_frame: View | null): void => {};
