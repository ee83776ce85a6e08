// Plays the main stories on the code of both phone builds. Words behind the command choose some by name and system.
//
// A phone keeps what outlives the app (phone.ts). The app runs in a world that has no more than the phones' engine
// (app.ts), above stand-ins for what is native (natives.ts), some of which a story can spoil (services.ts). It draws views,
// and hears fingers and keys (views.ts, fingers.ts, keyboard.ts). What a story asks of the browser's page, page.ts asks of
// the phone.
import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { inTime, loadStories, playAll } from '../playAll';
import { putPromoAway } from '../steps';
import { type Backend, type Stage, type Story, stories } from '../story';
import { Page } from './page';
import { Phone, type System } from './phone';

async function play(os: System, { act }: Story, backend: Backend) {
  const phone = new Phone(os, new URL(backend.url));
  const page = new Page(phone);
  const context = { setOffline: async (isOffline: boolean) => phone.setOffline(isOffline) };
  // As much of the browser as the main stories use.
  const stage = {
    page,
    context,
    backend,
    spoil: phone.spoil,
    open: async (path = '') => phone.open(new URL(path, backend.url).searchParams.get('link')),
    renewWindow: async () => (os === 'android' ? phone.app.renewWindow() : page.reload()),
    restarts: os === 'ios',
  } as unknown as Stage;
  try {
    // The real server may answer so. Chromium, which counts as an Android phone, meets our full answers.
    if (os === 'android') await backend.control('reset', { loose: true });
    await putPromoAway(stage.page);
    await inTime(act(stage));
    if (phone.troubles.length) throw new Error('the app has told errors');
  } catch (error) {
    const reason = error instanceof Error ? error.message : error;
    throw new Error([reason, ...phone.troubles, `On the screen: ${page.text()}`].join('\n'));
  } finally {
    phone.app.end();
  }
}

async function main() {
  // Phones let it pass; here it would end all other stories, too.
  process.on('unhandledRejection', reason => console.log('Nobody has caught:', reason));
  for (const folder of [dirname(__dirname), __dirname]) await loadStories(folder);
  const plays = (['android', 'ios'] as const).flatMap(os =>
    stories
      .filter(({ onPhones }) => onPhones)
      .map(story => ({ name: `${os}: ${story.name}`, act: (backend: Backend) => play(os, story, backend) })),
  );
  await playAll(plays, Number(process.env.PLAYERS) || Math.max(1, Math.floor(availableParallelism() / 2)));
  // What the app still waits for would keep the process alive.
  process.exit();
}

main();
