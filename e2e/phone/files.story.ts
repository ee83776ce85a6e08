/*
 * Stories about what the app finds again after it was ended or loaded anew. Both first bring it to
 * a state worth keeping, then cut it off and look for a sign of that state on the next screen.
 */
import { home, pinLock, signInToHome, stored } from '../journey';
import { enterPin, press, promo } from '../steps';
import { phoneStory } from '../story';

phoneStory('an app that ends right after it has written its session finds it again', async stage => {
  const { page, open } = stage;
  await signInToHome(stage);
  await page.reload();
  await enterPin(page);
  // It keeps what it has loaded for the home.
  await home(page).waitFor();
  await page.close();
  await open();
  await pinLock(page).waitFor();
});

phoneStory('the pictures of a promo, which are long texts, are there at the next start', async stage => {
  const { page, open } = stage;
  await page.removeLocatorHandler(promo(page));
  await open();
  await press(page, 'Setuju');
  await page.getByText('LEWATI').click();
  await press(page, 'MULAI');
  await promo(page).waitFor();
  // The stored text is JSON, hence the quotes inside the quotes. A reload before this could come
  // while the pictures are still being saved.
  while ((await stored(page)).bannerStatus !== '"saved"') await page.waitForTimeout(100);
  await page.reload();
  await press(page, 'Masuk');
  await promo(page).waitFor();
});
