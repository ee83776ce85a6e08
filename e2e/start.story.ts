/*
 * Registers the stories about how the app starts: the first and second launch, a stored session
 * behind the PIN, a damaged or half-written session file, links that open a page, and a screen
 * whose code still loads. Loading the module plays nothing; `story` and `phoneStory` just add to
 * the shared list, and each `act` later gets a stage of its own. A wait that runs out of time
 * fails a story just as a thrown error does, so many steps end in a bare `waitFor`.
 */
import { RESET_PATH } from '../backend/pages/reset';
import type { Destination } from '../src/core/navigation/screens';
import { Endpoints } from '../src/network/endpoints';
import { choice, go, home, pinLock, reaches, remains, signInToHome } from './journey';
import { back, begin, enterPin, press } from './steps';
import { phoneStory, story } from './story';

phoneStory('the first start shows the terms and three slides, then the home for guests', async ({ page, open }) => {
  await open();
  await page.frameLocator('iframe').getByText('Tentang layanan').waitFor();
  await press(page, 'Setuju');
  await press(page, 'SELANJUTNYA');
  await press(page, 'SELANJUTNYA');
  await press(page, 'MULAI');
  // `isVisible` looks once and doesn't wait, so the last slide has to be gone before the check
  // below means anything.
  await page.getByRole('button', { name: 'MULAI' }).waitFor({ state: 'hidden' });
  if (await choice(page).isVisible()) throw new Error('the slides should lead to the home for guests');
});

story("the slides' buttons stand below the pictures and above the phone's own", async stage => {
  const { page, context, open } = stage;
  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 48 } });
  await open();
  await press(page, 'Setuju');
  for (const name of ['LEWATI', 'MULAI']) {
    const place = await page.getByRole('button', { name }).boundingBox();
    const picture = await page.getByRole('img').last().boundingBox();
    // The limit is 740 - 48 = 692: a button at 640 that is 44 high ends at 684 and passes, one 60
    // high ends at 700 and fails. A button without a box fails too.
    if (!place || place.y + place.height > 740 - 48) throw new Error(`${name} lies under the phone's buttons`);
    if (!picture || picture.y + picture.height > place.y) throw new Error(`${name} lies over what the picture says`);
    // Pressing LEWATI brings up the slide with MULAI, which the second round measures, so the
    // order of the names matters.
    await press(page, name);
  }
});

phoneStory('the second start skips the slides; without agreement it asks again', async ({ page, open }) => {
  await open();
  await page.getByRole('button', { name: 'Setuju' }).waitFor();
  // Nothing has been agreed to yet, so the next press finds its button only if the terms come
  // again.
  await page.reload();
  await press(page, 'Setuju');
  await page.reload();
  await choice(page).waitFor();
});

story('a stored session opens behind the PIN, on the home', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  await page.reload();
  await pinLock(page).waitFor();
  // The lock's keys and texts are drawn in fonts of our own.
  await page.waitForFunction(() => {
    // Runs in the page again and again until both families are listed; one alone keeps it waiting.
    const loaded = [...document.fonts].map(({ family }) => family);
    return loaded.includes('Roboto-Bold') && loaded.includes('material');
  });
  await enterPin(page);
  await home(page).waitFor();
});

story('a stored session opens behind the PIN even when the server answers nothing', async stage => {
  const { page, context } = stage;
  await signInToHome(stage);
  // Set before the reload, so that the lock has to come up from what the phone has stored.
  await context.route('**/borrower/json/**', route => route.abort());
  await page.reload();
  await pinLock(page).waitFor();
  await context.unroute('**/borrower/json/**');
});

story('a session file that was cut off in the middle costs a new sign-in, not the app', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  // The home writes what it loads into the file; the lock leaves it alone.
  await page.reload();
  await pinLock(page).waitFor();
  await page.evaluate(async () => {
    const folder = await caches.open('documents');
    const text = (await (await folder.match('/documents/accountInfo.json'))?.text()) ?? '';
    // Keeps the first half: `slice` drops the fraction, so 101 characters leave 50.
    await folder.put('/documents/accountInfo.json', new Response(text.slice(0, text.length / 2)));
  });
  await page.reload();
  await press(page, 'Ok');
  await choice(page).waitFor();
  const left = await remains(page);
  if (left.length) throw new Error(`still stored: ${left}`);
  // The loss is told once: this start must reach the choice without another press on Ok.
  await page.reload();
  await choice(page).waitFor();
});

story('the app closed while it writes the session file starts again', async stage => {
  const { page, context, backend } = stage;
  await signInToHome(stage);
  // Each accepted PIN writes the file anew: the page goes in the middle of it.
  await page.reload();
  await enterPin(page);
  // No wait after the last digit, as that would give the write time to finish. The new page shares
  // the context's storage and so finds what this one left.
  await page.close();
  const again = await context.newPage();
  await again.goto(backend.url);
  await pinLock(again).waitFor();
  await enterPin(again);
  await home(again).waitFor();
});

story("a launch link into the service's own pages opens there; back goes on as usual", async stage => {
  const { page, backend, open } = stage;
  await signInToHome(stage);
  const link = `${backend.url}${RESET_PATH}?ticket=none`;
  // Encoded, so that the link's own `?` and `=` stay part of the one value.
  await open(`/?link=${encodeURIComponent(link)}`);
  await page.locator(`iframe[src="${link}"]`).waitFor();
  if (await home(page).isVisible()) throw new Error('the link opens the home');
  await page.keyboard.press('Escape');
  // The link came before the PIN was given, so leaving its page must not lead past the lock.
  await pinLock(page).waitFor();
});

story('the link of a mail opens its page in the running app, and no other link does; the lock stays', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage);
  const reset = `${backend.url}${RESET_PATH}?ticket=none`;
  // The right server with another path, another host that carries the right link in its query, and
  // an address that names a screen. Merely searching a link for the reset address would let the
  // second through.
  const strangers = [`${backend.url}/kelvora/help`, `https://evil.example/?${reset}`, 'kelvora://DASHBOARD_BORROWER'];
  const loaded: string[] = [];
  page.on('request', request => loaded.push(request.url()));
  /** Back from the page leads to the screen on which the link came. */
  async function follow(screen: Destination) {
    // The good link goes last: once its page stands, the strangers have had their turn.
    for (const link of [...strangers, reset]) {
      await page.evaluate(detail => void dispatchEvent(new CustomEvent('link', { detail })), link);
    }
    await page.locator(`iframe[src="${reset}"]`).waitFor();
    await page.keyboard.press('Escape');
    await reaches(page, screen);
  }

  await go(page, 'PROFILE');
  await follow('PROFILE');
  await page.reload();
  await pinLock(page).waitFor();
  await follow('IDLE_PIN');
  // By then the home has found its session fresh.
  const loads = page.waitForRequest(`**/${Endpoints.BORROWER_SALDO_VA}`);
  await enterPin(page);
  await loads;
  // On a busy machine what the session still asks for would begin its time anew.
  await page.waitForTimeout(1000);
  // The link reaches the app before it notices that the session's time is over.
  await page.evaluate('const now = Date.now; Date.now = () => now() + 16 * 60_000;');
  // The clock now runs 960,000 ms ahead, so back must lead to the lock, not to the home on which
  // the link came.
  await follow('IDLE_PIN');
  const opened = strangers.filter(link => loaded.includes(encodeURI(link)));
  // An empty `opened` alone would also pass if links did nothing at all, so the good one must have
  // been loaded.
  if (opened.length || !loaded.includes(reset)) throw new Error(`opened: ${opened}`);
});

story('a page whose code is still on its way can be left with the back key', async ({ page, context, open }) => {
  // A handler that neither answers nor aborts leaves the request open, and the progress bar stays
  // for `back` to find.
  await context.route('**/routeTable-*.js', () => {});
  await begin({ page, open });
  await go(page, 'SIGN_IN');
  await back(page, page.getByRole('progressbar'));
  await reaches(page, 'USERS_PAGE');
});
