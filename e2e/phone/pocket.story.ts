import { Endpoints } from '../../src/network/endpoints';
import { pinLock, signInToHome } from '../journey';
import { turn } from '../steps';
import { phoneStory } from '../story';

phoneStory('hours in a pocket end at the lock, though the connection came and went', async stage => {
  const { page, context, backend, spoil } = stage;
  await signInToHome(stage);
  await turn(page, 'hidden');
  const loads = async () => (await backend.control<unknown[]>(`requests?path=${Endpoints.BORROWER_SALDO_VA}`)).length;
  const before = await loads();
  for (let hour = 1; hour <= 8; hour++) {
    spoil('clock', { says: hour * 3600_000 });
    await context.setOffline(true);
    await context.setOffline(false);
  }
  // The home, which nobody sees, has renewed its session and loads.
  while ((await loads()) === before) await page.waitForTimeout(50);
  await turn(page, 'visible');
  await pinLock(page).waitFor();
});
