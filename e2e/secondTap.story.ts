/*
 * Checks that hasty or repeated taps and key presses never do more than the person meant. A story
 * brings the app to a button or message, taps one point several times through `tapPoint`, and then
 * lets `expectEffects` compare what the back end really did. `tapPoint` stops the app's clock so
 * that the gaps between taps are exact, which is why stories that use it install the page's clock
 * before the app opens. Its taps go to fixed points, not to elements, so they hit whatever has
 * appeared there meanwhile.
 */
import type { Locator, Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { go, home, openHome, pinLock, reaches, signInToHome, typeNewPin } from './journey';
import { borrower, choose, enterPin, fill, openProduct, press, stopClock } from './steps';
import { phoneStory, type Stage, story } from './story';

async function expectEffects({ page, backend }: Stage, expected = '') {
  // What a tap has set off arrives.
  await page.waitForTimeout(1000);
  // The list covers the whole story, in order. After a loan and a chat message the expected text
  // is therefore `loanFiled,messagePosted`, and an empty text means that nothing has happened so
  // far.
  const effects = await backend.control<{ kind: string }[]>('effects');
  const kinds = effects.map(({ kind }) => kind).join();
  if (kinds !== expected) throw new Error(`expected "${expected}", got "${kinds}"`);
}

/** A finger for one point of the screen, whatever lies there by then. */
async function fingerOn(target: Locator, share = 0.5) {
  // Measured once, when the finger is made, and not again at the tap. `share` runs from the left
  // edge to the right: a box at 20 that is 320 wide gives 260 for 0.75. The mouse clicks without
  // the checks a locator makes, so a moving or covered button is no obstacle.
  const place = await target.boundingBox();
  if (!place) throw new Error('out of sight');
  return () => target.page().mouse.click(place.x + place.width * share, place.y + place.height / 2);
}

/**
 * Only measures the keys of the PIN, one finger for each digit in order. The PIN pad has to be on
 * the screen at that moment, but the tapping may come later, when something else lies over it.
 */
const pinFingers = (page: Page) =>
  Promise.all([...borrower.pin].map(name => fingerOn(page.getByRole('button', { name, exact: true }))));

/** Taps one point of the screen again and again, or then others, so many milliseconds apart by the clock of the app. */
async function tapPoint(target: Locator, gaps: number[], share = 0.5, others: (() => Promise<void>)[] = []) {
  const page = target.page();
  // Hovering waits until the target is visible and has stopped moving. This has to happen before
  // the clock stops, because an animation might never end afterwards.
  await target.hover();
  await stopClock(page);
  const tap = await fingerOn(target, share);
  await tap();
  // The gap comes before its tap, and `others` takes the taps after the first in turn; where it
  // has none left, the first point is tapped again. Gaps of 120 and 320 therefore mean taps at 0,
  // 120 and 440 ms.
  for (const [index, gap] of gaps.entries()) {
    await page.clock.runFor(gap);
    await (others[index] ?? tap)();
  }
  await page.clock.resume();
}

const lastRow = (page: Page) => page.getByRole('radio').last();
/**
 * The comma ends the field's label within the button's name, so a field whose label merely begins
 * with the same words isn't opened.
 */
const openList = (page: Page, field: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${field},`) })
    .last()
    .click();

async function fillFarmLoan(page: Page) {
  await openProduct(page, '.*Modal tanam');
  await choose(page, 'Tenor', '5 Bulan');
  await choose(page, 'Jumlah Pinjaman', 'Rp. 7.500.000');
  // The payout is the chosen 7.500.000 less 75.000, one percent. Waiting for it makes sure that
  // the form has reckoned with both choices before a story goes on.
  await page.getByText('Rp. 7.425.000').waitFor();
}

/**
 * Set without `times`, it refuses one request: the stories that press the button again afterwards
 * expect that loan to be filed.
 */
const refuseLoan = ({ backend }: Stage) =>
  backend.control('faults', {
    path: Endpoints.APPLY_LOAN_AGRICULTURE,
    kind: 'answer',
    value: { responseStatus: 'FAILED', responseMessage: 'Server sibuk' },
  });

// Each gap makes a story of its own, one for a quick double tap and one for a slow one.
for (const gap of [120, 400]) {
  story(`two taps, ${gap} ms apart: a list and the message of a refused loan file none`, async stage => {
    const { page } = stage;
    await page.clock.install();
    await openHome(stage, '14');
    await fillFarmLoan(page);
    await page.waitForTimeout(1000);
    await openList(page, 'Jumlah Pinjaman');
    // The first tap chooses the row and closes the list; the second falls on the form that was
    // below it.
    await tapPoint(lastRow(page), [gap]);
    await expectEffects(stage);
    await refuseLoan(stage);
    await press(page, 'Ajukan Pinjaman');
    await tapPoint(page.getByRole('button', { name: 'Ok', exact: true }), [gap]);
    await expectEffects(stage);
    // Whoever has read the form and taps once is heard.
    await press(page, 'Ajukan Pinjaman');
    await page.getByText(/Nomor virtual account/).waitFor();
    // Exactly one loan, so the guard against second taps hasn't swallowed a deliberate one.
    await expectEffects(stage, 'loanFiled');
  });
}

story('Enter pressed twice on the message of a refused loan files none, and held it closes none', async stage => {
  const { page } = stage;
  await openHome(stage, '14');
  await fillFarmLoan(page);
  await refuseLoan(stage);
  await press(page, 'Ajukan Pinjaman');
  await page.getByRole('button', { name: 'Ok', exact: true }).focus();
  // The first one gives the focus back to the page's button, which takes one press a second.
  await page.waitForTimeout(1000);
  await page.keyboard.press('Enter');
  await page.waitForTimeout(100);
  await page.keyboard.press('Enter');
  await expectEffects(stage);
  // Held too long on a button, it doesn't close what comes of that.
  await typeNewPin(page);
  await page.getByRole('button', { name: 'SELANJUTNYA', exact: true }).last().focus();
  // Pressing a key that is already down counts as a repeat, so these forty rounds are one Enter
  // held for about two seconds. It is released before the message is looked for, which therefore
  // has to outlast the release too.
  for (let times = 0; times < 40; times++) {
    await page.keyboard.down('Enter');
    await page.waitForTimeout(50);
  }
  await page.keyboard.up('Enter');
  await page.getByRole('alertdialog').getByText('PIN Anda berhasil diubah').waitFor();
});

story('two taps on the highest limit ask for none', async stage => {
  const { page } = stage;
  await page.clock.install();
  await openHome(stage, '13');
  await openProduct(page, 'Pedagang Pulsa');
  await page.getByText('Semua langkah selesai').waitFor();
  await press(page, 'SIMPAN');
  await reaches(page, 'CREATE_PLAFON');
  await openList(page, 'Pagu Pinjaman');
  // The second tap comes 200 ms later, when the list has made way for the page with its button.
  await tapPoint(lastRow(page), [200]);
  await expectEffects(stage);
});

story('two taps on the button of a loan answer no question, and more of them close no result', async stage => {
  const { page } = stage;
  await page.clock.install();
  await openHome(stage, '14');
  await openProduct(page, 'Pedagang Pulsa');
  await choose(page, 'TENOR', '30 Hari');
  await choose(page, 'JUMLAH PINJAMAN', 'Rp. 500.000');
  await choose(page, 'PINJAMAN UNTUK', 'Menambah Modal Konter');
  await choose(page, 'SUMBER DANA PELUNASAN', 'Hasil Penjualan Pulsa');
  // "Ya" rises on its right half.
  await tapPoint(page.getByRole('button', { name: 'Ajukan Pinjaman', exact: true }).last(), [400], 0.75);
  await expectEffects(stage);
  // Nothing happens at once, and he taps there again, and goes back, until he has seen what came of it.
  const outcome = page.getByText('sudah kami terima');
  const yes = page.getByRole('button', { name: 'Ya', exact: true });
  await yes.hover();
  await stopClock(page);
  const tap = await fingerOn(yes);
  // `seen` counts how long the outcome has been visible, in milliseconds of the app's clock.
  // Rounds before that tap and advance the clock by 100 without counting, as `continue` still runs
  // the loop's last part. Then seven rounds of tap and Escape follow until 700 is reached, and
  // neither may close the outcome.
  for (let seen = 0; seen < 700; await page.clock.runFor(100)) {
    await tap();
    if (!(await outcome.isVisible())) continue;
    await page.keyboard.press('Escape');
    seen += 100;
  }
  await page.clock.resume();
  // All the taps on "Ya" together must have filed a single loan.
  await expectEffects(stage, 'loanFiled');
  await outcome.waitFor();
  await press(page, 'TUTUP');
  await home(page).waitFor();
});

story('three taps after a wrong old PIN or password send it once', async stage => {
  const { page, backend } = stage;
  await page.clock.install();
  await signInToHome(stage);
  const sendOnce = async (path: string, gap: number) => {
    await press(page, 'SELANJUTNYA');
    await tapPoint(page.getByRole('button', { name: /^ok$/i }), [gap, gap]);
    // A wrong old PIN or password changes nothing, so no effect is expected. How often it was sent
    // shows only in the record of requests, read next.
    await expectEffects(stage);
    const sent = await backend.control<unknown[]>(`requests?path=${path}`);
    if (sent.length !== 1) throw new Error(`sent ${sent.length} times`);
  };
  await typeNewPin(page);
  await fill(page, 'PIN Lama', '999999');
  await sendOnce(Endpoints.CHANGE_PIN_ENCRYPT3, 200);
  await go(page, 'CHANGE_PASSWORD');
  await fill(page, 'Masukan Kata Sandi Lama', 'Salah12345');
  await fill(page, 'Masukan Kata Sandi Baru', 'Kelvora1234');
  await sendOnce(Endpoints.CHANGE_PASSWORDS_ENCRYPT3, 400);
});

story('three taps after a wrong PIN at the lock leave the account on the phone, and no half PIN', async stage => {
  const { page } = stage;
  await page.clock.install();
  await signInToHome(stage);
  await page.reload();
  await enterPin(page, '999999');
  // Three taps, at 0, 120 and 440 ms, on the right part of the button. If one of them reached
  // something that signs him out, the lock awaited next wouldn't be there.
  await tapPoint(page.getByRole('button', { name: 'Ok', exact: true }), [120, 320], 0.75);
  await pinLock(page).waitFor();
  // The right one at once, and too soon: its last digits don't stay for the next try.
  const right = await pinFingers(page);
  await enterPin(page, '999999');
  // "Ok" is followed by the digits, 300 ms apart. Were one of them kept, the full PIN typed next
  // would be out of step and the home wouldn't open.
  await tapPoint(page.getByRole('button', { name: 'Ok', exact: true }), [300, 300, 300, 300, 300, 300], 0.75, right);
  await enterPin(page);
  await home(page).waitFor();
});

story('two taps on the message of a wrong PIN, and the right one at once: it opens the home', async stage => {
  const { page } = stage;
  await page.clock.install();
  await signInToHome(stage);
  await page.reload();
  await pinLock(page).waitFor();
  // The keys are measured while nothing covers them, before the wrong PIN brings up its message.
  const right = await pinFingers(page);
  await enterPin(page, '999999');
  const ok = page.getByRole('button', { name: 'Ok', exact: true });
  await ok.hover();
  // Seven gaps for seven further taps: "Ok" again at 150 ms, the first digit at 500, and the
  // others every 200 ms up to 1500. All six digits must count, or the home stays shut.
  await tapPoint(ok, [150, 350, 200, 200, 200, 200, 200], 0.5, [await fingerOn(ok), ...right]);
  await home(page).waitFor();
});

/** As a second tap comes: a moment after the first. A finger can't reach it then. */
const tapAtOnce = (target: Locator) =>
  target.click({ timeout: 150 }).then(
    () => {
      // Reached when the click went through within 150 ms. The error isn't swallowed by the
      // handler below, because the second function given to `then` catches failures of the click
      // and not those of the first function.
      throw new Error('the second tap is heard');
    },
    () => {},
  );

phoneStory('the second tap on what has closed reaches nothing below it, and the next one does', async stage => {
  const { page, backend } = stage;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await openHome(stage, '14');
  await fillFarmLoan(page);
  await refuseLoan(stage);
  await press(page, 'Ajukan Pinjaman');
  await page.waitForTimeout(1000);
  await press(page, 'Ok');
  await tapAtOnce(button('Ajukan Pinjaman'));
  await expectEffects(stage);
  // The same button, now pressed with patience: `press` gets through once the button takes taps
  // again, and this time the loan is filed.
  await press(page, 'Ajukan Pinjaman');
  await page.getByText(/Nomor virtual account/).waitFor();

  // The same with a message that the phone itself shows.
  await go(page, 'CHAT');
  await page.getByRole('button', { name: 'Selamat datang' }).first().click();
  await fill(page, 'Tulis Pesan', 'Halo');
  await backend.control('faults', { path: Endpoints.CHAT_SENDMESSAGEPOST, kind: 'lost' });
  await press(page, 'KIRIM');
  await page.getByRole('alertdialog').getByText('mungkin sudah diproses').waitFor();
  await page.waitForTimeout(1000);
  await press(page, 'OK');
  await tapAtOnce(button('KIRIM'));
  // The answer to the message was lost but the server has posted it, so it counts once. A second
  // tap that had been heard would have added another `messagePosted`.
  await expectEffects(stage, 'loanFiled,messagePosted');
});
