/*
 * Checks that the page for missing code asks again without a press: drawn offline it stays quiet,
 * and going online calls retry exactly once.
 */
import { act, render } from '@testing-library/react-native';
import { clearTimers } from 'mobx-react-lite';
import { netInfoStore } from '../core/stores/netInfoStore';
import { CodeMissing } from './CodeMissing';

afterAll(clearTimers);

test('a screen whose code was missing comes by itself with the connection', () => {
  const retry = jest.fn();
  netInfoStore.isOnline = false;
  render(<CodeMissing retry={retry} />);
  expect(retry).not.toHaveBeenCalled();
  act(() => {
    netInfoStore.isOnline = true;
  });
  expect(retry).toHaveBeenCalledTimes(1);
});
