/*
 * Checks which key presses which role in the browser, calling the handler directly without drawing
 * anything.
 */
import type { Role } from 'react-native';
import { pressKey } from './pressKey.web';

test.each<[Role, string, boolean, number]>([
  ['checkbox', ' ', false, 1],
  ['radio', ' ', false, 1],
  ['tab', ' ', false, 1],
  ['switch', ' ', true, 0], // held down
  ['switch', 'Tab', false, 0],
  ['link', 'Enter', false, 1],
  ['link', 'Enter', true, 0], // held since the page before
  ['link', ' ', false, 0],
  ['button', ' ', false, 0], // the toolkit does it
])('in the browser a %s hears the key "%s" (held: %p) %p times', (role, key, repeat, times) => {
  const press = jest.fn();
  const { onKeyDown } = pressKey(role, press) as { onKeyDown?: (event: object) => void };
  // A button gets no handler, hence the `?.`. The handler calls `preventDefault` even for a held
  // key, so the event must have one.
  onKeyDown?.({ key, repeat, preventDefault() {} });
  expect(press).toHaveBeenCalledTimes(times);
});
