import { Endpoints } from '../../src/network/endpoints';
import { home, pinLock, signInToHome } from '../journey';
import { enterPin, press } from '../steps';
import { phoneStory } from '../story';

phoneStory('a start at which the push service gives no token opens with the PIN', async stage => {
  const { page, spoil } = stage;
  await signInToHome(stage);
  for (const fault of ['refuses', 'hangs'] as const) {
    spoil('push token', fault);
    await page.reload();
    await enterPin(page);
    await home(page).waitFor();
  }
});

phoneStory('a new push token whose one request is lost is told at the next PIN, which opens', async stage => {
  const { page, backend, spoil } = stage;
  await signInToHome(stage);
  spoil('push token', { says: 'another token' });
  await page.reload();
  await pinLock(page).waitFor();
  await backend.control('faults', { path: Endpoints.DEVICE_ACTIVE, kind: 'drop' });
  for (const digit of '123456') await press(page, digit);
  await page.getByText(/tidak terhubung ke server/).waitFor();
  await press(page, 'OK');
  await enterPin(page);
  await home(page).waitFor();
});
