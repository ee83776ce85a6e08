/** In a browser our code draws each frame of an animation; whoever asks for more gets a warning. */
export const hasNativeDriver = false;
