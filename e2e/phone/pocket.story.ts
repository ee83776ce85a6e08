import { pinLock, signInToHome, untilHomeLoads } from '../journey';
import { turn } from '../steps';
import { phoneStory } from '../story';

phoneStory('hours in a pocket end at the lock, though a connection that returns renews the session', async stage => {
  const { page, context, spoil } = stage;
  await signInToHome(stage);
  await turn(page, 'hidden');
  spoil('clock', { says: 8 * 3600_000 });
  await context.setOffline(true);
  // The home loads, though nobody sees it.
  await untilHomeLoads(stage, () => context.setOffline(false));
  await turn(page, 'visible');
  await pinLock(page).waitFor();
});
