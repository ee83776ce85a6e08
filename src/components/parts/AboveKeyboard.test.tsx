/*
 * Checks how much padding `AboveKeyboard` puts under a page when the keyboard rises. Each case
 * sets the stores and the safe area first, then reports a layout, then the keyboard, because the
 * padding is worked out from both measurements.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { offlineBar } from '../overlays/offlineBar';
import { AboveKeyboard } from './AboveKeyboard';

const page = { x: 0, y: 0, width: 360, height: 800 };
const keyboard = { screenY: 500, height: 300 };

// The page ends at 800 and the keyboard begins at 500, so they overlap by 300. The offline bar's
// 50 is added to that, giving 350, and a free strip of 20 is taken off, giving 280.
test.each([
  ['online', true, 0, 300],
  ['below the offline bar', false, 0, 350],
  ['with a strip kept free at the foot', true, 20, 280],
])('%s, a page makes room for the keyboard', async (_, isOnline, bottom, room) => {
  netInfoStore.isOnline = isOnline;
  offlineBar.height = 50;
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 0, left: 0, right: 0, bottom }}>
      <AboveKeyboard>
        <Text>Kirim</Text>
      </AboveKeyboard>
    </SafeAreaInsetsContext.Provider>,
  );
  await act(async () => {
    fireEvent(screen.root, 'layout', { persist() {}, nativeEvent: { layout: page } });
  });
  await act(async () => {
    // Only iPhones tell before it comes.
    for (const event of ['keyboardWillShow', 'keyboardDidShow']) {
      DeviceEventEmitter.emit(event, { endCoordinates: keyboard });
    }
  });
  expect(StyleSheet.flatten(screen.root.props.style).paddingBottom).toBe(room);
});
