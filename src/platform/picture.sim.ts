/*
 * Answers size questions and works out prepared measures by arithmetic from one fixed size,
 * without ever opening the picture.
 */
import type { PictureTools } from './abilities';

const size = { width: 1280, height: 720 };

/** Measures only: the picture's content stays as it is. */
export const picture: PictureTools = {
  size: async () => size,
  async prepare(uri, { crop, width } = {}) {
    const whole = crop ?? size;
    // Shrinks only: a width of 640 against 1280 gives 0.5, so 640x360; 2000 leaves the scale at 1.
    const scale = width && width < whole.width ? width / whole.width : 1;
    return {
      uri,
      width: Math.round(whole.width * scale),
      height: Math.round(whole.height * scale),
      base64: btoa(uri),
    };
  },
};
