import type { Role } from 'react-native';
import { spaceKey } from './spaceKey.web';

test.each<[Role, string, boolean, number]>([
  ['checkbox', ' ', false, 1],
  ['radio', ' ', false, 1],
  ['tab', ' ', false, 1],
  ['switch', ' ', true, 0], // held down
  ['switch', 'Tab', false, 0],
  ['button', ' ', false, 0], // the toolkit does it
])('in the browser a %s hears the key "%s" (held: %p) %p times', (role, key, repeat, times) => {
  const press = jest.fn();
  const { onKeyDown } = spaceKey(role, press) as { onKeyDown?: (event: object) => void };
  onKeyDown?.({ key, repeat, preventDefault() {} });
  expect(press).toHaveBeenCalledTimes(times);
});
