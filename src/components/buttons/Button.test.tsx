/*
 * Checks how `Button` treats repeated presses and how it shows that a press is still waiting.
 * Buttons are found by role and label, and fake timers move the clock, so no test really waits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showWaiting, takeTurn } from '../../core/navigation/turn';
import { Button } from './Button';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Name, extra props, milliseconds between two presses, expected calls. A pause of exactly 1000
// already lets the second press through.
test.each([
  ['a second tap within a second', {}, 300, 1],
  ['a tap a second later', {}, 1000, 2],
  ['a tap within a guard of three seconds', { spamTimeout: 3000 }, 2000, 1],
  ['a quick tap without the guard', { buttonSpamAble: true }, 10, 2],
  ['any tap on a disabled button', { disabled: true }, 5000, 0],
])('%s', (_, props, pause, runs) => {
  const action = jest.fn();
  render(<Button label="Kirim" action={action} {...props} />);
  const button = screen.getByRole('button', { name: 'Kirim' });
  fireEvent.press(button);
  jest.advanceTimersByTime(pause);
  fireEvent.press(button);
  expect(action).toHaveBeenCalledTimes(runs);
});

test('each button has a guard of its own', () => {
  const action = jest.fn();
  render(
    <>
      <Button label="A" action={action} />
      <Button label="B" action={action} />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'A' }));
  fireEvent.press(screen.getByRole('button', { name: 'B' }));
  expect(action).toHaveBeenCalledTimes(2);
});

test('a button whose move waits for the server shows that it was heard, and no other does', () => {
  // The marker sits in an `aria-hidden` view, so the query finds it only with hidden elements
  // included.
  const growing = () => screen.queryAllByTestId('heard', { includeHiddenElements: true }).length;
  const ask = () => {
    takeTurn();
    showWaiting();
  };
  render(
    <>
      <Button label="Bayar" action={ask} />
      <Button label="Salin" action={() => {}} />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Bayar' }));
  expect(growing()).toBe(1);
  // A press that doesn't wait neither adds a marker nor removes the one on the first button.
  fireEvent.press(screen.getByRole('button', { name: 'Salin' }));
  expect(growing()).toBe(1);
  // A turn taken outside the buttons ends the wait; `act` applies the resulting render before the
  // count.
  act(() => void takeTurn());
  expect(growing()).toBe(0);
});
