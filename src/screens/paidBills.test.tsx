/*
 * Follows a borrower from a bill to his bank and back. `pay` settles the bill on the backend
 * alone, so the app learns of it when it next asks: on coming to the foreground, by "Muat ulang"
 * or through `loadStanding`. The page of the bill then leads home, and the home says that the
 * payment has come. Both rest on the bill he opened and on the bills in `standingStore`; where an
 * answer is late, refused or lost, the amount stays, with its date where it may be old. Payments
 * and faults are therefore set before the return that asks.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { closeConfirmation, tell } from '../core/dialogs';
import { gates } from '../core/navigation/gates';
import { NavigationService } from '../core/navigation/navigationService';
import { forgetInMemory } from '../core/personalData';
import { loginStore } from '../core/stores/loginStore';
import { modalStore } from '../core/stores/modalStore';
import { netInfoStore } from '../core/stores/netInfoStore';
import { locked, pinAccepted } from '../core/stores/statusUserStore';
import { isChosenPaid } from '../features/standing/chosenBill';
import { restoreStanding } from '../features/standing/lastStanding';
import { loadStanding } from '../features/standing/loadStanding';
import { standing, standingStore } from '../features/standing/standingStore';
import { Endpoints as E } from '../network/endpoints';
import { comeFromBeside, comeToForeground, goToBackground } from '../platform/device/appState.sim';
import { backend, begin, fault, forgetMoves, moves, press, renderOnTop } from '../testApp';
import { LoanCard } from './home/card/LoanCard';
import { HowToPayBankOption } from './repayment/HowToPayBankOption';
import { HowToPayListLoan } from './repayment/HowToPayListLoan';

const telephone = '081200000014';
const pay = () => backend.control('pay', { telephone });
const busy = { responseStatus: 'FAILED', responseMessage: 'Server sibuk' };
const DAY = 24 * 60 * 60_000;
const BILLS = E.BORROWER_HOW_TO_PAY_LIST_DASHBOARD;

const Home = () => <LoanCard menuIsOpen={async () => true} />;
/**
 * Long enough for an ordinary answer, but not for those held for 1000 ms or more, so after it a
 * delayed question is still open.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 300)));

beforeEach(async () => {
  netInfoStore.isOnline = true;
  await begin('14', 11);
});

/**
 * Not wrapped in `act` itself: the callers do that, or hand it to `cover`.
 */
function comeBack() {
  goToBackground();
  comeToForeground();
}

/** From the home to the page where the most urgent bill is paid. Gives what covers it for a while. */
async function openBill(learn = loadStanding) {
  // The home needs its bills before it can offer "Bayar". A test may pass its own `learn` to set a
  // fault between this first answer and what the page asks later.
  await learn();
  render(<Home />);
  await press('Bayar');
  await waitFor(() => expect(moves()).toEqual(['HOW_TO_PAY_BANK_OPTION']));
  // Takes the home away, so that it can't react in place of the page.
  screen.unmount();
  return openPage();
}

/** The same from "Cara Bayar". */
async function openFromList() {
  render(<HowToPayListLoan />);
  await press(/Pedagang Pulsa/);
  screen.unmount();
  return openPage();
}

/**
 * Expects the bill to be chosen already. Earlier moves are dropped, so `moves()` holds what the
 * page itself does, and the scenes name it as the one above the home.
 */
async function openPage() {
  forgetMoves();
  jest.spyOn(NavigationService, 'scenes').mockReturnValue(['DashboardBorrower', 'HowToPayBankOption']);
  const cover = renderOnTop(<HowToPayBankOption />);
  await screen.findByText('Teller');
  return cover;
}

describe('he has paid in his bank’s app', () => {
  const isLedHome = () => waitFor(() => expect(moves()).toEqual(['DASHBOARD_BORROWER']));

  test('and is led home, also when he was quicker to open a guide', async () => {
    const cover = await openBill();
    await pay();
    act(comeBack);
    await isLedHome();
    forgetMoves();
    // The first move came too late, as a guide lay over the page by then. Once the guide is gone
    // the page must lead home again.
    cover();
    await isLedHome();
  });

  test.each([
    ['a guide: the home opens behind it', comeBack],
    ['a guide from a window beside the app: so it does', comeFromBeside],
  ])('and comes back to %s', async (_where, comesBack) => {
    const cover = await openBill();
    await pay();
    // The return happens while the page is covered, and still has to lead home.
    cover(comesBack);
    await isLedHome();
  });

  test('and turns away again before the answer is there: the home opens when he looks', async () => {
    await openBill();
    await pay();
    act(comeBack);
    goToBackground();
    await settle();
    // The answer is there by now, but nobody is looking, so the move is kept for the next time he
    // comes to the foreground.
    expect(moves()).toEqual([]);
    act(comeToForeground);
    await isLedHome();
  });

  test.each([
    ['got no answer', () => fault(BILLS, 'drop', undefined, 2)],
    ['was refused one', () => fault(BILLS, 'answer', busy)],
  ])('and is led home from a bill of the list, too, when the home %s', async (_what, spoil) => {
    await spoil();
    await loadStanding();
    await openFromList();
    // A payment shows by the bill's absence from the home's list. The list must therefore have
    // named the bill once, among its three, before he pays.
    await waitFor(() => expect(standingStore.bills.value).toHaveLength(3));
    await pay();
    act(comeBack);
    await isLedHome();
  });

  const loseAll = (paths: string[]) => Promise.all(paths.map(path => fault(path, 'drop', undefined, 9)));
  // Either answer is enough to tell that the tapped bill is paid. With both lost nothing can be
  // told, so the page stays and shows the date of its amount.
  test.each<[when: string, spoil: () => unknown, isLed: boolean]>([
    ['is late', () => fault(E.BORROWER_HOW_TO_PAY_LIST, 'delay', 3000), true],
    ['gets lost', () => fault(E.BORROWER_HOW_TO_PAY_LIST, 'drop', undefined, 2), true],
    ['gets lost, and the home’s, too', () => loseAll([E.BORROWER_HOW_TO_PAY_LIST, BILLS]), false],
  ])('and taps its row, as the list’s answer %s', async (_when, spoil, isLed) => {
    await loadStanding();
    renderOnTop(<HowToPayListLoan />);
    await screen.findByText('Pedagang Pulsa');
    await pay();
    await spoil();
    act(comeBack);
    await settle();
    // The row is still there to tap, because the list hasn't heard of the payment.
    await press(/Pedagang Pulsa/);
    screen.unmount();
    await openPage();
    if (isLed) await isLedHome();
    else await screen.findByText(/^Data per /);
  });

  test('one bill of the list, which then has the others alone', async () => {
    renderOnTop(<HowToPayListLoan />);
    await screen.findByText('Pedagang Pulsa');
    await pay();
    act(comeBack);
    // Read before the answer: the old rows stay until new ones replace them, so the list doesn't
    // go blank.
    screen.getByText('Pedagang Pulsa');
    await waitFor(() => expect(screen.queryByText('Pedagang Pulsa')).toBeNull());
    screen.getByText('Kasviro');
  });
});

describe('the home says that his payment has come', () => {
  // False also while a different message is open, which is how the tests see that the notice waits
  // its turn.
  const isTold = () => modalStore.confirmationModal && modalStore.confirmationText === 'Pembayaran Anda sudah diterima';
  const openHome = () => {
    screen.unmount();
    render(<Home />);
  };
  const learn = () => act(loadStanding);

  test('once, after the PIN, and after what he reads just then', async () => {
    await openBill();
    await pay();
    await learn();
    await waitFor(() => expect(moves()).toEqual(['DASHBOARD_BORROWER']));
    // The page of the bill leads home without a word, and the notice is left to the home.
    expect(modalStore.confirmationModal).toBe(false);
    act(locked);
    openHome();
    expect(modalStore.confirmationModal).toBe(false);
    // One `act` for both, so the message is already there when the PIN opens the home, and the
    // notice has to wait behind it.
    act(() => {
      tell('Server sibuk');
      pinAccepted();
    });
    expect(isTold()).toBe(false);
    act(() => closeConfirmation());
    expect(isTold()).toBe(true);
    // The home asks for more than bills, and a busy server refuses.
    act(() => tell('Server sibuk'));
    // The refusal went in front of the notice. Closing it brings the notice back, since he hasn't
    // closed that one himself.
    act(() => closeConfirmation());
    expect(isTold()).toBe(true);
    // This closes the notice itself. After it neither a new home, nor another answer, nor a return
    // may open it again.
    act(() => closeConfirmation());
    expect(modalStore.confirmationModal).toBe(false);
    openHome();
    await learn();
    act(comeBack);
    expect(modalStore.confirmationModal).toBe(false);
  });

  test('also when he pays from there, out of sight, and owes nothing any more', async () => {
    await begin('04', 11);
    await openBill();
    openHome();
    await backend.control('pay', { telephone: '081200000004' });
    goToBackground();
    // The answer comes while the app is in the background. The notice waits until he can see it.
    await learn();
    expect(modalStore.confirmationModal).toBe(false);
    act(comeToForeground);
    expect(isTold()).toBe(true);
    screen.getByRole('button', { name: /^Pilih pinjaman/ });
  });

  test('on the next home, when he taps the bill before this one has heard of it', async () => {
    await loadStanding();
    render(<Home />);
    await press('Bayar');
    await pay();
    // The move is still on its way.
    await learn();
    // The bill counts as opened from the tap on, not from the moment its page appears.
    expect(isTold()).toBe(true);
    screen.unmount();
    // Rendered directly, as `openPage` would forget the first of the two moves expected here.
    renderOnTop(<HowToPayBankOption />);
    await waitFor(() => expect(moves()).toEqual(['HOW_TO_PAY_BANK_OPTION', 'DASHBOARD_BORROWER']));
    // The page that came up after all has taken the notice away unread, so the next home has to
    // show it once more.
    expect(modalStore.confirmationModal).toBe(false);
    openHome();
    expect(isTold()).toBe(true);
    act(() => closeConfirmation());
    openHome();
    expect(modalStore.confirmationModal).toBe(false);
  });

  test('also when the app was ended meanwhile, and not again after that', async () => {
    // Ends the app and starts it again: memory is emptied, and what was kept is restored before
    // the home asks. The wait at the start leaves time for the last state to be stored.
    const restart = async () => {
      await settle();
      screen.unmount();
      forgetInMemory();
      await begin('14', 11);
      await restoreStanding();
      render(<Home />);
      await learn();
    };
    // He is off to his bank before the page has heard anything.
    await openBill(async () => {
      await loadStanding();
      // Set after the first answer, so the page's own question is still open when the app ends.
      // What he opened must have been kept by then.
      await fault(BILLS, 'delay', 5000);
    });
    await restart();
    expect(isTold()).toBe(false);
    await pay();
    await restart();
    expect(isTold()).toBe(true);
    act(() => closeConfirmation());
    // That he has read the notice must outlast a restart, too.
    await restart();
    expect(isTold()).toBe(false);
  });

  // In each case the bill was opened, so the notice hangs on the answer alone. A refused or lost
  // answer is no proof of payment, and the payment of one borrower is not told to the next.
  test.each<[when: string, happens: () => unknown]>([
    ['nobody has paid', () => {}],
    ['the server refuses to say', () => fault(BILLS, 'answer', busy, 9)],
    ['the answer gets lost', () => fault(BILLS, 'drop', undefined, 9)],
    ['somebody else is here', async () => [await pay(), forgetInMemory(), await begin('04', 11)]],
  ])('and doesn’t when %s', async (_when, happens) => {
    await openBill();
    openHome();
    await happens();
    await learn();
    expect(isTold()).toBe(false);
  });

  test('again, when the server had named no bill by mistake and he pays now', async () => {
    await openBill();
    openHome();
    await fault(BILLS, 'answer', { responseStatus: 'SUCCESS', data: { data: [] } });
    // The first round gets the empty list, so 0 bills: the opened one is missing and the notice
    // comes, wrongly. The second gets all 3, so there is none. In the third he has paid, 2 are
    // left, and the notice must come again although it was closed before.
    for (const happens of [() => {}, () => {}, pay]) {
      await happens();
      await learn();
      expect(isTold()).toBe(standingStore.bills.value.length !== 3);
      act(() => closeConfirmation());
    }
  });

  test('nor of a bill that he hasn’t opened', async () => {
    await loadStanding();
    render(<Home />);
    await pay();
    await learn();
    // The next bill has taken the place of the paid one. That is all the home shows, as the paid
    // one was never opened.
    screen.getByText('Kasviro');
    expect(modalStore.confirmationModal).toBe(false);
  });
});

test('whoever has paid doesn’t wait for the check of a move before he leaves the bill', async () => {
  await openBill();
  // A check that never ends. Were the move to wait for it, the last expectation would find no
  // move.
  const check = jest.spyOn(gates, 'isHeldHere').mockReturnValue(new Promise(() => {}));
  await pay();
  act(comeBack);
  await waitFor(() => expect(isChosenPaid()).toBe(true));
  check.mockRestore();
  expect(moves()).toEqual(['DASHBOARD_BORROWER']);
});

describe('the page of a bill stays as it is', () => {
  // In none of these is it known, with the app open to him, that the bill is paid. The last two do
  // pay, but the lock is there before the page could act on it.
  test.each<[when: string, spoil: () => unknown]>([
    ['he has only copied the number', () => {}],
    ['the server is too busy to say', () => fault(BILLS, 'answer', busy, 9)],
    ['the answer gets lost', () => fault(BILLS, 'drop', undefined, 9)],
    ['he comes back to the PIN lock', async () => [await pay(), locked()]],
    ['the PIN lock is there before the answer', async () => [await pay(), act(comeBack), locked()]],
  ])('when %s', async (_when, spoil) => {
    await openBill();
    await spoil();
    act(comeBack);
    await settle();
    expect(moves()).toEqual([]);
    screen.getByText('Rp 1.029.334');
    expect(modalStore.confirmationModal).toBe(false);
  });

  test('when the home doesn’t know the bill, and the server is too busy to name one', async () => {
    await fault(BILLS, 'answer', busy, 9);
    await openFromList();
    act(comeBack);
    await settle();
    screen.getByText('Rp 1.029.334');
    screen.getByText(/^Data per /);
    expect(modalStore.confirmationModal).toBe(false);
    // He hasn't heard of the refusal, so the home mustn't take it for "nothing is owed".
    expect(standing()).toBe('failed');
  });
});

describe('an amount that may be old says so', () => {
  test('on the home and on its page, once the answer what he owes is late', async () => {
    await openBill();
    screen.unmount();
    renderOnTop(
      <>
        <Home />
        <HowToPayBankOption />
      </>,
    );
    // Lets the questions asked on rendering end, so that the delay meets the one asked on the
    // return.
    await settle();
    await fault(BILLS, 'delay', 5000);
    act(comeBack);
    await settle();
    // After 300 ms the amount is not yet called old; the date appears when the answer takes
    // longer.
    expect(screen.queryByText(/^Data per /)).toBeNull();
    // Two, one from the home and one from the page.
    await waitFor(() => expect(screen.getAllByText(/^Data per /)).toHaveLength(2));
    // The question is still open, so there is nothing to ask again.
    expect(screen.queryByText('Muat ulang')).toBeNull();
    await waitFor(() => expect(screen.queryByText(/^Data per /)).toBeNull());
  });

  test('when the question what he owes gets lost, and can be asked again', async () => {
    await openBill();
    expect(screen.queryByText(/^Data per /)).toBeNull();
    await fault(BILLS, 'drop', undefined, 2);
    act(comeBack);
    await screen.findByText(/^Data per /);
    await pay();
    // The button asks the same question as a return does, so a payment made meanwhile leads home
    // from here as well.
    await press('Muat ulang');
    await waitFor(() => expect(moves()).toEqual(['DASHBOARD_BORROWER']));
  });

  test.each([
    ['on the home', Home, () => fault(BILLS, 'delay', 1000)],
    [
      'on its page, where even the session is late',
      HowToPayBankOption,
      () => {
        loginStore.session = null;
        jest.spyOn(gates, 'renewSession').mockReturnValueOnce(new Promise(() => {}));
      },
    ],
  ])('while he asks again %s', async (_where, Page, slowDown) => {
    await openBill();
    screen.unmount();
    await fault(BILLS, 'drop', undefined, 2);
    await loadStanding();
    await fault(BILLS, 'drop', undefined, 2);
    renderOnTop(<Page />);
    // The question asked on rendering must have failed first. Otherwise the slowdown could meet
    // that one instead of the one from the button.
    await waitFor(() => expect(standingStore.bills.isAsked).toBe(false));
    await slowDown();
    await press('Muat ulang');
    screen.getByText(/^Data per /);
    // The date stays while the button goes, so he can't ask twice at once.
    expect(screen.queryByText('Muat ulang')).toBeNull();
  });

  // The bill was missing from the home's list before he paid, so its absence afterwards proves
  // nothing, and he isn't led away.
  test('when the home doesn’t list the bill, and so can’t tell whether he has paid it', async () => {
    await fault(BILLS, 'answer', { responseStatus: 'SUCCESS', data: { data: [] } }, 9);
    await openFromList();
    await pay();
    act(comeBack);
    await settle();
    screen.getByText(/^Data per /);
    expect(moves()).toEqual([]);
  });

  test('in the morning, until the answer is there', async () => {
    await openBill(async () => {
      await loadStanding();
      // Makes the answer a day old. The date must then be there at once, not just after the
      // question has taken long.
      standingStore.bills.knownAt -= DAY;
      await fault(BILLS, 'delay', 1000);
    });
    screen.getByText(/^Data per /);
    await waitFor(() => expect(screen.queryByText(/^Data per /)).toBeNull());
  });
});

test('a list that can’t be brought up to date keeps its rows, and says so itself', async () => {
  renderOnTop(<HowToPayListLoan />);
  await screen.findByText('Pedagang Pulsa');
  await fault(E.BORROWER_HOW_TO_PAY_LIST, 'answer', busy);
  act(comeBack);
  // The refusal is written on the page itself. The confirmation stays closed, and the rows remain
  // usable.
  await screen.findByText('Server sibuk');
  screen.getByText('Pedagang Pulsa');
  expect(modalStore.confirmationModal).toBe(false);
});

describe('the home', () => {
  test('names the loan of the bill', async () => {
    await loadStanding();
    render(<Home />);
    screen.getByText('Pedagang Pulsa');
    await pay();
    await act(loadStanding);
    screen.getByText('Kasviro');
  });

  test('shows a bill beside a loan in process', async () => {
    const process = { stastusActiveLoan: 'PROSES', stastusActiveLoanDesc1: 'Pinjaman Anda sedang diproses' };
    await fault(E.DASHBOARD_CHECK_LOAN_PROCESS, 'answer', { responseStatus: 'SUCCESS', data: process });
    await loadStanding();
    render(<Home />);
    screen.getByText('Pinjaman Anda sedang diproses');
    // All three bills count as others here, because the card itself is taken by the loan in
    // process.
    await press(/^3 tagihan lainnya/);
    await waitFor(() => expect(moves()).toEqual(['HOW_TO_PAY_LIST_LOAN']));
  });

  test('knows whoever has repaid the cash loan, also where he didn’t take it', async () => {
    await begin('04', 11);
    await loadStanding();
    render(<Home />);
    await backend.control('pay', { telephone: '081200000004' });
    await act(loadStanding);
    // With nothing owed the home offers loans again. He never opened the bill, so this rests on
    // the answer alone.
    screen.getByRole('button', { name: /^Pilih pinjaman/ });
  });
});
