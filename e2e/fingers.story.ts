/*
 * Stories that send raw touches to the PIN keys, overlapping, slipping or too early, and check
 * that just the intended digits count. fingersFor turns a short notation into functions that each
 * send one touch event when called, so that a story can fire them all at once or space them out on
 * a stopped clock. The proof is mostly the PIN itself: the next screen comes only if no digit was
 * lost, added or swapped.
 */
import type { Page } from 'playwright-core';
import { go, home, openHome, payTopUp, pinLock, reaches, signInToHome } from './journey';
import { choose, enterPin, fill, press, stopClock } from './steps';
import { type Stage, story } from './story';

/**
 * Exact, so that a digit doesn't also match a button with a longer name that contains it.
 */
const key = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const does = { '+': 'touchStart', '>': 'touchMove', '-': 'touchEnd', x: 'touchCancel' } as const;

/** Fingers on the keys, as a phone's browser tells them: "1+" lands, "1>" slides off, "1-" lifts, "1x" was none. */
async function fingersFor({ page, context }: Stage, steps: string) {
  const screen = await context.newCDPSession(page);
  await screen.send('Emulation.setTouchEmulationEnabled', { enabled: true, maxTouchPoints: 5 });
  // Places are measured now and the events sent later. The keys must therefore be in sight when
  // fingersFor is called, and must not move before the touches are made.
  const touches: (() => Promise<unknown>)[] = [];
  let slid = 0;
  // Each step is split into its characters, "3+" into 3 and +, so only names of one character
  // work.
  for (const [name = '', sign] of steps.split(' ')) {
    const place = await key(page, name).boundingBox();
    if (!place) throw new Error(`${name} is out of sight`);
    const type = does[sign as keyof typeof does];
    // A slide moves the finger one key's width to the left, and the lift after it happens there
    // too. The next landing starts on its own key again.
    if (type === 'touchStart') slid = 0;
    if (type === 'touchMove') slid = place.width;
    const point = { x: place.x + place.width / 2 - slid, y: place.y + place.height / 2, id: Number(name) };
    // A cancel is sent without points; the other events name their finger by its digit, so two
    // fingers on different keys stay apart.
    const touchPoints = type === 'touchCancel' ? [] : [point];
    touches.push(() => screen.send('Input.dispatchTouchEvent', { type, touchPoints }));
  }
  return touches;
}

async function findLock({ page }: Stage) {
  await page.reload();
  await pinLock(page).waitFor();
}

story('two thumbs type the PIN on a page that stutters', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  for (const steps of [
    // Each before the other has lifted
    '3+ 4+ 3- 5+ 4- 6+ 5- 6-',
    // Now together, now in turn
    '3+ 3- 4+ 5+ 5- 4- 6+ 6-',
    // A palm and a slip press nothing
    '9+ 9x 3+ 3- 8+ 8> 8- 4+ 5+ 4- 5- 6+ 6-',
  ]) {
    await findLock(stage);
    const touches = await fingersFor(stage, steps);
    // Keys and a mouse do, too.
    await key(page, '1').press('Enter');
    await press(page, '2');
    // All of them wait until the page has done something else.
    const work = page.evaluate('for (const end = performance.now() + 400; performance.now() < end; );');
    await Promise.all([work, ...touches.map(touch => touch())]);
    await home(page).waitFor();
  }
});

story('a PIN that two thumbs begin too soon after a message leaves no digit for the next try', async stage => {
  const { page } = stage;
  await page.clock.install();
  await signInToHome(stage);
  await findLock(stage);
  // Prepared while the keys are free, before the message of the wrong PIN lies over them.
  const touches = await fingersFor(stage, '1+ 2+ 1- 3+ 2- 4+ 3- 5+ 4- 6+ 5- 6-');
  await enterPin(page, '999999');
  const ok = key(page, 'Ok');
  await ok.hover();
  await stopClock(page);
  await ok.click();
  // The first touch comes 350 ms after the message is closed and the others every 110 ms, so the
  // row may begin while the keys are still deaf and end when they hear again.
  await page.clock.runFor(350);
  for (const touch of touches) {
    await touch();
    await page.clock.runFor(110);
  }
  await page.clock.runFor(1000);
  await page.clock.resume();
  // A digit left over from the broken row would shift this PIN by one place, and the home wouldn't
  // open.
  await enterPin(page);
  await home(page).waitFor();
});

story('a second tap on a message that rests until the PIN keys are heard again presses none', async stage => {
  const { page } = stage;
  await page.clock.install();
  await signInToHome(stage);
  await findLock(stage);
  const [land, lift] = await fingersFor(stage, '5+ 5-');
  await enterPin(page, '999999');
  const ok = key(page, 'Ok');
  await ok.hover();
  await stopClock(page);
  await ok.click();
  // The finger lands 250 ms after the message was closed and lifts at 500 ms. A lift alone,
  // without a landing that was heard, must not press the 5.
  await page.clock.runFor(250);
  await land?.();
  await page.clock.runFor(250);
  await lift?.();
  await page.clock.resume();
  await enterPin(page);
  await home(page).waitFor();
});

story('the keys for the PIN of a purchase are those under his finger, also on a phone held sideways', async stage => {
  const { page } = stage;
  await openHome(stage, '15');
  await go(page, 'PURCHASE_PREPAID_EMONEY');
  await fill(page, 'Nomor Kartu', '6032981044551207');
  await choose(page, 'Produk', 'Top-up 100.000');
  await payTopUp(page);
  await page.getByText('0812…015').waitFor();
  // Turned with the dialog already open, so the keys have to find new places. fingersFor measures
  // them afterwards.
  await page.setViewportSize({ width: 740, height: 360 });
  // A dialog hears no finger in its first moment.
  await page.waitForTimeout(1000);
  const type = async (steps: string) => {
    for (const touch of await fingersFor(stage, steps)) await touch();
  };
  await type('7+ 7- 8+ 8- 9+ 9-');
  // The count is read from the progress bar, as the dialog's own account of how many digits it has
  // taken.
  const typed = await page.getByRole('progressbar').last().getAttribute('aria-valuenow');
  if (typed !== '3') throw new Error(`${typed} of three digits are in`);
  // The last row may have to be scrolled to.
  for (const _ of '789') await press(page, 'Hapus angka terakhir');
  await type('1+ 1- 2+ 2- 3+ 3- 4+ 4- 5+ 5- 6+ 6-');
  await reaches(page, 'NOTIF_PREPAID');
});
