/*
 * Plays what happens when one account follows another on the same phone, or when one person leaves
 * at the lock and returns. The first account goes by a forced logout, by the profile's button or
 * by changing the account at the lock; then the second signs in, and nothing of the first may hold
 * him up or show. What the screen can't tell, such as which account the server has bound to the
 * phone, `expectTold` reads from the requests that the back end has recorded.
 */
import { Endpoints } from '../src/network/endpoints';
import { choice, go, home, logOut, pinLock, signInToHome, signInToLock } from './journey';
import { borrower, enterPin, fill, press, signIn } from './steps';
import { type Backend, phoneStory, type Stage, story } from './story';

/** Owes Rp 2.180.000; the usual borrower owes nothing. */
const next = { ...borrower, telephone: '081200000004' };
/**
 * `next` copies the PIN of `borrower`, so both accounts can play the same change from 123456 to
 * this one.
 */
const newPin = '246810';

/** Waits until the server has been told about this phone and an account. */
async function expectTold(backend: Backend, path: string, telephone: string) {
  // Fifty looks with 100 ms between them: it gives up after some five seconds, plus the time of
  // the calls.
  for (let looks = 0; looks < 50; looks++) {
    const told = await backend.control<{ request: { phoneNumber: string } }[]>(`requests?path=${path}`);
    if (told.some(({ request }) => request.phoneNumber === telephone)) return;
    await new Promise(again => setTimeout(again, 100));
  }
  throw new Error(`nothing about ${telephone} came to ${path}`);
}

/** The server takes the account from this phone, whatever is under way. */
async function loseAccount({ page, backend }: Stage) {
  await backend.control('push', { type: 'FORCE_LOGOUT', title: 'Keluar', body: 'Anda keluar' });
  await choice(page).waitFor();
}

/**
 * Returns after the last digit, not once the home is there; callers wait for what they need.
 */
async function signInAs({ page }: Stage, account: typeof borrower) {
  await go(page, 'SIGN_IN');
  await signIn(page, account);
  await enterPin(page, account.pin);
}

story('two people: loads and a change of the first that hang hold nothing up for the second', async stage => {
  const { page, backend } = stage;
  const slow = [Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, Endpoints.CHANGE_PIN_ENCRYPT3, Endpoints.USERINFO3];
  await signInToHome(stage);
  await page.reload();
  // Set only after the sign-in, which therefore isn't slowed; the home below has to appear while
  // these answers are a minute late.
  for (const path of slow) await backend.control('faults', { path, kind: 'delay', value: 60_000 });
  const changed = page.waitForRequest(request => request.url().endsWith(Endpoints.CHANGE_PIN_ENCRYPT3));
  await enterPin(page);
  await home(page).waitFor();
  const changePin = async () => {
    await go(page, 'CHANGE_PIN');
    await fill(page, 'PIN Lama', borrower.pin);
    await fill(page, 'PIN Baru', newPin);
    await fill(page, 'Konfirmasi PIN Baru', newPin);
    await press(page, 'SELANJUTNYA');
  };
  await changePin();
  // Resolves when the request is sent, not when it is answered, so the account is lost in the
  // middle of the change.
  await changed;
  await loseAccount(stage);

  await signInAs(stage, next);
  // Only the second account owes this sum, so it proves that his own data has arrived.
  await page.getByText('Rp 2.180.000').waitFor();
  await changePin();
  await page.getByText('PIN Anda berhasil diubah').waitFor();
  await expectTold(backend, Endpoints.DEVICE_INSERT, next.telephone);
});

story('two people: the second finds neither notices nor the message switch of the first', async stage => {
  const { page, backend } = stage;
  const messages = page.getByRole('switch', { name: 'Notifikasi Pesan' });
  await signInToHome(stage);
  await go(page, 'PROFILE');
  await messages.click();
  await press(page, 'Keluar');
  await press(page, 'Ya');
  await choice(page).waitFor();
  await signInAs(stage, next);
  await home(page).waitFor();
  await expectTold(backend, Endpoints.DEVICE_INACTIVE, borrower.telephone);
  await go(page, 'PROFILE');
  await messages.waitFor();
  // `isChecked` looks once; the pause leaves time for a setting that is applied late.
  await page.waitForTimeout(200);
  if (!(await messages.isChecked())) throw new Error('his messages are off');
});

phoneStory('two people: the lock says whose PIN it wants, and without a line the account stays', async stage => {
  const { page, context } = stage;
  await signInToHome(stage);
  await go(page, 'PROFILE');
  await press(page, 'Keluar');
  await press(page, 'Ya');
  await choice(page).waitFor();
  await press(page, 'Masuk');
  // The lock shows the first four and last three digits: 081200000003 becomes 0812…003.
  await page.getByText('0812…003').waitFor();

  await context.setOffline(true);
  await press(page, 'Ganti Akun');
  await page.getByRole('dialog').getByText('Anda tidak terhubung internet').waitFor();
  await press(page, 'Ok');
  await context.setOffline(false);
  // The failed attempt must leave the first account at the lock.
  await page.getByText('0812…003').waitFor();
  // A button takes one press a second.
  await page.waitForTimeout(1000);
  await press(page, 'Ganti Akun');
  await press(page, 'Ya');
  await choice(page).waitFor();

  await go(page, 'SIGN_IN');
  await signIn(page, next);
  await pinLock(page).waitFor();
  await page.getByText('0812…004').waitFor();
});

story('who leaves at the lock of his first sign-in and comes back is bound to the phone all the same', async stage => {
  const { page, backend } = stage;
  await signInToLock(stage);
  // His PIN has not been typed yet, so the binding checked below must come from the second visit
  // or survive the first.
  await logOut(page);
  await press(page, 'Masuk');
  await enterPin(page);
  await home(page).waitFor();
  await expectTold(backend, Endpoints.DEVICE_INSERT, borrower.telephone);
});
