/*
 * Runs the phone's own `hardwareBack` past any mock, with React Native's event in place of a key.
 */
import { DeviceEventEmitter } from 'react-native';

const { hardwareBack } = jest.requireActual<typeof import('./hardwareBack')>('./hardwareBack.ts');

test('stays with the new window when the old one ends after it has begun', () => {
  const listener = jest.fn(() => true);
  // The same function twice: ending the first must leave the second.
  const endOld = hardwareBack.listen(listener);
  hardwareBack.listen(listener);
  endOld();
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(listener).toHaveBeenCalledTimes(1);
});
