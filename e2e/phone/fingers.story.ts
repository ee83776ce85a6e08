import { home, pinLock, signInToHome } from '../journey';
import { phoneStory } from '../story';

const does = { '+': 'touchstart', '>': 'touchmove', '-': 'touchend' } as const;

phoneStory('thumbs type the PIN', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  for (const steps of [
    // One lands before the other has lifted
    '1+ 1- 2+ 3+ 3- 2- 4+ 5+ 4- 6+ 5- 6-',
    // One of them twice in a row on a key
    '1+ 1- 9+ 9- 9+ 9- <+ <- <+ 2+ … <- 2- 3+ 3- 4+ 4- 5+ 5- 6+ 6-',
    // A single one rolls on its keys
    '1+ 1> 1- 2+ 2- 3+ 3> 3- 4+ 4- 5+ 5- 6+ 6> 6-',
  ]) {
    await page.reload();
    await pinLock(page).waitFor();
    for (const [sign = '', step] of steps.split(' ')) {
      const name = sign === '<' ? 'Hapus angka terakhir' : sign;
      // A key stays dark for a moment after a tap.
      if (sign === '…') await page.waitForTimeout(200);
      else await page.getByRole('button', { name, exact: true }).dispatchEvent(does[step as keyof typeof does]);
    }
    await home(page).waitFor();
  }
});
