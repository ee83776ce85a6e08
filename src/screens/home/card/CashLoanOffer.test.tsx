/*
 * Tests the offer through LoanCard, with the standing loaded as in the app, by reading the
 * button's words and counting the ticked steps. Each test opens an account, changes its progress
 * or the server's answer, and restarts to see what outlives the memory.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { forgetInMemory } from '../../../core/personalData';
import { hasBegun, restoreProgress, triedOut } from '../../../features/cashLoan/progress';
import { loadStanding } from '../../../features/standing/loadStanding';
import { Endpoints } from '../../../network/endpoints';
import { answer, begin } from '../../../testApp';
import { LoanCard } from './LoanCard';

/** The app is closed and opened again. */
async function restart(account: string) {
  // Unmounted first, so no mounted card reacts while the memory is emptied.
  screen.unmount();
  forgetInMemory();
  await open(account);
}

/**
 * Progress and standing are both awaited before drawing, so the card starts from known answers.
 */
async function open(account: string) {
  await begin(account, 11);
  await restoreProgress();
  await loadStanding();
  render(<LoanCard menuIsOpen={async () => true} />);
}

const offers = (button: string, done: number) =>
  waitFor(() => {
    // getByRole fails on two buttons as well as on none, so this also holds the card to a single
    // one.
    expect(screen.getByRole('button')).toHaveTextContent(button);
    expect(screen.queryAllByRole('img', { name: 'Selesai' })).toHaveLength(done);
  });

// Trying out leaves the count at 0; only hasBegun moves it to 1, and the restart must keep it.
test('the offer says what follows: the costs, until the server has some of his data', async () => {
  await open('12');
  await offers('Lihat biaya', 0);
  await act(triedOut);
  await offers('Lihat biaya', 0);
  act(hasBegun);
  await offers('Lengkapi data', 1);
  await restart('12');
  await offers('Lengkapi data', 1);
});

// The first opening shows the card of a loan in process, which records the data as handed in. That
// is why two steps are still done once the process is EMPTY.
test('whose application is no longer in process chooses his loan now', async () => {
  await open('06');
  await screen.findByRole('button', { name: 'Bantuan' });
  await answer(Endpoints.DASHBOARD_CHECK_LOAN_PROCESS, { responseStatus: 'EMPTY' });
  await restart('06');
  await offers('Pilih pinjaman', 2);
});
