/*
 * Makes one screen fail while drawing, beside a text outside its boundary, then heals the cause
 * and presses the button for another try.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { clearTimers } from 'mobx-react-lite';
import { Text } from '../components/Text';
import { ScreenBoundary } from './ScreenBoundary';

jest.mock('../network/remoteLog', () => ({ logPost: jest.fn() }));

// What was never drawn would keep the process alive.
afterAll(clearTimers);

/**
 * React throws on an object as text; the cast below hides that from the type checker. Name reads
 * this variable at each drawing, so a later change reaches the retry.
 */
let name: unknown = { first: 'Dewi' };
const Name = () => <Text textLabel={name as string} />;

test('a screen that can’t be drawn says so, offers another try, and leaves its neighbour alone', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <>
      <Text textLabel="Akun" />
      <ScreenBoundary name="Profile">
        <Name />
      </ScreenBoundary>
    </>,
  );
  screen.getByText('Halaman ini tidak dapat ditampilkan');
  screen.getByText('Akun');
  name = 'Dewi';
  fireEvent.press(screen.getByRole('button', { name: 'COBA LAGI' }));
  screen.getByText('Dewi');
});
