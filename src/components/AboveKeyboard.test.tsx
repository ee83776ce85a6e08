/*
 * Checks that the padding below a page also covers the height of the offline bar while there is no
 * connection.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { netInfoStore } from '../core/stores/netInfoStore';
import { AboveKeyboard } from './AboveKeyboard';
import { offlineBar } from './overlays/offlineBar';

// The page ends at 60 + 740 = 800 and the keyboard begins at 500, which covers 300; offline the
// bar's 50 are added.
test.each([
  [true, 300],
  [false, 350],
])('with online %p the page makes room for the keyboard', async (isOnline, room) => {
  netInfoStore.isOnline = isOnline;
  offlineBar.height = 50;
  render(
    <AboveKeyboard>
      <Text>Kirim</Text>
    </AboveKeyboard>,
  );
  const page = screen.root;
  // The layout must come first: without the page's frame the keyboard event has nothing to measure
  // against.
  await act(async () => {
    fireEvent(page, 'layout', { persist() {}, nativeEvent: { layout: { x: 0, y: 60, width: 360, height: 740 } } });
  });
  await act(async () => {
    DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: 500, height: 300 } });
  });
  expect(StyleSheet.flatten(screen.root.props.style).paddingBottom).toBe(room);
});
