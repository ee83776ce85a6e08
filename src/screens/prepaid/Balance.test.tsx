/*
 * Mounts `Balance` with mocked safe area insets and drives it by a layout event and the keyboard
 * events. Each row checks three moments: before the keyboard, while it is up, and after it has
 * gone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Balance } from './Balance';

const page = (height: number) => ({ nativeEvent: { layout: { height } } });

// Both strips take 24 + 24 = 48. 400 leaves 352, above the 290 that `ROOM` asks for; 330 leaves
// 282, so the balance goes.
test.each([
  ['leaves enough room for the number', 400, true],
  ['leaves none beside the strips that phones keep for themselves', 330, false],
])('the balance gives way while the keyboard %s', (_what, height, stays) => {
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 24, left: 0 }}>
      <Balance amount={1_500_000} />
    </SafeAreaInsetsContext>,
  );
  const isThere = () => screen.queryByText('Sisa Saldo') !== null;
  const layOut = () => fireEvent(screen.root, 'layout', page(height));
  layOut();
  expect(isThere()).toBe(true);
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', {}));
  expect(isThere()).toBe(stays);
  act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(isThere()).toBe(true);
});
