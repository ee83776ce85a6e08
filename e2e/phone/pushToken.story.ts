/*
 * Plays starts and sign-ins at which the push service gives no token or a new one. An app that is
 * signed in must open with the PIN all the same, while a sign-in without a token must say what is
 * missing and work once there is one.
 */
import { Endpoints } from '../../src/network/endpoints';
import { go, home, pinLock, signInToHome } from '../journey';
import { begin, borrower, enterPin, press, signIn } from '../steps';
import { phoneStory } from '../story';

phoneStory('a start at which the push service gives no token opens with the PIN', async stage => {
  const { page, spoil } = stage;
  await signInToHome(stage);
  // The second round starts at the home that the first has reached; its fault replaces the one
  // before.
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
  // Set once the lock stands, so that the request of the PIN meets it, not one of the start.
  await backend.control('faults', { path: Endpoints.DEVICE_ACTIVE, kind: 'drop' });
  for (const digit of '123456') await press(page, digit);
  await page.getByText(/tidak terhubung ke server/).waitFor();
  await press(page, 'OK');
  await enterPin(page);
  await home(page).waitFor();
});

phoneStory('a phone without any push token says at the sign-in what is missing', async stage => {
  const { page, open, spoil } = stage;
  spoil('push token', 'refuses');
  // It asks for the permission once, in case that helps.
  await open();
  await press(page, 'Ok');
  await begin(stage);
  await go(page, 'SIGN_IN');
  await signIn(page, borrower);
  await page.getByText(/kunci pengaman dari layanan notifikasi/).waitFor();
  await press(page, 'OK');
  // The service works again from here, so the same sign-in can now pass.
  spoil('push token');
  // A second tap within a second would count as a slip.
  await page.waitForTimeout(1000);
  await press(page, 'MASUK');
  await pinLock(page).waitFor();
});
