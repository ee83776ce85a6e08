/*
 * Stories that disturb the connection, the server's answers, the storage, the session or the
 * clock, and then look at what the app shows and what it has sent. Most run against a backend
 * steered through backend.control: a fault is laid down for a path just before the step that is to
 * meet it, and 'effects' or 'requests' are read afterwards. Effects show what really changed,
 * requests what was sent, so a repeated submit is noticed even if the server refused it. The order
 * of steps matters throughout: a fault set too early could be used up by another request, and a
 * wait begun too late could miss its answer.
 */
import type { Page, Response } from 'playwright-core';
import { Endpoints, kindOf } from '../src/network/endpoints';
import {
  accountKept,
  choice,
  go,
  home,
  newPin,
  pinLock,
  reaches,
  signInToHome,
  signInToLock,
  typeNewPin,
} from './journey';
import { begin, borrower, enterPin, fill, press, signIn } from './steps';
import { type Backend, phoneStory, type Stage, story } from './story';

/** It says what is being done: "Memuat", "Menyimpan perubahan" … */
const loading = (page: Page) => page.getByRole('dialog', { name: /^Me[mn]/ });
/**
 * Takes the last match, so that one field is meant even if several with this label are in the
 * document.
 */
const reply = (page: Page) => page.getByLabel('Tulis Pesan').last();

/**
 * Compares the kinds as one string joined by commas, so their number and their order both count:
 * 'pinChanged,messagePosted' fails if the message came first, or if either is listed twice. It
 * reads the list once and doesn't wait, so call it only after the page has shown the outcome.
 */
async function expectEffects(backend: Backend, expected: string) {
  const effects = await backend.control<{ kind: string }[]>('effects');
  const kinds = effects.map(({ kind }) => kind).join();
  if (kinds !== expected) throw new Error(`expected "${expected}", got "${kinds}"`);
}

/**
 * Leaves 'Halo' typed but not sent. The callers press KIRIM themselves, so that they can lay down
 * a fault between the typing and the sending.
 */
async function openThread(page: Page) {
  await go(page, 'CHAT');
  await page.getByRole('button', { name: 'Selamat datang' }).first().click();
  await reply(page).fill('Halo');
}

/** The conversation shows that it has arrived; the field lets go of it. */
async function replyShown(page: Page) {
  // The text is awaited before the fields are looked at, because every() is also true on a page
  // that has no textarea at all.
  await page.getByText('Halo', { exact: true }).last().waitFor();
  await page.waitForFunction(() => [...document.querySelectorAll('textarea')].every(({ value }) => value === ''));
}

story('fault: without a connection nothing is sent, now or later, and the form stays as typed', async stage => {
  const { page, context, backend } = stage;
  await signInToHome(stage);
  await typeNewPin(page);
  // The connection goes only after the form is filled, so that the submit is the first thing that
  // has to do without it.
  await context.setOffline(true);
  await page.getByText('Anda tidak terhubung internet').first().waitFor();
  await press(page, 'SELANJUTNYA');
  await page.getByRole('dialog').getByText('Anda tidak terhubung internet').waitFor();
  await press(page, 'Ok');
  // Back online before anything is checked: a request that was merely queued would now get its
  // chance to go out.
  await context.setOffline(false);
  await loading(page).waitFor({ state: 'hidden' });
  if ((await page.getByLabel('PIN Baru', { exact: true }).inputValue()) !== newPin)
    throw new Error('the form is empty');
  // The next move asks the server again: by then anything held back would have been sent.
  await go(page, 'PROFILE');
  await page.getByRole('button', { name: 'Ubah Pin' }).waitFor();
  await expectEffects(backend, '');
});

phoneStory(
  'fault: an answer is lost: a new PIN is found out as changed, a message told as open; both are made once',
  async stage => {
    const { page, backend } = stage;
    await signInToHome(stage);
    await typeNewPin(page);
    // 'lost' takes away the answer, not the deed: the effects expected at the end include this
    // change, though the app never heard of it.
    await backend.control('faults', { path: Endpoints.CHANGE_PIN_ENCRYPT3, kind: 'lost' });
    await press(page, 'SELANJUTNYA');
    await page.getByRole('alertdialog').getByText('Permintaan Anda sudah diproses').waitFor();
    await press(page, 'OK');
    await loading(page).waitFor({ state: 'hidden' });

    await openThread(page);
    await backend.control('faults', { path: Endpoints.CHAT_SENDMESSAGEPOST, kind: 'lost' });
    await press(page, 'KIRIM');
    // For the PIN the app could say that the request was processed. For a message it says only
    // "mungkin", perhaps, so the wording expected here is the weaker one.
    await page.getByRole('alertdialog').getByText('mungkin sudah diproses').waitFor();
    await press(page, 'OK');
    await replyShown(page);
    await expectEffects(backend, 'pinChanged,messagePosted');
  },
);

story('fault: two fast taps and an answer after a minute make one loading screen and one result', async stage => {
  const { page, backend } = stage;
  // The clock has to be in place before the app sets its timers, otherwise the jump of a minute
  // further down wouldn't move them.
  await page.clock.install();
  await signInToHome(stage);
  await typeNewPin(page);
  await backend.control('faults', { path: Endpoints.CHANGE_PIN_ENCRYPT3, kind: 'delay', value: 2000 });
  // Listened for before the tap, since a request that leaves at once would be missed by a wait
  // that begins after it.
  const sent = page.waitForRequest(request => request.url().endsWith(Endpoints.CHANGE_PIN_ENCRYPT3));
  const submit = page.getByRole('button', { name: 'SELANJUTNYA' }).last();
  // A handle stays with this very node, while the locator would search again by role and name at a
  // moment when the loading screen lies over the form.
  const element = await submit.elementHandle();
  await submit.dblclick();
  // The jump in time must fall between the request and its answer. It moves only the page's clock;
  // the backend's delay runs on by itself.
  await sent;
  await page.clock.fastForward(60_000);
  // Past the loading screen, which would take a real finger's tap.
  await element?.dispatchEvent('click');
  if ((await loading(page).count()) !== 1) throw new Error(`${await loading(page).count()} loading screens`);
  await page.getByText('PIN Anda berhasil diubah').waitFor();
  if ((await page.getByRole('alertdialog').count()) !== 1) throw new Error('the result is told more than once');
  await press(page, 'OK');
  await home(page).waitFor();
  await expectEffects(backend, 'pinChanged');
  // A second one would have been refused, for its old PIN.
  const requests = await backend.control<unknown[]>(`requests?path=${Endpoints.CHANGE_PIN_ENCRYPT3}`);
  if (requests.length !== 1) throw new Error(`the change was sent ${requests.length} times`);
});

/**
 * Each entry is a fault for the backend plus `what`, the name under which a failure is reported.
 * Between them they spoil the status, the body, the callback inside it and the data, so that each
 * stage of reading an answer is met by at least one.
 */
const unusable = [
  { what: 'HTTP 500', kind: 'status', value: 500 },
  { what: 'a web page', kind: 'body' },
  { what: 'half a JSON', kind: 'body', value: '{"callback":{"responseStatus":"SUCCESS","da' },
  { what: 'nothing', kind: 'body', value: '' },
  { what: 'no callback', kind: 'noCallback' },
  {
    what: 'data under a foreign key',
    kind: 'answer',
    value: { responseStatus: 'SUCCESS', data: 'AAAAtFQ9Zm9yZWlnbg==' },
  },
];

story('fault: an unusable answer to a login is a plain message, and signs nobody in', async stage => {
  const { page, backend } = stage;
  await begin(stage);
  await go(page, 'SIGN_IN');
  // `what` is split off because it is for the error text only; the rest is spread into the fault
  // as it stands. Without a `value` in the entry, none is sent.
  for (const { what, ...fault } of unusable) {
    await backend.control('faults', { path: Endpoints.BORROWER_LOGIN_ENCRYPT, times: 2, ...fault });
    await signIn(page);
    // Either wording will do: that the server can't be reached, or that its answer can't be read.
    const message = page.getByText(/Anda tidak terhubung ke server|jawabannya tidak dapat dibaca/);
    // Replaces the bare timeout by the name of the case, as the loop runs through all of them on
    // one page.
    await message.waitFor().catch(() => {
      throw new Error(`${what} is not told`);
    });
    if (await loading(page).count()) throw new Error(`the loading screen stays after ${what}`);
    // The pattern takes "Ok" and "OK" alike, whichever the dialog of this case carries.
    await page.getByRole('button', { name: /^ok$/i }).click();
    // A button takes one press a second.
    await page.waitForTimeout(1000);
  }
  await go(page, 'PROFILE');
  // The choice in place of the profile is the proof that none of the answers has signed anyone in.
  await choice(page).waitFor();
});

story('fault: when everything fails once, the home fills all the same; garbage displaces nothing', async stage => {
  const { page, backend } = stage;
  const account = { ...borrower, telephone: '081200000004' };
  // The set of all paths asked for so far, each once however often it was requested.
  const paths = async () => new Set((await backend.control<{ path: string }[]>('requests')).map(({ path }) => path));
  const bill = page.getByText('Rp 2.180.000');
  await begin(stage);
  // What opening the app asks for is noted first and subtracted later. `loads` then holds just the
  // paths that were first requested between here and the sight of the bill, less those that kindOf
  // calls an attempt.
  const before = await paths();
  await go(page, 'SIGN_IN');
  await signIn(page, account);
  await enterPin(page);
  await bill.waitFor();
  // A PIN that got no answer isn't sent again by itself.
  const loads = [...(await paths())].filter(path => !before.has(path) && kindOf(path) !== 'attempt');
  await accountKept(page);
  await page.reload();
  await pinLock(page).waitFor();
  // Laid down only when the lock stands after the reload, so that the faults are there for what
  // unlocking loads. Each path gets its own, and the bill must still appear without any help from
  // the user.
  for (const path of loads) await backend.control('faults', { path, kind: 'status', value: 500 });
  await enterPin(page);
  await bill.waitFor();

  // From here on every path is answered with an unusable body, often enough to last to the end of
  // the story.
  await backend.control('faults', { path: '*', kind: 'body', times: 1000 });
  await go(page, 'PROFILE');
  // The bill must first go out of sight with the home screen. Otherwise the wait for it further
  // down could be met by the screen that is just being left.
  await bill.waitFor({ state: 'hidden' });
  await go(page, 'DASHBOARD_BORROWER');
  // "Data per" gives the time the figures are from: the home shows the older ones and says so.
  await page.getByText(/^Data per /).waitFor();
  await bill.waitFor();
});

phoneStory('fault: a session that ends during a submit leads to the lock, and back to the same text', async stage => {
  const { page, backend } = stage;
  const path = Endpoints.CHAT_SENDMESSAGEPOST;
  const ended = { responseStatus: 'EXPKELVO45', responseMessage: 'EXPKELVO45' };
  await signInToHome(stage);
  await openThread(page);
  // The lock of the sign-in slides away first.
  await pinLock(page).waitFor({ state: 'hidden' });
  await backend.control('faults', { path, kind: 'answer', value: ended });
  await press(page, 'KIRIM');
  await pinLock(page).waitFor();
  // Looks at once, without waiting: as soon as the lock is there, the conversation may not be
  // visible.
  if (await reply(page).isVisible()) throw new Error('the conversation shows while the app is locked');
  await enterPin(page);
  await reply(page).waitFor();
  if ((await reply(page).inputValue()) !== 'Halo') throw new Error('the reply is gone');
  // Counted before the second press. One request means that unlocking gave the text back without
  // sending it again by itself; the single 'messagePosted' at the end then comes from the user's
  // own press.
  const requests = await backend.control<unknown[]>(`requests?path=${path}`);
  if (requests.length !== 1) throw new Error(`the reply was sent ${requests.length} times`);
  await press(page, 'KIRIM');
  await replyShown(page);
  await expectEffects(backend, 'messagePosted');
});

/** Until this device is bound to the account, and while its first check runs, moves pass unasked. */
async function signInAndBind(stage: Stage) {
  const isCheck = (response: Response) => response.url().endsWith(Endpoints.SINGLE_LOGIN_CHECKING);
  // The wait begins before the sign-in, because the check may be answered while signInToHome is
  // still under way. It gets a minute, as the check may also come well after the home has
  // appeared.
  const bound = stage.page.waitForResponse(isCheck, { timeout: 60_000 });
  await signInToHome(stage);
  await bound;
}

story('fault: a login elsewhere waits for the question on screen, then signs out; no move goes on', async stage => {
  const { page, backend } = stage;
  const message = 'Akun dipakai di perangkat lain';
  const check = { path: Endpoints.SINGLE_LOGIN_CHECKING, times: 1 };
  await signInAndBind(stage);
  await go(page, 'PROFILE');
  await press(page, 'Keluar');
  const question = page.getByText('Keluar dari aplikasi Kelvora?');
  await question.waitFor();
  // A function, so that the wait starts when it is called: just before the move whose check is to
  // be caught, and not for an earlier one.
  const answered = () => page.waitForResponse(response => response.url().endsWith(check.path));
  const value = { responseStatus: 'FORCE_SIGN_IN', responseMessage: message };
  await backend.control('faults', { ...check, kind: 'answer', value });
  const first = answered();
  // This move is made with the question still open. Its check brings the news of the other login,
  // which must not push the question aside.
  await go(page, 'CHANGE_PASSWORD');
  await first;
  // Until the app has read it, moves pass unasked.
  await page.waitForTimeout(300);
  // What is known already isn't forgotten because the next check fails.
  await backend.control('faults', { ...check, times: 2, kind: 'status', value: 500 });
  // `times: 2` stands after the spread and so replaces the 1 in `check`. The failing check must
  // neither wipe out the news nor let this second move through.
  await go(page, 'CHANGE_PASSWORD');
  await question.waitFor();
  // "Tidak", no, keeps the user in the app as far as the question goes. Only now that it is
  // answered may the message about the other device appear.
  await press(page, 'Tidak');
  await page.getByRole('dialog').getByText(message).waitFor();
  if (await page.getByLabel('Masukan Kata Sandi Lama').count()) throw new Error('the move went on');
  await press(page, 'Ok');
  await choice(page).waitFor();
});

story('fault: a full storage keeps nobody out', async stage => {
  const { page, open } = stage;
  // As text: what the test runner adds to compiled functions isn't known to the page.
  await page.addInitScript(`
    const full = () => { throw new DOMException('full', 'QuotaExceededError'); };
    Storage.prototype.setItem = full;
    Cache.prototype.put = async () => full();
  `);
  // Opened by hand and only now, because an init script takes effect with the next load of a page.
  // From then on it runs before the app's own code, after the later reload as well. The replaced
  // put is async, so it rejects as a real one does instead of throwing.
  await open();
  await press(page, 'Setuju');
  await go(page, 'SIGN_IN');
  await signIn(page);
  await enterPin(page);
  await home(page).waitFor();
  await typeNewPin(page);
  await press(page, 'SELANJUTNYA');
  await page.getByText('PIN Anda berhasil diubah').waitFor();
  // Nothing could be kept, so the reload starts again at the consent.
  await page.reload();
  await page.getByRole('button', { name: 'Setuju' }).waitFor();
});

/**
 * Slows the line through the DevTools protocol, which only Chromium speaks. The latency of 400 ms
 * is twice what expectAtOnce allows, so a mark that waits for the server can't pass by luck.
 */
async function slowDown({ context, page }: Stage) {
  const line = await context.newCDPSession(page);
  const slow = { offline: false, latency: 400, downloadThroughput: 50_000, uploadThroughput: 50_000 };
  await line.send('Network.emulateNetworkConditions', slow);
}

/** Milliseconds from a tap, a script of the page, to the first loading mark that can be seen. */
const timeToMark = (page: Page, tap: string) =>
  page.evaluate<number>(`(async () => {
    const start = performance.now();
    ${tap};
    const isSeen = mark => mark.getBoundingClientRect().width > 0;
    let time = 0;
    while (time < 5000 && ![...document.querySelectorAll('[aria-label=Memuat]')].some(isSeen)) {
      await new Promise(requestAnimationFrame);
      time = performance.now() - start;
    }
    return time;
  })()`);

/** Looks at the quickest: a busy machine can hold up any one of them, a server that is waited for all of them. */
function expectAtOnce(times: number[]) {
  // Times of 450, 30 and 460 pass because of the 30; 410, 420 and 430 fail, as even the quickest
  // waited.
  if (Math.min(...times) > 200) throw new Error(`a sign of life after ${times.map(Math.round)} ms`);
}

story('fault: on a slow line a submit shows a sign of life at once, and takes no second tap', async stage => {
  const { page, backend } = stage;
  await signInToLock(stage);
  await slowDown(stage);
  const times: number[] = [];
  for (let tries = 0; tries < 3; tries++) {
    // Five digits by ordinary presses; the sixth, which completes the PIN, is left to the measured
    // script.
    for (const digit of '11111') await press(page, digit);
    const key = `[...document.querySelectorAll('[role=button]')].find(({ ariaLabel }) => ariaLabel === '1')`;
    // Both clicks happen in one go, before the page can draw anything between them. That is the
    // hardest case for a guard against double taps.
    times.push(await timeToMark(page, `const key = ${key}; key.click(); key.click()`));
    await press(page, 'Ok');
  }
  expectAtOnce(times);
  const checks = await backend.control<unknown[]>(`requests?path=${Endpoints.VALIDATION_PIN}`);
  // Three tries with a doubled last digit must make three checks; six would mean that the second
  // click got through.
  if (checks.length !== 3) throw new Error(`${checks.length} checks for three PINs`);
});

story('fault: on a slow line a move shows a sign of life before the server has allowed it', async stage => {
  const { page } = stage;
  // Without the binding, moves pass unasked and there would be no wait for the server to measure.
  await signInAndBind(stage);
  await go(page, 'PROFILE');
  await reaches(page, 'PROFILE');
  await slowDown(stage);
  const times: number[] = [];
  for (let tries = 0; tries < 3; tries++) {
    times.push(await timeToMark(page, `openScreen('CHANGE_PASSWORD')`));
    await reaches(page, 'CHANGE_PASSWORD');
    await go(page, 'PROFILE');
    await reaches(page, 'PROFILE');
  }
  expectAtOnce(times);
});

// As text: see above.
const billShows = `() => [...document.querySelectorAll('[dir=auto]')].some(text => {
  const { left, top, width, height } = text.getBoundingClientRect();
  return /^Rp\\s2.180.000$/.test(text.textContent) && document.elementFromPoint(left + width / 2, top + height / 2) === text;
})`;
/**
 * Any input with text in it counts, whether it can be seen or not. It is kept as source because
 * comeBack puts it into its script.
 */
const fieldIsFilled = `() => [...document.querySelectorAll('input')].some(field => field.value)`;

/** Gives the number of the first frame in which it can be seen. */
const comeBack = (shift: number, isSeen: string) => `(async () => {
  const isSeen = ${isSeen};
  const turn = state => {
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  };
  if (!isSeen()) return 'before it has left';
  turn('hidden');
  const now = Date.now;
  Date.now = () => now() + ${shift};
  await new Promise(requestAnimationFrame);
  turn('visible');
  for (let frame = 1; frame <= 30; frame++) {
    await new Promise(requestAnimationFrame);
    if (isSeen()) return 'in frame ' + frame;
  }
})()`;

story('fault: back after the session time, or with the clock set back, not one frame shows a balance', async stage => {
  const { page } = stage;
  await begin(stage);
  await go(page, 'SIGN_IN');
  await signIn(page, { ...borrower, telephone: '081200000004' });
  // Sixteen minutes ahead, then two hours back. The second round starts at the lock on which the
  // first one ended. comeBack wraps the Date.now it finds, so in a page that hasn't been reloaded
  // the shifts add up: +16, then -104 against the real time.
  for (const minutes of [16, -120]) {
    await enterPin(page);
    // In sight, with nothing over it any more.
    await page.getByText('Rp 2.180.000').hover();
    await loading(page).waitFor({ state: 'hidden' });
    // Nothing returned is the good result: thirty frames passed without the bill. A text is a
    // failure, also when the bill wasn't in sight to begin with, as the story would then prove
    // nothing. A bill covered by the lock counts as unseen, because billShows wants it to be the
    // topmost element at its middle.
    const seen = await page.evaluate(comeBack(minutes * 60_000, billShows));
    if (seen) throw new Error(`${minutes} minutes later the bill shows ${seen}`);
    await pinLock(page).waitFor();
  }
});

story('fault: back after hours, not one frame shows the PIN and the password that were typed before', async stage => {
  const { page } = stage;
  await begin(stage);
  await go(page, 'SIGN_IN');
  await signIn(page, { ...borrower, telephone: '081200000002' });
  await fill(page, 'PIN', newPin);
  await press(page, 'Buat PIN');
  await fill(page, 'Kata Sandi', borrower.password);
  // Three hours, 10,800,000 ms. The password just typed makes sure that a field is filled when the
  // page is hidden.
  const seen = await page.evaluate(comeBack(3 * 3600_000, fieldIsFilled));
  if (seen) throw new Error(`a field has it ${seen}`);
});
