import type { View } from 'react-native';

/** Phones have a picture as soon as the camera is ready. */
export const untilPlaying = async (_frame: View | null): Promise<void> => {};
