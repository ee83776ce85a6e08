/*
 * These stories interrupt the app from outside: with two messages at once, overlapping permission
 * questions, a link from a mail, or a new window under the running app. They time the interruption
 * through spoiled phone services and back end faults, then check that the app still leads where it
 * should. The last block plays one story for each entry of starts, and in it a single session
 * passes through all of places.
 */
import type { Destination } from '../../src/core/navigation/screens';
import { Endpoints } from '../../src/network/endpoints';
import { go, home, openHome, orderData, pinLock, reaches, signInToHome } from '../journey';
import { enterPin, fill, openProduct, press, turn } from '../steps';
import { phoneStory, type Stage } from '../story';

phoneStory('two messages at once are both answered, and the next one is told, too', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage);
  const path = Endpoints.CHECK_USER_COMPANY;
  const data = { flag: 'True', notes: 'Cicilan dipotong dari gaji' };
  await backend.control('faults', { path, kind: 'answer', value: { responseStatus: 'SUCCESS', data } });
  await backend.control('faults', { path, kind: 'delay', value: 2000 });
  await backend.control('faults', { path: Endpoints.BORROWER_CHECK_UPGRADE_PLAFON, kind: 'drop', times: 2 });
  await openProduct(page, 'Pedagang Pulsa');
  await press(page, 'Tambah limit');
  await page.getByText(/tidak terhubung ke server/).waitFor();
  // This outlasts the 2000 ms delay of the company check, so its message arrives while the one
  // about the dropped request is still open.
  await page.waitForTimeout(2500);
  // Both are still there, each once.
  await turn(page, 'hidden');
  await turn(page, 'visible');
  await press(page, 'OK');
  await press(page, 'OK');
  // Two presses of OK must have closed everything; a message shown twice would leave a dialog
  // here.
  await page.getByRole('alertdialog').waitFor({ state: 'hidden' });

  await go(page, 'FORGOT_PIN');
  await fill(page, 'Email aktif anda', 'orang.lain@contoh.id');
  await press(page, 'SELANJUTNYA');
  await page.getByText('Email tidak sesuai').waitFor();
});

phoneStory('a first start that asks for two permissions at once gets both', async stage => {
  const { page, open, spoil } = stage;
  // When it comes, the start goes on to its own question, while he still thinks about the camera.
  spoil('push token', { says: new Promise(done => setTimeout(done, 3000, 'late token')) });
  // The token's 3000 ms already run, and they end before an answer that takes 4000 ms of thought.
  spoil('thought', { says: 4000 });
  await open();
  await press(page, 'Setuju');
  await go(page, 'USERS_PAGE');
  await press(page, 'Daftar');
  await press(page, 'Ambil foto');
  await page.getByText('Foto Berhasil di Unggah').waitFor();
});

phoneStory('the link of a mail opens its page, though the phone has ended the app meanwhile', async stage => {
  const { page, backend, open } = stage;
  await signInToHome(stage);
  await page.reload();
  await press(page, 'Lupa Pin');
  await fill(page, 'Email aktif anda', 'citra.maharani@contoh.id');
  await press(page, 'SELANJUTNYA');
  await page.getByRole('alertdialog').waitFor();
  const outbox = await backend.control<{ link?: string }[]>('outbox');
  // The outbox is read once, so the dialog had to be awaited before it. Without a link in it the
  // empty text is opened.
  const link = outbox.find(message => message.link)?.link ?? '';
  await open(`/?link=${encodeURIComponent(link)}`);
  await page.frameLocator('iframe').getByText(link).waitFor();
  await press(page, 'Kembali');
  await pinLock(page).waitFor();
});

const at =
  (to: Destination) =>
  async ({ page }: Stage) => {
    await go(page, to);
    await reaches(page, to);
  };
/**
 * Each visit starts from home, where the round before it ended. The first one stays there, and the
 * last two leave a filled field and an open question behind.
 */
const places: ((stage: Stage) => Promise<unknown>)[] = [
  async () => {},
  at('HELP_SUPPORT'),
  at('WEBVIEW_FAQ'),
  at('CAMERAV2'),
  orderData,
  async ({ page }) => {
    await go(page, 'CHANGE_EMAIL');
    await fill(page, 'Email aktif anda', 'citra@contoh.id');
  },
  async ({ page }) => {
    await go(page, 'PROFILE');
    await press(page, 'Keluar');
    await page.getByText('Keluar dari aplikasi').waitFor();
  },
];

/** In milliseconds: the old window ends before the new one has come to the PIN, or after that. */
const starts = { slow: 250, quick: 0 };

for (const [start, time] of Object.entries(starts)) {
  phoneStory(`after a new wallpaper the PIN leads home from everywhere, on a ${start} phone`, async stage => {
    const { page, spoil, renewWindow } = stage;
    await openHome(stage, '15');
    for (const visit of places) {
      await visit(stage);
      await turn(page, 'hidden');
      // Set anew in each round, because a promise that has settled would answer the next window
      // without delay. The time counts from here, before the window is renewed: null, for no link,
      // comes after 250 ms or almost at once.
      spoil('launch link', { says: new Promise(done => setTimeout(done, time, null)) });
      await renewWindow?.();
      await turn(page, 'visible');
      // Nobody is as quick as a test.
      await page.waitForTimeout(300);
      await enterPin(page);
      await home(page).waitFor();
    }
  });
}
