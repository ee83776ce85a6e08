/*
 * Plays three stories in a real browser about private data left behind in the app. The first two
 * give `watch` groups of texts, with the places where these may turn up, and call the search it
 * returns once a step is done, so a search belongs after the step it is named for. The second
 * story also compares the storage before the sign-in with that after the sign-out, and asks the
 * backend with the old session id. The third sends the app to the background and checks that what
 * was on screen is covered there.
 */
import type { Locator, Page } from 'playwright-core';
import { idCardNumberOf } from '../backend/registration/people';
import { Endpoints } from '../src/network/endpoints';
import { choice, go, home, stored } from './journey';
import { ACCOUNT, watch } from './leaks';
import { begin, enterPin, fill, newcomer, press, signIn, turn } from './steps';
import { story } from './story';

/**
 * The backend gets this object before the app is opened, and the same fields supply what is typed
 * and what is searched for, so a changed value stays consistent throughout the story.
 */
const account = {
  telephone: '081299988877',
  password: 'Mawar7Zebra',
  pin: '738291',
  name: 'Citra Maharani',
  state: 'offer',
};
/**
 * Has to differ from the first PIN, or a search could not tell whether the old or the new one was
 * left.
 */
const newPin = '926174';

story('passwords and PINs are left nowhere, and the person is known only where he must be', async stage => {
  const { page, backend } = stage;
  await backend.control('accounts', account);
  // Secrets come without `places`, so they may turn up nowhere. The number of the ID card and the
  // contact data are tolerated in the places named beside them and count as a leak elsewhere.
  const search = watch(stage, [
    { texts: [account.password, account.pin, newPin] },
    { texts: [idCardNumberOf(account)], places: ['accountInfo.json'] },
    { texts: [account.telephone, account.name], places: ACCOUNT },
  ]);

  await begin(stage);
  await go(page, 'SIGN_IN');
  await fill(page, 'Nomor Handphone', account.telephone);
  await fill(page, 'Kata Sandi', account.password);
  // The password is typed but not sent here, so the search that follows covers a login left
  // halfway, where no sign-in has dealt with the field.
  await page.getByRole('link', { name: 'Lupa Password' }).press('Enter');
  await page.getByText('Setel Ulang Kata Sandi').waitFor();
  await search('Leaving the login');

  await press(page, 'Kembali');
  await signIn(page, account);
  await enterPin(page, account.pin);
  await home(page).waitFor();
  await search('Signing in');

  await go(page, 'CHANGE_PIN');
  await fill(page, 'PIN Lama', account.pin);
  await fill(page, 'PIN Baru', newPin);
  // Both PINs are in their fields and nothing has been submitted, which makes this the abandoned
  // change. The completed one follows after "Kembali".
  await page.getByRole('link', { name: 'Lupa Pin' }).click();
  await page.getByLabel('Email aktif anda').waitFor();
  await search('Leaving the PIN change');

  await press(page, 'Kembali');
  for (const [label, pin] of [
    ['PIN Lama', account.pin],
    ['PIN Baru', newPin],
    ['Konfirmasi PIN Baru', newPin],
  ] as const) {
    await fill(page, label, pin);
  }
  await press(page, 'SELANJUTNYA');
  await page.getByText('PIN Anda berhasil diubah').waitFor();
  await press(page, 'OK');
  await home(page).waitFor();
  await search('Changing the PIN');
});

/** A form of each product and section that takes what is typed. */
const forms = [
  'CHANGE_EMAIL',
  'BORROWER_DATA_PERSONAL_2',
  'BORROWER_PEDAGANG_PULSA_DATA_BUSINESS_1',
  'BORROWER_DATA_KERABAT_ADD_LIST',
  'BORROWER_DATA_BANK',
  'BORROWER_DATA_ALAMAT_DOMISILI',
  'UPL_DATA_PERSONAL_INFORMATION',
  'UPL_DATA_JOB',
  'PAYLATER_DATA_EMPLOYEE_2',
  'AGRICULTURE_DATA_BUSINESS',
  'PETERNAK_DATA_BANK',
  'OMBREVIX_DATA_BANK',
  'BORROWER_PAGU_PINJAMAN_DATA_1',
  'REGISTER_BANK_PRAVENKO',
  'PURCHASE_PREPAID_PLN',
] as const;
/**
 * Number fields get the first text, the others the second. Both have to be unusual enough not to
 * occur in the app by themselves, or the search would report what nobody typed.
 */
const typed = { salary: '7391846', words: 'Wonosegoro' };

/** Types into every open field of every form. */
async function typeEverywhere(page: Page) {
  // A locator is looked up anew at each use, so this one serves every form in turn. Read-only and
  // disabled inputs are left out because `fill` would wait for them to become editable until it
  // timed out.
  const fields = page.locator('input:visible:enabled:not([readonly])');
  for (const form of forms) {
    // Nothing lies below the next form then, so that all fields are its own.
    await go(page, 'DASHBOARD_BORROWER');
    await home(page).waitFor();
    // The last form may still be on its way out.
    await fields.first().waitFor({ state: 'hidden' });
    await go(page, form);
    // `all()` takes what is there at that moment and does not wait, so without this line a form
    // that is still opening would count as having no fields.
    await fields.first().waitFor();
    for (const field of await fields.all()) {
      // A field with any other `inputmode`, or with none, gets the words.
      const takesDigits = (await field.getAttribute('inputmode')) === 'numeric';
      await field.fill(takesDigits ? typed.salary : typed.words);
    }
    // It is kept a moment later.
    await page.waitForTimeout(600);
  }
}

/** What may be there after a sign-out and not before the sign-in: how this phone is known, nothing of a person. */
const staysBehind = ['phone:device-id'];

story('a sign-out leaves the storage of an app in which nobody has signed in; the old session is dead', async stage => {
  const { page, backend } = stage;
  await begin(stage);
  // The guest's look at the profile comes before the snapshot, so that what such a visit stores is
  // not blamed on the account later.
  await press(page, 'Masuk');
  await press(page, 'Profil');
  await page.getByText('Anda belum terdaftar').waitFor();
  // The guests' banners come into the storage in the background.
  while ((await stored(page)).bannerStatus !== '"saved"') await page.waitForTimeout(100);
  await page.reload();
  await choice(page).waitFor();
  // The yardstick for the end of the story. It has to be taken before the sign-in and after the
  // banners have been stored.
  const before = await stored(page);

  let session = '';
  page.on('request', request => {
    // A request without the header keeps the last id, so those sent after the sign-out do not wipe
    // out the one needed for the final question.
    session = request.headers().session_id ?? session;
  });
  const search = watch(stage, [{ texts: Object.values(typed), places: ['field'] }]);
  await go(page, 'SIGN_IN');
  await signIn(page, newcomer);
  await enterPin(page);
  await home(page).waitFor();
  await typeEverywhere(page);
  await search('Typing into every form');
  // Each text shows that its page has arrived, so the storage also holds what these pages keep
  // when the sign-out comes.
  for (const [constant, text] of [
    ['CHAT', 'Belum Dibaca'],
    ['PROFILE', 'Ubah Pin'],
    ['HELP_SUPPORT', 'Hubungi Kami'],
  ] as const) {
    await go(page, constant);
    await page.getByText(text).last().waitFor();
  }
  const askForMessages = async () => {
    // Sent by the test itself and not by the page, so the sign-out in the app cannot change it.
    // Before and after, the only thing that can differ is how the server takes the session.
    const answer = await fetch(`${backend.url}/borrower/json/${Endpoints.CHAT_MESSAGELIST_PAGGING}`, {
      method: 'POST',
      headers: { session_id: session },
      body: JSON.stringify({ request: { username: newcomer.telephone } }),
    });
    return answer.text();
  };
  // The counter-check to the last line of the story: if the code came back while the session still
  // runs, finding it after the sign-out would prove nothing.
  if ((await askForMessages()).includes('EXPKELVO45')) throw new Error('this question needs a session that runs');

  await page.reload();
  await press(page, 'Ganti Akun');
  await press(page, 'Ya');
  await choice(page).waitFor();
  // What a guest's visit had left may be gone.
  const changes = async () => {
    const left = Object.entries(await stored(page));
    // Reports entries that are new or changed, not those that have vanished. With a=1 and b=2
    // before and a=1 and c=3 now, only c is named. No difference gives an empty string, which the
    // callers read as false.
    return left.filter(([name, text]) => before[name] !== text && !staysBehind.includes(name)).join('\n');
  };
  // Banners and the like may still be on their way into the storage.
  for (let looks = 0; looks < 20 && (await changes()); looks++) await page.waitForTimeout(100);
  if (await changes()) throw new Error(await changes());
  if ((await stage.context.cookies()).length) throw new Error('a cookie is left');
  if (!(await askForMessages()).includes('EXPKELVO45')) throw new Error('the server still takes the old session');
});

story('the list of apps shows neither a password that was made visible nor what a dialog asks', async stage => {
  const { page } = stage;
  const expectCovered = async (shown: Locator) => {
    const isOnTop = () =>
      shown.evaluate(element => {
        // The middle of the element is probed: a box at x 20, y 100 of 200 by 40 is tested at
        // (120, 120). Hits on its children count as well. Outside the viewport the point yields
        // null and the answer is false.
        const { x, y, width, height } = element.getBoundingClientRect();
        return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      });
    // A dialog takes no touch before it has settled.
    while (!(await isOnTop())) await page.waitForTimeout(50);
    await turn(page, 'hidden');
    // The same probe is used in both directions: something else must lie on top while the app is
    // hidden, and must be gone again once it is visible.
    if (await isOnTop()) throw new Error(`${shown} shows while the app is away`);
    await turn(page, 'visible');
    if (!(await isOnTop())) throw new Error(`${shown} stays covered`);
  };
  await begin(stage);
  await go(page, 'SIGN_IN');
  await fill(page, 'Kata Sandi', account.password);
  await press(page, 'Tampilkan kata sandi');
  // Without `exact` the label would match as a part and in any case, and could also take the
  // control "Tampilkan kata sandi".
  await expectCovered(page.getByLabel('Kata Sandi', { exact: true }));
  await signIn(page, newcomer);
  await enterPin(page);
  await home(page).waitFor();
  await go(page, 'PROFILE');
  await press(page, 'Keluar');
  await expectCovered(page.getByText('Keluar dari aplikasi Kelvora?'));
});
