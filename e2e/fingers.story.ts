import type { Page } from 'playwright-core';
import { home, pinLock, signInToHome } from './journey';
import { press } from './steps';
import { type Stage, story } from './story';

const key = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const does = { '+': 'touchStart', '>': 'touchMove', '-': 'touchEnd', x: 'touchCancel' } as const;

/** Fingers on the keys, as a phone's browser tells them: "1+" lands, "1>" slides off, "1-" lifts, "1x" was none. */
async function type({ page, context }: Stage, steps: string) {
  const screen = await context.newCDPSession(page);
  await screen.send('Emulation.setTouchEmulationEnabled', { enabled: true, maxTouchPoints: 5 });
  const touches = [];
  let slid = 0;
  for (const [name = '', sign] of steps.split(' ')) {
    const place = await key(page, name).boundingBox();
    if (!place) throw new Error(`${name} is out of sight`);
    const type = does[sign as keyof typeof does];
    if (type === 'touchStart') slid = 0;
    if (type === 'touchMove') slid = place.width;
    const point = { x: place.x + place.width / 2 - slid, y: place.y + place.height / 2, id: Number(name) };
    touches.push({ type, touchPoints: type === 'touchCancel' ? [] : [point] });
  }
  // All of them wait until the page has done something else.
  const work = page.evaluate('for (const end = performance.now() + 400; performance.now() < end; );');
  await Promise.all([work, ...touches.map(touch => screen.send('Input.dispatchTouchEvent', touch))]);
}

for (const [how, steps] of Object.entries({
  'each before the other has lifted': '3+ 4+ 3- 5+ 4- 6+ 5- 6-',
  'now together, now in turn': '3+ 3- 4+ 5+ 5- 4- 6+ 6-',
  'and a palm and a slip press nothing': '9+ 9x 3+ 3- 8+ 8> 8- 4+ 5+ 4- 5- 6+ 6-',
})) {
  story(`two thumbs type the PIN on a page that stutters, ${how}`, async stage => {
    const { page } = stage;
    await signInToHome(stage);
    await page.reload();
    await pinLock(page).waitFor();
    // Keys and a mouse do, too.
    await key(page, '1').press('Enter');
    await press(page, '2');
    await type(stage, steps);
    await home(page).waitFor();
  });
}
