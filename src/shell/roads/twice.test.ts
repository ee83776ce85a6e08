/*
 * Plays whole applications through the rendered app, spoils or delays the answer to the submit,
 * and then tries to file again. The helpers build on one another: `fill` starts a fresh borrower
 * and completes the form, `fileInVain` sends it and loses the answer, and `fileSlowly` sends it
 * and keeps the answer back until the test lets it go. What follows, such as a lock, a restart or
 * a look at the list, is judged by how many submits arrived and by what `doubtAbout` says.
 * Importing `search` also registers its `beforeEach`, so the tests here run on its fake clock with
 * the real navigator.
 */
import { act, cleanup, render } from '@testing-library/react-native';
import { createElement } from 'react';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { gates } from '../../core/navigation/gates';
import { NavigationService } from '../../core/navigation/navigationService';
import { forgetInMemory } from '../../core/personalData';
import { loginStore } from '../../core/stores/loginStore';
import { pinAccepted } from '../../core/stores/statusUserStore';
import { doubtAbout, type Filed } from '../../features/standing/doubts';
import { Endpoints } from '../../network/endpoints';
import { setConnection } from '../../platform/connection/connectivity.sim';
import { comeToForeground, goToBackground } from '../../platform/device/appState.sim';
import { device } from '../../platform/device/device';
import { pressHardwareBack } from '../../platform/keys/hardwareBack.sim';
import { fault, requests } from '../../testApp';
import { AppRoot } from '../AppRoot';
import {
  type Application,
  bankAccount,
  cashLoan,
  farmer,
  farmerLimit,
  firstLimit,
  increase,
  paylaterLoan,
  registration,
  traderLoan,
  upgrade,
} from './applications';
import { closeDialogs, go, goHome, press, seen, sees, settle } from './hand';
import { connect, Line, names } from './line';
import { begin, deeds, tryTo } from './search';

/* Nobody files anything twice without being asked, whatever lies between his two presses; and who has looked may. */

const farmerLoan = farmer(/Modal tanam/);
/**
 * The type demands an entry for every kind that can be in doubt, and the keys are what
 * `doubtAbout` is asked with.
 */
const kinds: Record<Filed, Application> = {
  loan: traderLoan,
  cashLoan,
  // Both begin at what the home offers.
  registration: { ...registration, open: async () => [await sees(/Lihat biaya/), await registration.open()] },
  upgrade: { ...upgrade, open: () => press('Naikkan limit Anda') },
  limit: firstLimit,
  increase,
  account: bankAccount,
};
/**
 * The loans that are looked for in the list of active loans, so the tests about that list run on
 * these.
 */
const loans = { trader: traderLoan, farmer: farmerLoan, paylater: paylaterLoan };
/**
 * The last two names are no kinds of `Filed`, they only title the tests. Tests that ask
 * `doubtAbout` by the key go through `kinds` instead.
 */
const all = Object.entries({ ...kinds, 'farmer’s loan': farmerLoan, 'paylater loan': paylaterLoan });

const UNKNOWN = /Kami belum tahu hasilnya/;
const WAIT = /Jangan ajukan lagi dulu/;
/**
 * Where he is told to look differs by application. The anchors keep other buttons out, such as
 * "Lihat biaya" or "Lihat produk lain".
 */
const LOOK = /^(Lihat (Pinjaman|beranda|produk)|Beranda)$/;

jest.setTimeout(120_000);

/**
 * Counts requests rather than effects, so a second submit shows even if it would have changed
 * nothing.
 */
const arrived = async ({ submit }: Application) => (await act(() => requests(Endpoints[submit]))).length;

/** Nothing but the first has arrived, and he is told to look for it. */
async function isToldToLook(road: Application) {
  // A second submit needs time to arrive. Counted before the app is at rest, it could be missed.
  await settle();
  expect(await arrived(road)).toBe(1);
  expect(seen()).toMatch(WAIT);
}

/** `lost`: the server has it; `cut`: it hasn't. He can't tell one from the other. */
async function fileInVain(road: Application, kind: 'lost' | 'cut' = 'lost') {
  // Filling comes first because it goes through `begin`, which resets the backend and connects a
  // new line. The fault has to be in place after that and before the send.
  await fill(road);
  await fault(Endpoints[road.submit], kind);
  // The app would find out by itself.
  if (road === kinds.registration) await fault(Endpoints.DASHBOARD_CHECK_LOAN_PROCESS, 'drop', undefined, 2);
  await road.send();
  await sees(UNKNOWN);
}

/**
 * Stops just before the send. The `fill` taken from the application hides this function inside the
 * body, and is optional: some forms have nothing to type.
 */
async function fill({ account, open, fill }: Application) {
  await begin(account);
  await goHome();
  await open();
  await fill?.();
}

async function back() {
  act(() => void pressHardwareBack());
  await settle();
}
/**
 * Goes back only if the message is there. Without the check the same key press would leave the
 * form below it.
 */
const closeMessage = async () => UNKNOWN.test(seen()) && back();

/** Holds the next answer of an endpoint back; gives what lets it through. */
function hold(name: keyof typeof Endpoints) {
  // A question is written as the endpoint's name and a count, the form that `firstAndLast` in
  // search.ts splits at the space. Call this after `begin`, which connects a line of its own, and
  // before the step that asks.
  const line = new Line(`${names.get(Endpoints[name])} 1`);
  connect(line);
  return async () => {
    // Fails if nothing was held back, so a test can't pass because its question was never asked.
    expect(line.holds).toBe(true);
    line.release();
    await settle();
  };
}

async function lock() {
  act(gates.lock);
  await settle();
}
async function enterPin() {
  for (const digit of '123456') await press(digit);
  await settle();
}

/**
 * With the clock at 12:00:00.000 the last login lies at 11:59:59.999, and a session of 1 ms has
 * just run out. This alone locks nothing: the tests let an answer arrive or the app come back
 * afterwards.
 */
const endSessionTime = () => Object.assign(loginStore, { sessionTimeInMilliseconds: 1, lastLoginDate: Date.now() - 1 });

/** Sends the form on a slow line; gives what lets its success through. */
async function fileSlowly(road: Application) {
  // The line must be held between filling and sending: earlier, `begin` would replace it, and
  // later the submit would already be gone.
  await fill(road);
  const release = hold(road.submit);
  await road.send();
  await settle();
  return release;
}

/**
 * Goes offline first and lets the app notice, since it is the change that counts as coming back.
 */
async function reconnect() {
  for (const connected of [false, true]) {
    act(() => setConnection({ connected, type: connected ? 'wifi' : 'none' }));
    await settle();
  }
}

/**
 * Ends and starts the app for the same borrower on the same backend, so `arrived` goes on counting
 * from before.
 */
async function restart() {
  // Read before the memory is cleared, which the store belongs to.
  const telephone = String(loginStore.telephone);
  cleanup();
  // Unlike `forgetPerson` in `begin`, this is meant for memory alone: a doubt has to outlive the
  // restart for the next form to know of it.
  forgetInMemory();
  comeToForeground();
  await signInToTestBackend(telephone, await device.id());
  render(createElement(AppRoot));
  await settle();
  await goHome();
}

/** By the back key to the home that lay below, or as far as it leads. */
async function backHome() {
  await closeMessage();
  // Six presses are the limit, so a screen that doesn't let go ends the loop instead of hanging
  // the test.
  for (let presses = 0; presses < 6 && NavigationService.scenes().length > 1; presses++) await back();
}

/** Opens the form anew and sends it, past every message, as far as the app lets him. */
const sendAnew = ({ open, fill, send }: Application) =>
  tryTo(async () => {
    // Being stuck on the way is a result here, not a failure: `tryTo` gives its message, and
    // undefined if the send was reached. The callers judge by what arrived.
    await open();
    await settle();
    await closeMessage();
    await fill?.();
    await send();
  });

describe.each(all)('%s, whose answer is lost', (_kind, road) => {
  test.each<[string, () => Promise<unknown>]>([
    ['the line comes back', reconnect],
    ['the PIN is asked for', async () => [await lock(), await enterPin()]],
  ])('%s: one more press on the form sends nothing, and tells him to look', async (_what, follows) => {
    // The message is closed before the press, so that it is the old form's own button that is
    // tried again.
    await fileInVain(road);
    await follows();
    await closeMessage();
    await road.send();
    await isToldToLook(road);
  });

  // Whether he gets stuck or reaches the button doesn't matter here. The count must stay at one
  // either way.
  test.each<[string, () => Promise<unknown>]>([
    ['after a restart', restart],
    ['after the line came back', async () => [await reconnect(), await backHome()]],
  ])('the form that he opens anew %s sends nothing unasked', async (_what, follows) => {
    await fileInVain(road);
    await follows();
    await sendAnew(road);
    await settle();
    expect(await arrived(road)).toBe(1);
  });

  test('who has looked, and not found it, is asked, and applies again', async () => {
    await fileInVain(road, 'cut');
    await press(LOOK);
    await settle();
    await goHome();
    // Having looked, he gets as far as the send, but still nothing is done: "Ajukan lagi" has to
    // be pressed first. As the first submit was cut off, the single deed at the end is the second
    // filing.
    expect(await sendAnew(road)).toBeUndefined();
    await settle();
    expect(await deeds()).toEqual([]);
    await press('Ajukan lagi');
    await sees(road.done);
    expect(await deeds()).toHaveLength(1);
  });
});

describe.each(Object.entries(loans))('the loan of a %s, whose answer is lost', (_name, road) => {
  // The list's answer arrives after he went back, so he never saw it. Both the form still open and
  // a new one must go on refusing.
  test('a list that he has left before it came ends nothing, for this form or a new one', async () => {
    await fileInVain(road);
    const release = hold('BORROWER_ACTIVE_LOAN_LIST');
    await press('Lihat Pinjaman');
    await settle();
    await back();
    await release();
    await closeMessage();
    await road.send();
    await settle();
    expect(await arrived(road)).toBe(1);

    await backHome();
    await goHome();
    await sendAnew(road);
    await isToldToLook(road);
  });

  test('who has seen it in the list may take another one, on a new form alone', async () => {
    await fileInVain(road);
    await press('Lihat Pinjaman');
    await settle();
    // The move that takes him home from the form waits for the server.
    const release = hold('SINGLE_LOGIN_CHECKING');
    await back();
    // Pressed while the old form is still there and its loan already seen. It must lead to the
    // list without a second submit; a new form then raises the count to 2.
    await road.send();
    await settle();
    await release();
    expect([await arrived(road), NavigationService.currentScene()]).toEqual([1, 'LoanActiveList']);

    await goHome();
    await road.open();
    await road.walk();
    expect(await arrived(road)).toBe(2);
  });
});

// The trader's loan is in doubt while the list is asked for from the farmer's product. Its answer
// comes when the trader's form is open again, and must not be taken for an answer about that one.
test('a late list of another product ends nothing', async () => {
  await fileInVain(traderLoan);
  await goHome();
  await farmerLoan.open();
  await farmerLoan.walk();
  await goHome();
  await farmerLoan.open();
  await settle();
  // Held only now, because the farmer's loan filed before may ask for the list itself.
  const release = hold('BORROWER_ACTIVE_LOAN_LIST');
  await go('LOAN_ACTIVE_LIST');
  await goHome();
  await traderLoan.open();
  await sees(UNKNOWN);
  await release();
  await closeMessage();
  await traderLoan.fill?.();
  await traderLoan.send();
  await isToldToLook(traderLoan);
});

// The answer arrives under the lock, so the doubt stays open until the PIN uncovers the list. No
// new question is needed then.
test('a list that has come behind the lock counts once he sees it', async () => {
  await fileInVain(traderLoan);
  const release = hold('BORROWER_ACTIVE_LOAN_LIST');
  await press('Lihat Pinjaman');
  await settle();
  await lock();
  await release();
  expect(await doubtAbout('loan')).toBe('open');
  await enterPin();
  expect(await doubtAbout('loan')).toBe('none');
});

test.each(['cashLoan', 'registration', 'upgrade'] as const)(
  '%s: what the home has loaded below the form counts once he is back there',
  async filed => {
    await fileInVain(kinds[filed]);
    // The home lies below the form and loads again with the line. That alone must not settle
    // anything while he can't see it.
    await reconnect();
    expect(await doubtAbout(filed)).toBe('open');
    await closeMessage();
    act(() => NavigationService.navigate('DashboardBorrower'));
    await settle();
    expect(await doubtAbout(filed)).toBe('none');
  },
);

// Here the PIN alone is not relied on: after it he goes home and opens the form again, and that
// visit ends the doubt.
test.each([
  ['limit', 'CHECK_STATUS_CREATE_LOAN_PEDAGANG_PULSA'],
  ['increase', 'BORROWER_CHECK_UPGRADE_PLAFON'],
] as const)('%s: what the server says of it behind the lock ends nothing', async (filed, question) => {
  await fileInVain(kinds[filed]);
  await press('Lihat produk');
  await goHome();
  const release = hold(question);
  await kinds[filed].open();
  await settle();
  await lock();
  await release();
  expect(await doubtAbout(filed, 12)).toBe('open');
  await enterPin();
  await goHome();
  await kinds[filed].open();
  await settle();
  expect(await doubtAbout(filed, 12)).toBe('none');
});

describe('after a success', () => {
  test.each([
    ['a trader’s loan', traderLoan, 'LoanActiveList'],
    ['a cash loan', cashLoan, 'DashboardBorrower'],
    ['a farmer’s limit', farmerLimit, 'CreateLoanAgriculture'],
  ])('the form of %s is spent, however he gets back to it', async (_what, road, place) => {
    await fill(road);
    await road.send();
    await sees(road.done);
    // Returns to the sent form without the back key, whose handling on the result page could lead
    // elsewhere. The press there must send nothing and lead to the place in the table.
    act(() => NavigationService.pop());
    await settle();
    await closeDialogs();
    await road.send();
    await settle();
    expect([await arrived(road), NavigationService.currentScene()]).toEqual([1, place]);
  });

  describe('that comes when the session’s time is over', () => {
    // The time runs out between the send and its answer, so the success finds the session over and
    // the PIN page comes before the result.
    beforeEach(async () => {
      const release = await fileSlowly(traderLoan);
      endSessionTime();
      await release();
      await sees(/VALIDASI PIN/);
    });

    test('he reads of it after the PIN, and nothing is in doubt', async () => {
      await enterPin();
      expect([NavigationService.currentScene(), await doubtAbout('loan')]).toEqual(['CreateLoanResult', 'none']);
      expect(seen()).not.toMatch(UNKNOWN);
    });

    // He never read the result, so the doubt must survive the restart although the server did
    // answer.
    test('who closes the app at the lock is told by the next form to look', async () => {
      await restart();
      await sendAnew(traderLoan);
      await isToldToLook(traderLoan);
    });
  });
});

describe('while he is in another app', () => {
  // Brings the app back even after a failed test, so that the next one doesn't begin in the
  // background.
  afterEach(() => act(comeToForeground));

  async function comesUnseen(release: () => Promise<void>) {
    act(goToBackground);
    await release();
  }
  async function comeBack() {
    act(comeToForeground);
    await settle();
  }
  // The time must be over before he returns, because returning is what brings up the PIN page.
  async function comeBackLate() {
    endSessionTime();
    await comeBack();
    await sees(/VALIDASI PIN/);
  }

  // The form is filled and sent in the foreground; only the answer arrives in the background.
  const successComes = async (road: Application) => comesUnseen(await fileSlowly(road));
  async function listComes(road: Application) {
    await fileInVain(road);
    const release = hold('BORROWER_ACTIVE_LOAN_LIST');
    await press('Lihat Pinjaman');
    await settle();
    await comesUnseen(release);
  }
  // Two answers go unseen: the success, and then the acceptance of the PIN that would have shown
  // it.
  async function pinIsAccepted(road: Application) {
    await successComes(road);
    await comeBackLate();
    const release = hold('VALIDATION_PIN');
    await enterPin();
    await comesUnseen(release);
  }

  type Return = [how: string, isBack: () => Promise<unknown>];
  const returns: Return[] = [
    ['soon', comeBack],
    ['after the PIN', async () => [await comeBackLate(), await enterPin()]],
  ];
  async function logOutAndIn() {
    await comeBackLate();
    // As the login screen would have kept it.
    loginStore.userType = 'B';
    for (const button of ['Log Out', 'Ya', 'Masuk']) await press(button);
    await enterPin();
  }

  describe.each(Object.entries(loans))('the loan of a %s', (_name, road) => {
    // `walk` gets stuck if a question stands in the way, so reaching 2 means that he wasn't asked.
    async function takesAnotherUnasked() {
      await goHome();
      await road.open();
      await road.walk();
      expect(await arrived(road)).toBe(2);
    }

    // In each case the app ends before he could read what had come, so the doubt has to hold.
    test.each([
      ['its success comes', successComes],
      ['the list with it comes', listComes],
      ['the PIN before its result is accepted', pinIsAccepted],
    ])('%s, and the phone ends the app: the next form tells him to look', async (_what, happens) => {
      await happens(road);
      await restart();
      await sendAnew(road);
      await isToldToLook(road);
    });

    test.each<Return>([...returns, ['by "Log Out" and "Masuk"', logOutAndIn]])(
      'its success comes: back %s, he reads of it, and may take another',
      async (_how, isBack) => {
        await successComes(road);
        await isBack();
        expect(seen()).toMatch(road.done);
        await takesAnotherUnasked();
      },
    );

    test.each(returns)('the list with it comes: back %s, he sees it, and may take another', async (_how, isBack) => {
      await listComes(road);
      await isBack();
      await takesAnotherUnasked();
    });
  });

  test.each(Object.entries(kinds))('%s: a success ends the doubt once he is back to read of it', async (kind, road) => {
    await successComes(road);
    // The answer has arrived but nobody has read it. Ending the doubt here would lose it if the
    // phone closed the app now.
    expect(await doubtAbout(kind as Filed)).not.toBe('none');
    await comeBack();
    expect(seen()).toMatch(road.done);
    expect(await doubtAbout(kind as Filed)).toBe('none');
  });

  test('a success waits for the PIN where Android makes the window anew, as for larger letters', async () => {
    await successComes(traderLoan);
    cleanup();
    // search.ts leaves `setImmediate` out of the fake clock, so this lets a real turn of the event
    // loop pass after the unmount.
    await new Promise(done => setImmediate(done));
    await comeBack();
    expect(await doubtAbout('loan')).toBe('open');
    // Nothing is rendered again, so there is no page to type the PIN on. Its acceptance is
    // reported directly.
    pinAccepted();
    await settle();
    expect(await doubtAbout('loan')).toBe('none');
  });

  test('a list that he comes back to after the session’s time ends nothing before the PIN', async () => {
    await listComes(traderLoan);
    await comeBackLate();
    expect(await doubtAbout('loan')).toBe('open');
  });

  test.each(returns)('what the home loads counts once he is back, %s', async (_how, isBack) => {
    await fileInVain(cashLoan);
    const release = hold('DASHBOARD_CHECK_LOAN_PROCESS');
    await press('Lihat beranda');
    await settle();
    await comesUnseen(release);
    expect(await doubtAbout('cashLoan')).toBe('open');
    await isBack();
    expect(await doubtAbout('cashLoan')).toBe('none');
  });
});
