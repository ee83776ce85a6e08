/*
 * Plays the tutorial on fake timers, from greeting to picture, and checks that a kept flag stops
 * it. It also checks at which length of balance the badge's link appears.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { resetStore } from '../../core/createStore';
import { forget, keep } from '../../core/storage';
import { dashboardStore } from '../../core/stores/dashboardStore';
import { loginStore } from '../../core/stores/loginStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { tutorialStore } from '../../core/stores/tutorialStore';
import { HiddenAvailableCash } from './HiddenAvailableCash';
import { Tutorial } from './Tutorial';

const close = jest.fn();
/**
 * Longer than the whole greeting, whose three sentences take 6, 5 and 4 seconds, 15 in all.
 */
const SECONDS = 20;
/**
 * Goes second by second inside act, so that the state set between two sentences is rendered before
 * the next one runs.
 */
async function play() {
  render(<Tutorial tutorialVisible tutorialOnClose={close} />);
  for (let second = 0; second < SECONDS; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
}

beforeEach(async () => {
  jest.useFakeTimers();
  resetStore(tutorialStore);
  // The flag lies in storage, which resetting the store does not clear.
  await forget('firstInstallDashboard');
});
afterEach(() => jest.useRealTimers());

test('greets by name, then shows the picture, which can be put away', async () => {
  loginStore.name = 'Dewi';
  const seen = render(<Tutorial tutorialVisible />);
  // Enough for the read of the flag to settle and the first sentence to start.
  await act(() => jest.advanceTimersByTimeAsync(100));
  screen.getByText('Hi, Dewi');
  expect(tutorialStore.onTutorial).toBe(true);
  seen.unmount();
  await play();
  fireEvent.press(screen.getByText('SAYA MENGERTI'));
  expect(close).toHaveBeenCalledTimes(1);
});

test('plays once on a phone', async () => {
  // The tutorial tests just whether a value is there, so the word itself does not matter.
  await keep('firstInstallDashboard', 'notFirst');
  await play();
  expect(tutorialStore.onTutorial).toBe(false);
  expect(screen.queryByText('SAYA MENGERTI')).toBeNull();
});

// The two balances lie on either side of the limit, at 12 and 13 digits; the badge's amount comes
// from the other store.
test.each([
  ['999999999999', null],
  ['1000000000000', 'Rp. 350.000'],
])('a balance of %s gets the badge %s', (lenderBalance, badge) => {
  dashboardStore.lenderBalance = lenderBalance;
  onBoardingBorrowerStore.saldoVA = 350_000;
  render(<HiddenAvailableCash />);
  const link = screen.queryByText('Detil');
  expect(link === null).toBe(badge === null);
  if (link) fireEvent.press(link);
  if (badge) screen.getByText(badge);
});
