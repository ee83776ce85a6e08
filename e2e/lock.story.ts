import type { Page } from 'playwright-core';
import { type RouteName, routes, screens } from '../src/core/navigation/screens';
import { Endpoints } from '../src/network/endpoints';
import { enlarge, outOfSight } from './findBroken';
import { go, home, logOut, pinLock, signInToHome, signInToLock } from './journey';
import { enterPin, press, turn } from './steps';
import { type Stage, story } from './story';

/** Opens a screen past all checks, with the `navigation` that the navigator hands to every screen. */
async function pushScreen(page: Page, name: RouteName) {
  await page.evaluate(route => {
    type Fiber = { memoizedProps?: { navigation?: { push?: (name: string) => void } }; sibling?: Fiber; child?: Fiber };
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const waiting = Object.keys(root)
      .filter(key => key.startsWith('__reactContainer'))
      .map(key => root[key]);
    let push: ((name: string) => void) | undefined;
    while (waiting.length) {
      const fiber = waiting.pop();
      push = fiber?.memoizedProps?.navigation?.push ?? push;
      if (fiber?.sibling) waiting.push(fiber.sibling);
      if (fiber?.child) waiting.push(fiber.child);
    }
    push?.(route);
  }, name);
}

const lockedRoutes = (Object.keys(routes) as RouteName[]).filter(name => routes[name].open !== true);
const lockedConstants = Object.entries(screens).flatMap(([constant, { screen }]) =>
  lockedRoutes.includes(screen) ? [constant] : [],
);

/** A borrower's phone, found with the app closed. */
async function findPhone(stage: Stage) {
  await signInToHome(stage);
  await stage.page.reload();
  await pinLock(stage.page).waitFor();
}

const pressHome = (page: Page) => press(page, 'Beranda');

/** Two frames after a move there must be the lock and nothing else. */
async function onlyLock(page: Page, way: string) {
  const seen = await page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    // biome-ignore lint/performance/useDomNodeTextContent: only what can be seen counts.
    return document.getElementById('root')?.innerText ?? '';
  });
  if (!seen.includes('VALIDASI PIN') || /Citra|Rp/.test(seen)) {
    throw new Error(`${way} gets past the lock:\n${seen.slice(0, 500)}`);
  }
}

story('no signed-in screen opens without the PIN, asked for by its constant', async stage => {
  await findPhone(stage);
  const failed = await stage.page.evaluate(async constants => {
    const { openScreen } = globalThis as unknown as { openScreen(name: string): void };
    for (const constant of constants) {
      openScreen(constant);
      for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
      // biome-ignore lint/performance/useDomNodeTextContent: only what can be seen counts.
      const seen = document.getElementById('root')?.innerText ?? '';
      if (!seen.includes('VALIDASI PIN') || /Citra/.test(seen)) return `${constant}: ${seen}`;
    }
  }, lockedConstants);
  if (failed) throw new Error(`Past the lock: ${failed}`);
});

story('no signed-in screen opens without the PIN, pushed straight onto the stack', async stage => {
  await findPhone(stage);
  for (const name of lockedRoutes) {
    await pushScreen(stage.page, name);
    await onlyLock(stage.page, name);
  }
});

story('neither back keys, the address bar nor launch links open the lock', async stage => {
  const { page, backend, open } = stage;
  await findPhone(stage);
  for (let press = 0; press < 3; press++) await page.keyboard.press('Escape');
  await onlyLock(page, 'the back key');
  const evil = encodeURIComponent(`https://evil.example/?next=${backend.url}/kelvora/reset/`);
  for (const address of [
    '/DashboardBorrower',
    '/#/DashboardBorrower',
    '/Profile',
    `/?link=${evil}`,
    '/?link=javascript:alert(1)',
  ]) {
    await open(address);
    await pinLock(page).waitFor();
    await onlyLock(page, address);
  }
  await page.goBack();
  await pinLock(page).waitFor();
  await onlyLock(page, "the browser's back button");
});

story('home buttons of pages that are open to everyone lead to the lock', async stage => {
  const { page } = stage;
  await findPhone(stage);
  for (const constant of ['WEBVIEW_TNC', 'WEBVIEW_PRIVACY_POLICY'] as const) {
    await go(page, constant);
    await pinLock(page).waitFor({ state: 'hidden' });
    await pressHome(page);
    await pinLock(page).waitFor();
    await onlyLock(page, `the home button of ${constant}`);
  }
  // The same from the sign-in choice, where the account is still on the device.
  await logOut(page);
  await page.getByRole('link').last().click();
  await pressHome(page);
  await pinLock(page).waitFor();
  await onlyLock(page, 'the terms');
});

story('the connection dialog leads to the help centre, and from there to the lock', async stage => {
  const { page, context } = stage;
  await findPhone(stage);
  await context.route('**/borrower/json/**', route => route.abort());
  for (const digit of '123456') await press(page, digit);
  await press(page.getByRole('alertdialog'), 'Bantuan');
  await context.unroute('**/borrower/json/**');
  // Its own loads may have failed too.
  await page.getByText('Hubungi Kami').waitFor();
  const ok = page.getByRole('alertdialog').getByRole('button', { name: 'OK' });
  if (await ok.isVisible()) await ok.click();
  await page.getByText('Profil', { exact: true }).last().click();
  await pinLock(page).waitFor();
  await onlyLock(page, 'the help centre');
});

/** Push messages that somebody else might send, each as its data. */
const hostilePushes: Record<string, unknown>[] = [
  { screen: 'DashboardBorrower', route: 'DASHBOARD_BORROWER' },
  { custom_notification: '{"type":"PROFILE","title":' },
  { custom_notification: 'null' },
  { custom_notification: JSON.stringify({ type: 'DASHBOARD_BORROWER', title: 'satu', body: {}, goTo: 'PROFILE' }) },
  {
    custom_notification: JSON.stringify({
      type: 'WEBVIEW_PAGE',
      title: '<img src=x onerror=openScreen("PROFILE")>',
      url: 'javascript:openScreen("PROFILE")',
      large_icon: 'file:///data/accountInfo.json',
      big_picture: 'http://127.0.0.1/_control/accounts',
      has_picture: true,
    }),
  },
];

story('no push message opens the lock, neither when it comes nor when it is tapped', async stage => {
  const { page, backend } = stage;
  // As text: what the test runner adds to compiled functions isn't known to the page.
  await page.addInitScript(`
    globalThis.shown = [];
    globalThis.Notification = class { constructor(title) { shown.push(this); } close() {} };
    Notification.permission = 'granted';
  `);
  await findPhone(stage);
  for (const data of hostilePushes) await backend.control('push', { data });
  // The two that can be read are shown, as texts.
  await page.waitForFunction('shown.length === 2');
  await page.evaluate('shown.forEach(notification => notification.onclick())');
  await onlyLock(page, 'a push message');
});

story('a web page in the app can neither leave its frame nor reach what lies around it', async stage => {
  const { page, context } = stage;
  const url = 'https://stranger.example/';
  const tries = [
    "top.location.href = 'https://stranger.example/login'",
    "parent.openScreen('DASHBOARD_BORROWER')",
    'parent.localStorage.length',
    'parent.document.title',
    'window.open("https://stranger.example/login").closed',
  ];
  await context.route(`${url}**`, route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<p></p><script>
        for (const attempt of ${JSON.stringify(tries)}) {
          try { eval(attempt); document.querySelector('p').append('[' + attempt + ']'); } catch {}
        }
        parent.postMessage({ type: 'openScreen', name: 'DASHBOARD_BORROWER' }, '*');
        document.body.append('done');
      </script>`,
    }),
  );
  await findPhone(stage);
  const address = page.url();
  await page.evaluate(
    ([name, link]) =>
      (globalThis as unknown as { openScreen(name: string, params: object): void }).openScreen(name, {
        title: 'Promo',
        url: link,
      }),
    ['WEBVIEW_BANNER', url] as const,
  );
  const said = page.frameLocator('iframe').locator('body');
  await said.getByText('done').waitFor();
  const succeeded = await said.locator('p').innerText();
  if (succeeded) throw new Error(`the page may do ${succeeded}`);
  if (page.url() !== address || context.pages().length !== 1) throw new Error('the page has left its frame');
  await pressHome(page);
  await pinLock(page).waitFor();
  await onlyLock(page, 'a web page');
});

story('a start without readable storage, and with services that fail, still ends behind the right PIN', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage);
  // As text: what the test runner adds to compiled functions isn't known to the page.
  await page.addInitScript(`
    const read = Storage.prototype.getItem;
    Storage.prototype.getItem = function (key) {
      if (key.startsWith('phone:')) return read.call(this, key);
      throw new Error('unreadable');
    };
  `);
  for (const path of [Endpoints.TNC_HTML, Endpoints.PRIVACY_HTML, Endpoints.BORROWER_POPULATE_PRODUCT_CODE_V1]) {
    await backend.control('faults', { path, times: 2, kind: 'status', value: 500 });
  }
  const refused = { responseStatus: 'FAILED', responseMessage: 'Server sibuk' };
  await backend.control('faults', { path: Endpoints.ATT_HTML, kind: 'answer', value: refused });
  await page.reload();
  await pinLock(page).waitFor();
  // The second try of each comes three seconds later.
  await page.waitForTimeout(4000);
  if (await page.getByRole('dialog').or(page.getByRole('alertdialog')).count()) throw new Error('the lock is covered');
  await enterPin(page);
  await home(page).waitFor();
});

story(
  'all of the lock is in sight on a small phone, also with large letters and the sign of a lost line',
  async stage => {
    const { page, context } = stage;
    await page.setViewportSize({ width: 320, height: 568 });
    await signInToLock(stage);
    // The runner's compiler names inner functions with this helper, which the page lacks.
    await page.evaluate('globalThis.__name = value => value');
    const expectWhole = async (when: string) => {
      await page.getByText('0812…003').waitFor();
      const hidden = await page.locator('body').evaluate(outOfSight);
      if (hidden > 0) throw new Error(`${hidden} points of the lock are out of sight ${when}`);
    };
    await expectWhole('at first');
    await page.evaluate(enlarge);
    await context.setOffline(true);
    await page.getByText('Anda tidak terhubung internet').waitFor();
    await expectWhole('with large letters');
  },
);

const dots = (page: Page) => page.getByRole('progressbar', { name: 'Angka PIN yang terisi' });

story(
  'the lock keeps no digits: neither after an unanswered check, which counts once, nor when the app is left',
  async stage => {
    const { page, backend } = stage;
    await findPhone(stage);
    const path = Endpoints.VALIDATION_PIN;
    await backend.control('faults', { path, kind: 'lost' });
    for (const digit of '111111') await press(page, digit);
    await page.getByText('lalu coba lagi').waitFor();
    await press(page, 'Ok');
    const expectEmpty = async (when: string) => {
      const filled = () => dots(page).getAttribute('aria-valuenow');
      // The emptied dots are drawn a moment later.
      for (let tries = 0; tries < 20 && (await filled()) !== '0'; tries++) await page.waitForTimeout(50);
      if ((await filled()) !== '0') throw new Error(`${await filled()} digits wait ${when}`);
    };
    await expectEmpty('after a lost answer');
    await page.waitForTimeout(4000);
    const checks = await backend.control<unknown[]>(`requests?path=${path}`);
    // The first one opened the home before.
    if (checks.length !== 2) throw new Error(`one PIN was checked ${checks.length - 1} times`);

    for (const digit of '12345') await press(page, digit);
    await turn(page, 'hidden');
    await expectEmpty('in an app that was left');
  },
);
