import type { NativeTouchEvent, ViewInstance } from 'react-native';

/** The click of a single finger may come after the next one has lifted. So all are heard; a mouse isn't. */
export const needsHearing = (event: NativeTouchEvent) => (event as unknown as Event).type.startsWith('touch');

export function placeOn(view: ViewInstance, touch: NativeTouchEvent): [x: number, y: number] {
  const { left, top, width, height } = view.getBoundingClientRect();
  // Counted from the same corner, also on an enlarged page.
  const { clientX, clientY } = touch as unknown as Touch;
  return [(clientX - left) / width, (clientY - top) / height];
}
