/*
 * Checks how a session ends, is locked or is taken up again, and what of the account stays on the
 * phone each time. The stories bring the app to its lock or its home, then provoke the event
 * through wrong PINs, a second browser context or the backend's `control` calls. Such a call has
 * to come before the request or the sign-in that it is to affect. The outcome is read from what
 * the page shows, often the sign-in choice, the lock or the home, and from what `remains` or
 * `stored` finds.
 */
import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import {
  choice,
  go,
  home,
  logOut,
  pinLock,
  reaches,
  remains,
  restart,
  signInToHome,
  signInToLock,
  stored,
} from './journey';
import { borrower, enterPin, newcomer, photograph, press, tapOutside } from './steps';
import { phoneStory, story } from './story';

phoneStory('three wrong PINs block it: the message can only be accepted, and signs out', async stage => {
  const { page } = stage;
  await signInToLock(stage);
  // The first two refusals are messages that let him try again. The third PIN is entered outside
  // the loop because its message is put to the test before it is accepted.
  for (let tries = 0; tries < 2; tries++) {
    await enterPin(page, '111111');
    await press(page, 'Ok');
  }
  await enterPin(page, '111111');
  await page.getByRole('button', { name: 'Ok' }).waitFor();
  // Neither the tap nor Escape may close the message: if one did, the "Ok" below would not be
  // found and the story would fail.
  await tapOutside(page);
  await page.keyboard.press('Escape');
  await press(page, 'Ok');
  await choice(page).waitFor();
  const left = await remains(page);
  if (left.length) throw new Error(`still stored: ${left}`);
});

phoneStory('the session runs out while a form is open: the lock, then the same form', async stage => {
  const { page, backend } = stage;
  // Set before the sign-in, so that the session under test is a short one. The time must still
  // suffice to open the form and type the address before the lock comes.
  await backend.control('reset', { sessionSeconds: 12 });
  await signInToHome(stage);
  await go(page, 'CHANGE_EMAIL');
  const email = page.getByRole('textbox').first();
  await email.fill('baru@contoh.id');
  // The one of the sign-in slides away first.
  await pinLock(page).waitFor({ state: 'hidden' });
  await pinLock(page).waitFor();
  // The back actions of the covered form are deaf.
  for (let press = 0; press < 2; press++) await page.keyboard.press('Escape');
  if (await email.isVisible()) throw new Error('the form shows while the app is locked');
  await enterPin(page);
  await email.waitFor();
  // The field being back is not enough. A form built anew behind the lock would show it too, but
  // empty.
  if ((await email.inputValue()) !== 'baru@contoh.id') throw new Error('the form has lost what was typed');
});

story('a sign-in on another phone ends this one with a message', async stage => {
  const { page, context, backend } = stage;
  await signInToHome(stage);
  // A new context shares neither storage nor cookies with the first, so the app in it behaves like
  // another phone. `browser()` can give null, which the next line turns into a clear error.
  const other = await context.browser()?.newContext({ viewport: { width: 360, height: 740 } });
  if (!other) throw new Error('no browser');
  const otherPage = await other.newPage();
  // The copied stage swaps only the page and the way to open it. The backend stays the same, and
  // that is what lets the second sign-in affect the first phone. `void` drops the response that
  // `goto` gives.
  await signInToLock({ ...stage, page: otherPage, open: async () => void (await otherPage.goto(backend.url)) });
  await go(page, 'PROFILE');
  await page.getByText('Anda sudah login di perangkat lain').waitFor();
  await press(page, 'Ok');
  await choice(page).waitFor();
  await other.close();
});

phoneStory('an account that another phone has taken is given up after a restart, too', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage);
  const value = { responseStatus: 'FORCE_SIGN_IN', responseMessage: 'Anda sudah login di perangkat lain' };
  // The high `times` keeps the answer the same however often the restarted app asks, so no later
  // check can contradict the first. The message awaited below comes from the same object.
  await backend.control('faults', { path: Endpoints.SINGLE_LOGIN_CHECKING, kind: 'answer', value, times: 99 });
  await restart(stage);
  await page.getByText(value.responseMessage).waitFor();
  await press(page, 'Ok');
  await choice(page).waitFor();
});

story('a forced logout by push message, in the middle of a request, leaves nothing behind', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage);
  // The three seconds open the gap into which the push has to fall, after the request has left and
  // before its answer is back.
  await backend.control('faults', { path: Endpoints.USERINFO3, kind: 'delay', value: 3000 });
  await page.reload();
  await enterPin(page);
  // Begins to listen before the push and is awaited only after it. Awaited here, it would let the
  // answer in first, and the logout would no longer come in the middle of a request.
  const answered = page.waitForResponse(response => response.url().endsWith(Endpoints.USERINFO3));
  await page.waitForRequest(request => request.url().endsWith(Endpoints.USERINFO3));
  await backend.control('push', {
    type: 'FORCE_LOGOUT',
    title: 'Keluar',
    body: 'Anda keluar',
    big_picture: 'https://nowhere.invalid/x.png',
    has_picture: true,
  });
  await choice(page).waitFor();
  await answered;
  // The late answer gets half a second to store something or to change the page. Checked at once,
  // the storage could be empty merely because the app had not yet handled it.
  await page.waitForTimeout(500);
  const left = await remains(page);
  if (left.length) throw new Error(`still stored: ${left}`);
  if (await home(page).isVisible()) throw new Error('the late answer has brought the home back');
  // A fresh start must come to the choice as well, which shows that nothing stored brings the
  // account back.
  await page.reload();
  await choice(page).waitFor();
});

/** Each opens something above a page, and gives it. */
const overlays = {
  async 'the enlarged ID card'(page: Page) {
    // The two lines use the same label: the first takes the photo, the second presses it to
    // enlarge it. The button "Tutup" then stands for the whole overlay.
    await photograph(page, 'Foto KTP');
    await press(page, 'Foto KTP');
    return page.getByRole('button', { name: 'Tutup', exact: true });
  },
  async "a form's message"(page: Page) {
    // Nothing has been photographed on this page yet, so going on brings up the message whose
    // button is returned.
    await press(page, 'SELANJUTNYA');
    return page.getByRole('button', { name: 'Ok', exact: true });
  },
};
// The key becomes part of the story's title, and a new entry in `overlays` gets its own story
// without further code.
for (const [name, open] of Object.entries(overlays)) {
  story(`a forced logout takes ${name} away, in an app that has never locked over a page`, async stage => {
    const { page, backend } = stage;
    await signInToHome(stage, newcomer);
    await go(page, 'REGISTRATION_PHOTOS_UPLOAD');
    const overlay = await open(page);
    await overlay.waitFor();
    await backend.control('push', { type: 'FORCE_LOGOUT', title: 'Keluar', body: 'Anda keluar' });
    await choice(page).waitFor();
    // The choice may already be in the page while the overlay still lies above it, so its
    // disappearance is awaited separately and with a limit of its own.
    await overlay.waitFor({ state: 'hidden', timeout: 5000 });
  });
}

phoneStory('signing out for now keeps the account behind its PIN; changing the account forgets it', async stage => {
  const { page } = stage;
  await signInToLock(stage);
  await logOut(page);
  // The account is still known here, so the way to its dashboard ends at the lock. Only "Ganti
  // Akun" with its "Ya" makes `remains` come back empty.
  await go(page, 'DASHBOARD_BORROWER');
  await pinLock(page).waitFor();
  await press(page, 'Ganti Akun');
  await press(page, 'Ya');
  await choice(page).waitFor();
  if ((await remains(page)).length) throw new Error(`${borrower.telephone} is still stored`);
});

phoneStory('after signing out for now, a session that has ended keeps nobody from signing up', async stage => {
  const { page, backend } = stage;
  await signInToLock(stage);
  await logOut(page);
  const value = { responseStatus: 'EXPKELVO45', responseMessage: 'EXPKELVO45' };
  // Set after the sign-out, so that the sign-in above is not hit by the answer that the session
  // has ended.
  await backend.control('faults', { path: Endpoints.STATUS_MENU, kind: 'answer', value });
  await press(page, 'Daftar');
  await reaches(page, 'CAMERAV2');
  // The account is still there, behind its PIN.
  await go(page, 'USERS_PAGE');
  await press(page, 'Masuk');
  // The PIN alone has to suffice here: a login form instead would mean that the ended session had
  // cost him the account.
  await enterPin(page);
  await home(page).waitFor();
});

story(
  'asked to sign in again: who turns back passes his PIN and is home; who goes on finds his number there',
  async stage => {
    const { page, backend } = stage;
    const value = { responseStatus: 'FAILED', responseMessage: 'Server sedang sibuk' };
    // Both requests are refused before the sign-in begins, which leads to the stored mark that the
    // loop below waits for.
    for (const path of [Endpoints.Mervani, Endpoints.VALIDATION_PASSWORD_IS_MATCH])
      await backend.control('faults', { path, kind: 'answer', value });
    await signInToHome(stage);
    // The reload must not come earlier, since the question after it depends on what has been
    // stored by then.
    while (!(await stored(page)).refusedPassword) await page.waitForTimeout(100);
    await page.reload();
    await enterPin(page);
    await page.getByText(/Masuk lagi sekarang/).waitFor();
    await press(page, 'Ya');
    const phone = await page.getByLabel('Nomor Handphone', { exact: true }).inputValue();
    // The field may show the number in groups, so blanks are taken out first: "0812 3456" is
    // compared as "08123456".
    if (phone.replaceAll(' ', '') !== borrower.telephone) throw new Error(`the login knows "${phone}"`);
    await page.keyboard.press('Escape');
    await choice(page).waitFor();
    await press(page, 'Masuk');
    await enterPin(page);
    await home(page).waitFor();
  },
);

story('push messages are shown, and those about new loans counted in one', async ({ page, backend, open }) => {
  // As text: what the test runner adds to compiled functions isn't known to the page.
  await page.addInitScript(`
    globalThis.shown = [];
    globalThis.Notification = function (title, { body, tag }) { shown.push([tag, title, body].join(' ')); };
    Notification.permission = 'granted';
  `);
  // An init script takes effect only on pages loaded after it was added, so the app is opened here
  // and not before. The replaced `Notification` then records each message as one line of tag,
  // title and text.
  await open();
  await press(page, 'Setuju');
  const loan = { type: 'EXPLORE_LOANS', title: 'Pinjaman', body: 'baru', date: Date.now() };
  await backend.control('push', loan);
  // The second push waits until the first is shown. It is the very same message, yet the app must
  // now answer with a count of two under the same tag.
  await page.waitForFunction('shown.length === 1');
  await backend.control('push', loan);
  await page.waitForFunction('shown[1] === "EXPLORE_LOANS Pinjaman Terdapat 2 pinjaman baru. Danai sekarang!"');
});
