/*
 * Plays what happens to an app that is left for another one: hours pass, a purchase is answered or
 * its answer is lost, or the phone ends the app meanwhile. `buyAndTurnAway` leaves the app hidden
 * with a purchase made at the back end, and each story then decides how he comes back.
 * `looksWhereTold` is the way back through a restart, by the notice to the history.
 */
import { Endpoints } from '../../src/network/endpoints';
import { go, openHome, orderData, pinLock, reaches, restart, signInToHome, typePin, untilHomeLoads } from '../journey';
import { press, turn } from '../steps';
import { phoneStory, type Stage } from '../story';

phoneStory('hours in a pocket end at the lock, though a connection that returns renews the session', async stage => {
  const { page, context, spoil } = stage;
  await signInToHome(stage);
  await turn(page, 'hidden');
  // The clock jumps once the app is hidden, so the hours count as spent in the pocket.
  spoil('clock', { says: 8 * 3600_000 });
  // The connection goes and returns while the app is still hidden; the renewed session must not
  // spare him the lock.
  await context.setOffline(true);
  // The home loads, though nobody sees it.
  await untilHomeLoads(stage, () => context.setOffline(false));
  await turn(page, 'visible');
  await pinLock(page).waitFor();
});

const DAY = 24 * 3600_000;
const path = Endpoints.PURCHASE_PULSA_SEND3;

/** Buys, and turns to another app; the purchase is made, and its answer comes or gets lost after so many milliseconds. */
async function buyAndTurnAway(stage: Stage, wait: number, isLost = false) {
  const { page, backend } = stage;
  await orderData(stage);
  await backend.control('faults', { path, kind: 'delay', value: wait });
  if (isLost) await backend.control('faults', { path, kind: 'lost' });
  const purchases = async () => (await backend.control<unknown[]>('effects')).length;
  // Counted before the PIN sends anything. A second purchase in the same story starts from the
  // count that the first has left, so only a new one ends the loop below.
  const before = await purchases();
  await typePin(stage);
  await turn(page, 'hidden');
  while ((await purchases()) === before) await page.waitForTimeout(50);
}

/** After the phone has ended the app: he is told to look, and sees what he has bought. */
async function looksWhereTold(stage: Stage) {
  const { page } = stage;
  await restart(stage);
  await turn(page, 'visible');
  await go(page, 'PURCHASE_PREPAID');
  await page.getByText('mungkin sudah diproses').waitFor();
  await press(page, 'OK');
  await press(page, 'Riwayat Pembelian');
  await page.getByText('081299998888').waitFor();
}

phoneStory('what becomes of a purchase while he is in another app is told once he is back', async stage => {
  const { page } = stage;
  await openHome(stage, '15');
  await buyAndTurnAway(stage, 1000);
  // Twice the delay of 1000, so the answer is in before he turns back.
  await page.waitForTimeout(2000);
  await turn(page, 'visible');
  await page.getByText('Silahkan periksa nanti').waitFor();

  await buyAndTurnAway(stage, 1000, true);
  await page.waitForTimeout(2000);
  await turn(page, 'visible');
  await page.getByText('mungkin sudah diproses').waitFor();
  await press(page, 'OK');
  await reaches(page, 'PURCHASE_PREPAID_HISTORY');
});

phoneStory('a purchase that has succeeded in his pocket is still in doubt when the phone ends the app', async stage => {
  await openHome(stage, '15');
  await buyAndTurnAway(stage, 1000);
  await stage.page.waitForTimeout(2000);
  await looksWhereTold(stage);
});

phoneStory('what he has bought in the evening and not seen, the history shows on the next day', async stage => {
  await openHome(stage, '15');
  // The answer is still due when the app is restarted, so only the history can tell him of the
  // purchase.
  await buyAndTurnAway(stage, 20_000);
  stage.spoil('clock', { says: DAY });
  await looksWhereTold(stage);
});
