import { home, pinLock, signInToHome } from '../journey';
import { enterPin } from '../steps';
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
