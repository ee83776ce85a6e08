/*
 * Plays the sign-up of a guest from the selfie through the form and the code to the login, along
 * with the ways it can be interrupted: restarts, wrong codes, a cut upload, a lost answer, or
 * another account on the same phone. The helpers build on each other, as `takeSelfie` starts at
 * the sign-in choice and ends at the form, which `fillForm` sends and waits for the code. The code
 * is read from the backend's outbox, so `sentCodes` makes sense only after that. What the server
 * received or did is checked through `requests` and `effects`.
 */
import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { choice, go, home, signInToHome } from './journey';
import { ACCOUNT, watch } from './leaks';
import { begin, enterPin, fill, press, setClock, signIn, turn } from './steps';
import { type Backend, phoneStory, type Stage, story } from './story';

/**
 * No story here registers this person with the backend beforehand, since the sign-up itself has to
 * create the account.
 */
const newcomer = { telephone: '081355501234', password: 'Sawah2026x', pin: '246810' };

/**
 * Takes the last match because a text can stand in the page more than once, and Playwright refuses
 * to wait for a locator that matches several elements.
 */
const see = (page: Page, text: string) => page.getByText(text).last().waitFor();

/** From the sign-in choice to the form that follows the selfie. */
async function takeSelfie(page: Page) {
  // Needs the sign-in choice on screen. It returns right after "Gunakan" without awaiting "Foto
  // anda sudah berhasil diupload", so a story that depends on the upload has to look for that
  // message itself.
  await press(page, 'Daftar');
  await press(page, 'Ambil foto');
  await see(page, 'Foto Berhasil di Unggah');
  await press(page, 'Tutup');
  await press(page, 'Gunakan');
}

/**
 * The password is a parameter so that a story can also send one that the form refuses. Nothing is
 * awaited after the press, as the outcome differs.
 */
async function sendForm(page: Page, password: string) {
  await fill(page, 'Nama Lengkap', 'Sri Wahyuni');
  await fill(page, 'Nomor Handphone', newcomer.telephone);
  // Typed with capitals on purpose: `findsForm` and the search for leaks expect it in small
  // letters.
  await fill(page, 'Email aktif anda', 'Sri@Contoh.id');
  await fill(page, 'Kata Sandi', password);
  await press(page, 'SIMPAN');
}

async function fillForm(page: Page) {
  await sendForm(page, newcomer.password);
  await see(page, 'Kode verifikasi telah di kirim');
}

/** After a restart all but the password is there again. */
async function findsForm(page: Page) {
  // The kept values come back a little after the form appears. Waiting for the address first gives
  // the check of the password its meaning, because before that every field could still be empty.
  while ((await page.getByLabel('Email aktif anda').inputValue()) !== 'sri@contoh.id') await page.waitForTimeout(50);
  if (await page.getByLabel('Kata Sandi', { exact: true }).inputValue()) throw new Error('the password was kept');
}

async function sentCodes(backend: Backend) {
  const outbox = await backend.control<{ kind: string; to: string; code: string; text: string }[]>('outbox');
  // Codes for other numbers and messages of other kinds are dropped. Callers take index 0 for the
  // first code sent and index 1 for the second.
  return outbox.filter(({ kind, to }) => kind === 'sms' && to === newcomer.telephone);
}

/**
 * Gives a code that is certain to be wrong: "0000" becomes "1111", anything else, or no code at
 * all, becomes "0000".
 */
const another = (code?: string) => (code === '0000' ? '1111' : '0000');

phoneStory('a guest signs up with a selfie and a code, signs in, makes a PIN and comes home', async (stage: Stage) => {
  const { page, backend } = stage;
  // Held in a variable because the code does not exist yet. It is pushed in further down, which
  // counts only if the search reads this same array when it runs. The same holds for `password`
  // and its `places`.
  const secrets = [newcomer.pin];
  // It waits in its field until the account is made.
  const password = { texts: [newcomer.password], places: ['field'] };
  const search = watch(stage, [
    { texts: secrets },
    password,
    { texts: [newcomer.telephone, 'Sri Wahyuni', 'sri@contoh.id'], places: ACCOUNT },
  ]);
  await begin(stage);
  await takeSelfie(page);
  await see(page, 'Foto anda sudah berhasil diupload');
  await fillForm(page);

  const [sms] = await sentCodes(backend);
  // The text must contain RB and four letters, as in "RBKxQz". The page has to show the same
  // characters, so that the guest can tell which message belongs to this sign-up.
  const challenge = sms?.text.match(/RB[A-Za-z]{4}/)?.[0];
  if (!sms || !challenge) throw new Error('no code, or none with its challenge characters');
  await see(page, challenge);
  secrets.push(sms.code);
  await search('Waiting for the code');
  // A wrong code first, which costs one of the five tries and leaves four. The right one must
  // still be taken afterwards.
  await fill(page, 'Kode OTP', another(sms.code));
  await see(page, 'Kesempatan tersisa 4');
  await press(page, 'Coba Lagi');
  await fill(page, 'Kode OTP', sms.code);
  await see(page, 'Pendaftaran anda berhasil');
  // The account exists from here on, so the password is no longer tolerated even in its field.
  password.places = [];
  await search('Signing up');

  await press(page, 'TUTUP');
  await signIn(page, newcomer);
  await see(page, 'Buat PIN Keamanan Anda');
  await fill(page, 'PIN', newcomer.pin);
  await press(page, 'Buat PIN');
  await fill(page, 'Kata Sandi', newcomer.password);
  await press(page, 'SELANJUTNYA');
  await see(page, 'PIN berhasil dibuat');
  await press(page, 'TUTUP');
  await home(page).waitFor();
  await search('Coming home');

  const effects = await backend.control<{ kind: string }[]>('effects');
  const kinds = effects.map(({ kind }) => kind).join();
  // Compares order and number at once: an account made twice, or a PIN before the account, gives a
  // different string.
  if (kinds !== 'accountCreated,pinCreated') throw new Error(`unexpected effects: ${kinds}`);
});

story("the browser's console stays clean from the first start to the end of a sign-up", async (stage: Stage) => {
  const { page, backend } = stage;
  const told: string[] = [];
  // Attached before the app is opened, so that messages of the very first start are caught too.
  page.on('console', line => /warning|error/.test(line.type()) && told.push(line.text()));
  await begin(stage);
  await takeSelfie(page);
  // A password this short is refused, which puts the focus on its field. The story goes on with a
  // valid one to reach the end of the sign-up.
  await sendForm(page, 'abc');
  // The refused field has the focus, though the form was being checked meanwhile.
  await page.waitForFunction(() => document.activeElement?.ariaLabel === 'Kata Sandi');
  // A button takes one press a second.
  await page.waitForTimeout(1000);
  await fillForm(page);
  await fill(page, 'Kode OTP', (await sentCodes(backend))[0]?.code ?? '');
  await press(page, 'TUTUP');
  await signIn(page, newcomer);
  await see(page, 'Buat PIN Keamanan Anda');
  if (told.length) throw new Error(told.join('\n'));
});

story('after "Keluar" somebody else signs up as a guest, while the account stays behind its PIN', async stage => {
  const { page, backend } = stage;
  const path = 'other/image/insertAndUpdateImage';
  await signInToHome(stage);
  await press(page, 'Profil');
  await press(page, 'Keluar');
  await press(page, 'Ya');
  await choice(page).waitFor();
  await takeSelfie(page);
  await see(page, 'Foto anda sudah berhasil diupload');
  type Upload = { request: { username?: string }; session?: string };
  const [upload] = await backend.control<Upload[]>(`requests?path=${path}`);
  // The signed-out account is still on the phone, so its name or session could slip into the
  // guest's upload. Either one would tie the selfie to the wrong person.
  if (!upload || upload.request.username || upload.session) throw new Error(`sent as ${JSON.stringify(upload)}`);
  await page.reload();
  // The lock after the reload shows that the guest's selfie has not pushed the account out.
  await enterPin(page);
  await home(page).waitFor();
});

phoneStory(
  'who looks for her code and meets the lock of another finds what she typed after "Ganti Akun"',
  async stage => {
    const { page } = stage;
    await signInToHome(stage);
    await go(page, 'PROFILE');
    await press(page, 'Keluar');
    await press(page, 'Ya');
    await choice(page).waitFor();
    await takeSelfie(page);
    await fillForm(page);
    // The phone has ended the app meanwhile.
    await page.reload();
    // The lock belongs to the account that signed out before. Forgetting that account must not
    // take along what the guest has typed since.
    await press(page, 'Ganti Akun');
    await press(page, 'Ya');
    await choice(page).waitFor();
    await takeSelfie(page);
    await findsForm(page);
  },
);

phoneStory('a sign-up that is being checked while he is away for hours goes on with its password', async stage => {
  const { page, backend } = stage;
  await begin(stage);
  await takeSelfie(page);
  const path = Endpoints.CHECK_CONTACT_NUMBER;
  await backend.control('faults', { path, kind: 'delay', value: 1500 });
  // Not awaited yet, because the app has to be sent away while the form is still being checked.
  // The delay above keeps that check open long enough.
  const filled = fillForm(page);
  // Leaves only once the backend has the request. Hidden any earlier, the app might not have begun
  // the check.
  while (!(await backend.control<unknown[]>(`requests?path=${path}`)).length) await page.waitForTimeout(50);
  await turn(page, 'hidden');
  await setClock(page, 180);
  await turn(page, 'visible');
  // Settles only when the message about the sent code appears, so the sign-up has gone on without
  // the password being typed again.
  await filled;
});

story('wrong codes lock the sign-up, also after a restart, until a new code comes by itself', async (stage: Stage) => {
  const { page, backend, open } = stage;
  await backend.control('reset', { otpLockSeconds: 25 });
  await begin(stage);
  await takeSelfie(page);
  await fillForm(page);
  const wrong = another((await sentCodes(backend))[0]?.code);
  // Four wrong codes count down from 4 to 1. The fifth is entered after the loop, as it brings the
  // lock instead of another try.
  for (let left = 4; left > 0; left--) {
    await fill(page, 'Kode OTP', wrong);
    await see(page, `Kesempatan tersisa ${left}`);
    await press(page, 'Coba Lagi');
    // The old message must have left the page before the next code is typed, or the dialog could
    // get in the way of the field.
    await page.getByText(`Kesempatan tersisa ${left}`).waitFor({ state: 'detached' });
  }
  await fill(page, 'Kode OTP', wrong);
  await see(page, 'Kode OTP salah 5 kali');

  await open();
  await takeSelfie(page);
  await findsForm(page);
  // The password is the one thing to type again, as it is not kept over a restart.
  await fill(page, 'Kata Sandi', newcomer.password);
  await press(page, 'SIMPAN');
  await see(page, 'Anda telah salah memasukkan kode OTP');
  if (await page.getByLabel('Kode OTP').count()) throw new Error('a locked page takes codes');
  // Still one code, the one from before the lock: sending the form again must not get around the
  // wait.
  if ((await sentCodes(backend)).length !== 1) throw new Error('a code was sent during the lock-out');

  // The limit is longer than the 25 seconds of the lock. Nothing is pressed meanwhile, so the
  // field can only come back by itself.
  await page.getByLabel('Kode OTP').waitFor({ timeout: 40_000 });
  await press(page, 'OK');
  const codes = await sentCodes(backend);
  // Exactly two: the new code has come, and it has come once.
  if (codes.length !== 2) throw new Error(`${codes.length} codes were sent`);
  await fill(page, 'Kode OTP', codes[1]?.code ?? '');
  await see(page, 'Pendaftaran anda berhasil');
});

story('a selfie whose upload is cut half-way can be sent again, and the form stays as typed', async (stage: Stage) => {
  const { page, backend } = stage;
  const path = 'other/image/insertAndUpdateImage';
  await begin(stage);
  // Both cuts have to be used up before "Coba lagi" is pressed further down, or that attempt would
  // be cut as well.
  await backend.control('faults', { path, kind: 'cut', times: 2 });
  await takeSelfie(page);
  await see(page, 'Foto anda belum terunggah');
  // An upload that arrived whole would be listed here, and the story would then test nothing.
  if ((await backend.control<unknown[]>(`requests?path=${path}`)).length) throw new Error('the upload was not cut');
  await press(page, 'OK');
  // Not earlier: the dialog would take the focus away from a field that is being filled.
  await fill(page, 'Nama Lengkap', 'Sri Wahyuni');
  await press(page, 'Coba lagi');
  await see(page, 'Foto anda sudah berhasil diupload');
  if ((await page.getByLabel('Nama Lengkap').inputValue()) !== 'Sri Wahyuni') throw new Error('the form was emptied');
  await fillForm(page);
});

async function loseSignUp(stage: Stage) {
  const { page, backend } = stage;
  await begin(stage);
  await takeSelfie(page);
  await fillForm(page);
  // Set only after the code was sent, and for the sign-up request alone. The server still does its
  // work, as the effects checked in the next story show, but the app cannot know it.
  await backend.control('faults', { path: Endpoints.SIGN_UP_BORROWER, kind: 'lost' });
  await fill(page, 'Kode OTP', (await sentCodes(backend))[0]?.code ?? '');
  await see(page, 'mungkin sudah');
  await press(page, 'Ok');
}

story('a sign-up whose answer is lost makes one account, and leads to the login that tells', async (stage: Stage) => {
  const { page, backend } = stage;
  await loseSignUp(stage);
  await signIn(page, newcomer);
  await see(page, 'Buat PIN Keamanan Anda');
  const effects = await backend.control<{ kind: string }[]>('effects');
  // One effect, as the story stops where the PIN is asked for. A second would mean that the app
  // had repeated the sign-up.
  if (effects.length !== 1) throw new Error(`unexpected effects: ${effects.map(({ kind }) => kind)}`);
});

phoneStory('whoever signs up after another, whose answer got lost, leaves him his selfie', async (stage: Stage) => {
  const { page, backend } = stage;
  await loseSignUp(stage);
  // The login has to be there before "Kembali" is pressed, otherwise the press could go to the
  // page being left.
  await page.getByLabel('Kata Sandi', { exact: true }).last().waitFor();
  await press(page, 'Kembali');
  await choice(page).waitFor();
  await takeSelfie(page);
  await see(page, 'Foto anda sudah berhasil diupload');
  type Upload = { request: { uploadFileId: unknown } };
  const uploads = await backend.control<Upload[]>(`requests?path=${Endpoints.UPLOAD_IMAGE_TO_ID}`);
  const replaced = uploads.map(({ request }) => request.uploadFileId);
  // Two uploads, one for each person. An `uploadFileId` in the second would name the first one's
  // photo as the one to replace, so neither may carry one.
  if (replaced.length !== 2 || replaced.some(Boolean)) throw new Error(`takes the place of ${replaced}`);
});
