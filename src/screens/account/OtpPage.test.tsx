/*
 * Runs the one-time code page against the test backend, starting from a session entry that an
 * earlier visit could have left. `reopen` writes that entry into `OTPStore` with a chosen age and
 * renders the page; the cases then compare the screen with what the backend has sent or received.
 * They cover reuse and expiry, the lock-out, the challenge letters, a clock set back and requests
 * without an answer.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { resetStore } from '../../core/createStore';
import { settings } from '../../core/settings';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { type OTPSessionEntry, OTPStore } from '../../features/otp/OTPStore';
import { OtpTypes } from '../../features/otp/OtpTypes';
import { Endpoints } from '../../network/endpoints';
import { backend, press } from '../../testApp';
import { OtpPage } from './OtpPage';

const TYPE = OtpTypes.OTP_REGISTER_BORROWER_CONST;
const PHONE = '081355501234';

// The store outlives a single case, so it is emptied first; otherwise an entry of the case before
// would count as an earlier visit.
beforeEach(async () => {
  resetStore(OTPStore);
  notificationStore.FCMtoken = 'token of this phone';
  borrowerStore.noHp = PHONE;
});

const accepted = jest.fn();

/** Opens the page on what an earlier visit has left, so many seconds ago. */
async function reopen(secondsAgo: number, left: Partial<OTPSessionEntry> = {}) {
  // The age is taken off the present time, and the result serves as reference number as well. A
  // negative age puts the start into the future, as after a clock was set back.
  const inTime = Date.now() - secondsAgo * 1000;
  OTPStore.data = [
    {
      type: TYPE,
      reffNumber: inTime,
      inTime,
      isOtpBorrowerReg: true,
      maxResendCode: 5,
      maxResendCodeDuration: 300,
      otpCodeLength: 4,
      otpValidDuration: 300,
      maxErrorOTP: 5,
      maxReuseOTP: 7200,
      otpTried: 0,
      otpTriedResend: 0,
      isInterval: true,
      isSend: true,
      handphone: PHONE,
      ...left,
    },
  ];
  render(<OtpPage tipe={TYPE} action={accepted} />);
  // Real time, not fake timers: what the page starts on mounting gets 200 ms to settle inside
  // `act` before a case looks at the screen.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
}

/**
 * The challenge is "RB" and four letters. Without it on the screen this gives undefined instead of
 * failing.
 */
const letters = () => screen.queryByText(/^RB[A-Za-z]{4}$/)?.props.children;
const codes = async () => (await backend.control('outbox')).map(({ code }: { code: string }) => code);

// The columns are name, age in seconds, changes to the entry, codes sent, wait shown, and whether
// a notice appears. A code valid for 300 s and 100 s old leaves 200 s, so 03:20; a lock-out of
// 7200 s leaves 7100 s, so 1:58:20. At 301 s and 7201 s the time is just over, and the new code
// starts again at 05:00.
test.each<[string, number, Partial<OTPSessionEntry>, number, string, isTold?: boolean]>([
  ['a code that still counts serves again', 100, {}, 0, '03:20'],
  ['a code whose time is over is replaced', 301, {}, 1, '05:00', true],
  ['a policy without reuse sends anew each time', 100, { isOtpBorrowerReg: false }, 1, '05:00'],
  ['a lock-out goes on and sends nothing', 100, { otpTried: 5 }, 0, '1:58:20'],
  ['a lock-out that ended meanwhile brings a new code', 7201, { otpTried: 5 }, 1, '05:00', true],
])('%s', async (_case, secondsAgo, left, sent, wait, isTold = false) => {
  await reopen(secondsAgo, left);
  expect(await codes()).toHaveLength(sent);
  expect(screen.queryByText(/^Kirim Ulang OTP tersisa/) !== null).toBe(isTold);
  if (isTold) await press('OK');
  // A second may pass meanwhile.
  const shown = (await screen.findByText(/Tersedia dalam/)).props.children;
  // Reads minutes and hours alike: "03:20" gives 3 * 60 + 20 = 200, and "1:58:20" gives (1 * 60 +
  // 58) * 60 + 20 = 7100.
  const seconds = (text: string) => text.split(':').reduce((total, part) => total * 60 + Number(part), 0);
  expect(seconds(wait) - seconds(shown.replace('Tersedia dalam ', ''))).toBeLessThanOrEqual(2);
  // Only a wait with hours is longer than five characters, and here that is the lock-out, during
  // which there must be no field for the code.
  expect(screen.queryByLabelText('Kode OTP') === null).toBe(wait.length > 5);
});

test('new letters show once a code was sent with them', async () => {
  const send = Endpoints.BORROWER_OTP_SENDV3;
  await backend.control('reset', { otpValidSeconds: 1 });
  await reopen(301);
  await press('OK');
  const first = letters();
  // Two faults are set and the second press has to succeed, so the first press must use up both.
  await backend.control('faults', { path: send, kind: 'status', value: 500, times: 2 });
  // Ages the entry beyond its 300 s. It runs inside `act` because the page observes the store and
  // draws itself again.
  act(() => {
    Object.assign(OTPStore.data[0] ?? {}, { inTime: Date.now() - 301_000 });
  });
  const again = async () => fireEvent.press(await screen.findByRole('button', { name: /kirim ulang OTP/i }));
  await again();
  await screen.findByText('Kode verifikasi belum terkirim ke nomor', undefined, { timeout: 6000 });
  // The sending failed, so the letters on the screen must still be those of the last code that
  // went out.
  expect(letters()).toBe(first);
  await again();
  await waitFor(() => expect(letters()).not.toBe(first));
  const requests = await backend.control(`requests?path=${send}`);
  // The letters shown must be the very ones that the last request carried.
  expect(requests.at(-1).request.challengeCharacter).toBe(letters());
}, 15_000);

test('the wait goes on after the clock was set back', async () => {
  // The entry starts an hour ahead of the clock. Counted plainly, 300 + 3600 s would remain; the
  // page must show just under five minutes instead.
  await reopen(-3600);
  await screen.findByText(/^Tersedia dalam 04:5/);
});

test.each([
  ['for a code whose time is over', 301, {}],
  ['after a lock-out', 7201, { otpTried: 5 }],
])(
  'a request without an answer ends the spinner, and another one can be made: %s',
  async (_case, secondsAgo, left) => {
    // The delay has to outlast the 200 ms in `reopen`, since the sending text is then looked up at
    // once, without waiting for it.
    jest.replaceProperty(settings as { retryDelay: number }, 'retryDelay', 1000);
    await backend.control('faults', { path: Endpoints.BORROWER_OTP_SENDV3, kind: 'drop', times: 2 });
    await reopen(secondsAgo, left);
    screen.getByText('Mengirim kode verifikasi ke nomor');
    await screen.findByText('Kode verifikasi belum terkirim ke nomor', undefined, { timeout: 6000 });
    fireEvent.press(screen.getByRole('button', { name: /kirim ulang OTP/ }));
    await screen.findByText('Kode verifikasi telah di kirim ke nomor');

    const [code] = await codes();
    fireEvent.changeText(screen.getByLabelText('Kode OTP'), code);
    // Zero is the index of the only entry in the store, which the page passes to its `action`.
    await waitFor(() => expect(accepted).toHaveBeenCalledWith(0));
    await waitFor(() => expect(screen.getByLabelText('Kode OTP').props.value).toBe(''));
  },
  15_000,
);
