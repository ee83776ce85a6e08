/** Phones draw the frames of an animation by themselves, however busy our code is. */
export const hasNativeDriver = true;
