/*
 * Plays through what a borrower does with his account in a real browser against a running back
 * end: first sign-in, changes of PIN, password and e-mail, a reset password, refused logins and a
 * phone with a wrong clock. The stories act through visible texts and labels, then ask the back
 * end's control calls what it did or was asked, since a message on the screen alone does not prove
 * that. Within a story the steps build on each other: a PIN or password changed early is the one
 * that later steps must type.
 */
import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { accountKept, go, home, restart, signInToHome, stored } from './journey';
import { begin, borrower, enterPin, fill, press, signIn } from './steps';
import { type Backend, phoneStory, type Stage, story } from './story';

/**
 * Screens below in the stack can stay in the document with the same text, so the last match is
 * taken as the one on top.
 */
const see = (page: Page, text: string) => page.getByText(text).last().waitFor();

/** The way a guest takes: sign-in choice, guests' home, profile, login. */
async function openLogin(stage: Stage) {
  const { page } = stage;
  // An init script acts only on pages loaded after it was added, so this has to come before the
  // app is opened.
  await withoutPopUp(page);
  await begin(stage);
  await press(page, 'Masuk');
  await press(page, 'Profil');
  await see(page, 'Anda belum terdaftar');
  await press(page, 'Masuk');
  await page.getByLabel('Nomor Handphone').waitFor();
}

/** The homes' promotional pop-up has had its turn. */
const withoutPopUp = (page: Page) =>
  page.addInitScript(() => {
    // Sandboxed web pages inside the app have no storage.
    if (window.top === window) localStorage.setItem('popUpTime', String(Date.now()));
  });

/** Closes the message that a change ends in; it leads home. */
async function confirmDone(page: Page, message: string) {
  await see(page, message);
  await press(page, 'OK');
  await home(page).waitFor();
}

async function openFromProfile(page: Page, row: string) {
  await press(page, 'Profil');
  await press(page, row);
}

async function expectEffects(backend: Backend, expected: string[]) {
  const effects = await backend.control<{ kind: string }[]>('effects');
  // Kinds are compared as one joined text, so order and number count as well: a PIN that was
  // changed twice would fail against a single 'pinChanged'.
  const kinds = effects.map(({ kind }) => kind).join();
  if (kinds !== expected.join()) throw new Error(`expected ${expected}, got ${kinds}`);
}

story('a borrower without a PIN signs in, makes one and comes home', async stage => {
  const { page, backend } = stage;
  await openLogin(stage);
  await signIn(page, { telephone: '081200000002', password: borrower.password });
  await see(page, 'Buat PIN Keamanan Anda');
  await fill(page, 'PIN', '246810');
  await press(page, 'Buat PIN');
  await fill(page, 'Kata Sandi', borrower.password);
  await press(page, 'SELANJUTNYA');
  await see(page, 'PIN berhasil dibuat');
  await press(page, 'TUTUP');
  await home(page).waitFor();
  await expectEffects(backend, ['pinCreated']);
  // Comes before the reload, which drops everything that the page holds only in memory.
  await accountKept(page);
  await page.reload();
  // The PIN made a moment ago has to open the app after the reload, which shows that it works and
  // not only that its making was confirmed.
  await enterPin(page, '246810');
  await home(page).waitFor();
});

story('PIN, password and e-mail are changed and then used', async stage => {
  const { page, backend } = stage;
  await withoutPopUp(page);
  await signInToHome(stage);

  await openFromProfile(page, 'Ubah Pin');
  await fill(page, 'PIN Lama', borrower.pin);
  await fill(page, 'PIN Baru', '246810');
  await fill(page, 'Konfirmasi PIN Baru', '246810');
  await press(page, 'SELANJUTNYA');
  await confirmDone(page, 'PIN Anda berhasil diubah');

  await openFromProfile(page, 'Ubah Kata Sandi');
  await fill(page, 'Masukan Kata Sandi Lama', borrower.password);
  await fill(page, 'Masukan Kata Sandi Baru', 'Sawah2026');
  await press(page, 'SELANJUTNYA');
  await confirmDone(page, 'Kata sandi Anda berhasil diubah');

  await openFromProfile(page, 'Ubah Email');
  // The two entries differ in their capital letter alone, and the change is expected to go through
  // all the same.
  await fill(page, 'Email aktif anda', 'Citra@baru.id');
  await fill(page, 'Konfirmasi Email', 'citra@baru.id');
  await press(page, 'SELANJUTNYA');
  // Already the new PIN from the first part of this story; the old one is no longer valid here.
  await fill(page, 'PIN', '246810');
  await confirmDone(page, 'Email Anda berhasil diubah');
  // The back end lists its effects from the start of the story, so one look at the end covers all
  // three changes and their order.
  await expectEffects(backend, ['pinChanged', 'passwordChanged', 'emailChanged']);

  // The key exchange of this change sent the new password, also after a restart.
  await page.reload();
  await enterPin(page, '246810');
  await home(page).waitFor();
  await go(page, 'PROFILE');
  await see(page, 'citra@baru.id');

  await page.reload();
  // The account has to be left before the password can be tried: with somebody signed in, a reload
  // ends at the PIN and never asks for it.
  await press(page, 'Ganti Akun');
  await press(page, 'Ya');
  await see(page, 'Selamat Datang di Kelvora');
  await go(page, 'SIGN_IN');
  await page.getByRole('link', { name: 'Lupa Password' }).click();
  await fill(page, 'Email aktif anda', 'citra@baru.id');
  await press(page, 'SETEL ULANG');
  await see(page, 'Tautan untuk menyetel ulang kata sandi sudah dikirim');
  await press(page, 'OK');
  const outbox = await backend.control<{ kind: string; to?: string }[]>('outbox');
  if (!outbox.some(({ kind, to }) => kind === 'email' && to === 'citra@baru.id')) throw new Error('no e-mail arrived');

  await go(page, 'SIGN_IN');
  // Signs in with the password changed above. The reset mail sent in between has changed nothing,
  // because its link was not used.
  await signIn(page, { telephone: borrower.telephone, password: 'Sawah2026' });
  await enterPin(page, '246810');
  await home(page).waitFor();
});

story(
  'a password that was reset by e-mail is asked for once; the old one is sent twice more, and never again',
  async stage => {
    const { page, backend } = stage;
    const password = 'Sawah2026x';
    await withoutPopUp(page);
    await signInToHome(stage);
    await go(page, 'FORGOT_PASSWORD');
    await fill(page, 'Email aktif anda', 'citra.maharani@contoh.id');
    await press(page, 'SETEL ULANG');
    await see(page, 'Tautan untuk menyetel ulang kata sandi sudah dikirim');
    const outbox = await backend.control<{ link?: string }[]>('outbox');
    const link = outbox.find(message => message.link)?.link ?? '';
    // The form behind the link is sent from the story itself and not from the page, so the app is
    // not told that its stored password has become outdated.
    await fetch(link, { method: 'POST', body: new URLSearchParams({ secret: password, again: password }) });

    // Counts the requests to both paths together, because either of them can carry the password.
    const sent = async () => {
      const paths = [Endpoints.Mervani, Endpoints.VALIDATION_PASSWORD_IS_MATCH];
      return (await Promise.all(paths.map(path => backend.control<unknown[]>(`requests?path=${path}`)))).flat().length;
    };
    // Taken after signing in, so that only what the restarts send is counted. With 3 requests
    // here, the check further down wants exactly 5.
    const before = await sent();
    const question = page.getByText('Masuk lagi sekarang?');
    // A reload stands for a new start of the app. The e-mail address on the profile shows that the
    // account has loaded, so that the checks after it do not look too early.
    const start = async () => {
      await page.reload();
      await enterPin(page);
      await home(page).waitFor();
      await go(page, 'PROFILE');
      await see(page, 'citra.maharani@contoh.id');
    };
    // A busy server refuses too: the account loads all the same, and nobody is asked.
    await start();
    // The refusal is stored some time after the profile shows. Going on before that could let the
    // next start count as the first refusal, and no question would come.
    while (!(await stored(page)).refusedPassword) await page.waitForTimeout(100);
    if (await question.count()) throw new Error('one refusal is enough');
    await start();
    await question.waitFor();
    await press(page, 'Tidak');
    await see(page, 'citra.maharani@contoh.id');
    await start();
    if (await question.count()) throw new Error('asked again');
    // Three starts have passed, but only the first two may send the old password; the third has to
    // know already that it is refused.
    if ((await sent()) !== before + 2) throw new Error('the old password was sent again');
    await go(page, 'SIGN_IN');
    await signIn(page, { telephone: borrower.telephone, password });
    await enterPin(page);
    await home(page).waitFor();
    await go(page, 'PROFILE');
    await see(page, 'citra.maharani@contoh.id');
    if (await question.count()) throw new Error('the new password is refused');
  },
);

story('a refused login leaves nobody signed in', async stage => {
  const { page, backend } = stage;
  await openLogin(stage);
  // The order matters, since the server counts wrong passwords. The second entry and the four
  // repeated ones make five for the same number, and after them even the right password meets the
  // block. The repeated ones look only for 'kata sandi', which leaves room for a message that
  // changes from one attempt to the next.
  const refusals: [telephone: string, password: string, message: string][] = [
    ['', '', 'Nomor handphone tidak boleh kosong!'],
    [borrower.telephone, 'salah', 'Nomor handphone atau kata sandi salah.'],
    ['081200000011', borrower.password, 'Terjadi kesalahan mengakses halaman usertype'],
    ...Array(4).fill([borrower.telephone, 'salah', 'kata sandi']),
    [borrower.telephone, borrower.password, 'Akun Anda diblokir'],
  ];
  for (const [telephone, password, message] of refusals) {
    await signIn(page, { telephone, password });
    // Looked for inside the dialog, because the form behind it has texts of its own, such as the
    // label of the password.
    await page.getByRole('dialog').getByText(message).waitFor();
    await press(page, 'Ok');
    // A button takes one press a second.
    await page.waitForTimeout(1000);
  }
  // With somebody signed in this would lead to his PIN lock.
  await go(page, 'PROFILE');
  await see(page, 'Selamat Datang di Kelvora');
  // This path is asked for once a login has been accepted, so an empty list shows that none of the
  // attempts got that far.
  const inSession = await backend.control<{ path: string }[]>('requests?path=validations/alreadyhavepin');
  if (inSession.length) throw new Error('a refused login went on');
});

phoneStory('a phone whose clock is hours wrong signs in, and comes back', async stage => {
  const { page, spoil } = stage;
  const hours = 3600_000;
  spoil('clock', { says: 5 * hours });
  await signInToHome(stage);
  // The error changes its sign between the two starts, from 18,000,000 ms to -18,000,000 ms, so
  // what was stored under a fast clock is read under a slow one.
  spoil('clock', { says: -5 * hours });
  await restart(stage);
  await go(page, 'PROFILE');
  await see(page, 'citra.maharani@contoh.id');
});
