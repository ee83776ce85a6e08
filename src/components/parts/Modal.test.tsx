/*
 * Checks when a `Modal` closes, what it tells its owner and where it is drawn. The owner holds the
 * visibility: a tap outside or the back key merely calls `modalClose`, and the dialog goes when it
 * is rendered again without `modalVisible`. Apart from the double tap, the tests run with
 * `useSettled` mocked, so that presses count at once.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { AccessibilityInfo, Text, View } from 'react-native';
import { pressHardwareBack } from '../../platform/keys/hardwareBack.sim';
import { Button } from '../buttons/Button';
import { Text as Title } from '../Text';
import { LayerHost } from './LayerHost';
import { Modal } from './Modal';
import * as settling from './useSettled';

/**
 * Queries pass over what is hidden from screen readers unless told otherwise, and this area has to
 * be found all the same.
 */
const outside = () => screen.getByTestId('outside', { includeHiddenElements: true });

test('closes by a tap outside its box and not by one inside', () => {
  const close = jest.fn();
  render(
    <Modal modalVisible modalClose={close}>
      <Text>Isi</Text>
    </Modal>,
  );
  fireEvent.press(screen.getByText('Isi'));
  expect(close).not.toHaveBeenCalled();
  fireEvent.press(outside());
  expect(close).toHaveBeenCalledTimes(1);
});

// Needs the real waiting time, so the actual hook is put behind the mock and the clock is faked
// before rendering. At 400 ms both presses are dropped, not put off; at 500 ms the same presses
// count once each.
test('the second tap of a double one neither answers it nor closes it', () => {
  jest.useFakeTimers();
  const { useSettled } = jest.requireActual('./useSettled');
  jest.mocked(settling.useSettled).mockImplementation(useSettled);
  const [answer, close] = [jest.fn(), jest.fn()];
  render(
    <Modal modalVisible modalClose={close}>
      <Button action={answer} label="Ya" />
    </Modal>,
  );
  // Presses the button and then the area outside, and returns how often each has been heard since
  // the start.
  const tap = () => {
    fireEvent.press(screen.getByRole('button', { name: 'Ya' }));
    fireEvent.press(outside());
    return [answer, close].map(heard => heard.mock.calls.length);
  };
  act(() => jest.advanceTimersByTime(400));
  expect(tap()).toEqual([0, 0]);
  act(() => jest.advanceTimersByTime(100));
  expect(tap()).toEqual([1, 1]);
  // Undone for the tests that follow, which would otherwise wait on the real hook.
  jest.useRealTimers();
  jest.mocked(settling.useSettled).mockReturnValue(true);
});

// `pressHardwareBack` tells whether anything took the key. Once the dialog is hidden it must let
// the key through, and `close` isn't called again.
test('the back key closes it before it leaves the screen', () => {
  const close = jest.fn();
  const { rerender } = render(<Modal modalVisible modalClose={close} />);
  expect(pressHardwareBack()).toBe(true);
  rerender(<Modal modalClose={close} />);
  expect(pressHardwareBack()).toBe(false);
  expect(close).toHaveBeenCalledTimes(1);
});

// Only the step from visible to hidden counts: the first render, the opening and a second hidden
// render stay silent.
test('tells once that it has been closed, and not that it was never open', () => {
  const onClose = jest.fn();
  const modal = (visible: boolean) => <Modal modalVisible={visible} modalOnClose={onClose} />;
  const { rerender } = render(modal(false));
  rerender(modal(true));
  expect(onClose).not.toHaveBeenCalled();
  rerender(modal(false));
  rerender(modal(false));
  expect(onClose).toHaveBeenCalledTimes(1);
});

// The dialog is written inside "deep" but drawn by the `LayerHost`, so a search within "deep"
// doesn't find it. While it is open, everything below is hidden from screen readers, and a plain
// query for "deep" finds nothing; after closing, the same query succeeds again.
test('stands above the whole screen, however deep its place; who hears the screen is led to its title', () => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  const page = (visible: boolean) => (
    <LayerHost>
      <View testID="deep">
        <Modal modalVisible={visible} label="Pilih kota">
          <Title role="heading" textLabel="Kota" />
        </Modal>
      </View>
    </LayerHost>
  );
  const { rerender } = render(page(true));
  expect(screen.getByLabelText('Pilih kota')).toBeTruthy();
  expect(within(screen.getByTestId('deep', { includeHiddenElements: true })).queryByLabelText('Pilih kota')).toBeNull();
  expect(screen.queryByTestId('deep')).toBeNull();
  expect(lead).toHaveBeenCalledTimes(1);
  act(() => rerender(page(false)));
  expect(screen.queryByLabelText('Pilih kota')).toBeNull();
  screen.getByTestId('deep');
});

// `modalVisible` stays true for the advertisement throughout, so it comes back by itself when the
// other dialog closes. It is also rendered first, so it has to notice a dialog that opens after
// it.
test('an advertisement stays away while another dialog is open', () => {
  const page = (asks: boolean) => (
    <>
      <Modal modalVisible modalYields label="Promo" />
      <Modal modalVisible={asks} label="Hapus pesan?" />
    </>
  );
  const { rerender } = render(page(false));
  screen.getByLabelText('Promo');
  rerender(page(true));
  expect(screen.queryByLabelText('Promo')).toBeNull();
  rerender(page(false));
  screen.getByLabelText('Promo');
});
