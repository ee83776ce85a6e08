import type { NativeTouchEvent, ViewInstance } from 'react-native';

/** Whether a view must hear the fingers on its buttons: a second one goes to the first one's button, or to none. */
export const needsHearing = ({ touches }: NativeTouchEvent) => touches.length > 1;

/** Where on a view a finger lies, in shares of its width and height. */
export function placeOn(view: ViewInstance, { pageX, pageY }: NativeTouchEvent): [x: number, y: number] {
  let place: [number, number] = [-1, -1];
  // It answers at once.
  view.measure((_x, _y, width, height, left, top) => {
    place = [(pageX - left) / width, (pageY - top) / height];
  });
  return place;
}
