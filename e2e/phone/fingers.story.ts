import { home, pinLock, signInToHome } from '../journey';
import { phoneStory } from '../story';

phoneStory('two thumbs type the PIN, and one lands before the other has lifted', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  await page.reload();
  await pinLock(page).waitFor();
  for (const [digit = '', does] of '1+ 1- 2+ 3+ 3- 2- 4+ 5+ 4- 6+ 5- 6-'.split(' ')) {
    await page
      .getByRole('button', { name: digit, exact: true })
      .dispatchEvent(does === '+' ? 'touchstart' : 'touchend');
  }
  await home(page).waitFor();
});
