import { home, pinLock, signInToHome } from '../journey';
import { phoneStory } from '../story';

for (const [how, steps] of Object.entries({
  'and one lands before the other has lifted': '1+ 1- 2+ 3+ 3- 2- 4+ 5+ 4- 6+ 5- 6-',
  'one of them twice in a row on a key': '1+ 1- 9+ 9- 9+ 9- <+ <- <+ 2+ … <- 2- 3+ 3- 4+ 4- 5+ 5- 6+ 6-',
})) {
  phoneStory(`two thumbs type the PIN, ${how}`, async stage => {
    const { page } = stage;
    await signInToHome(stage);
    await page.reload();
    await pinLock(page).waitFor();
    for (const [sign = '', does] of steps.split(' ')) {
      const name = sign === '<' ? 'Hapus angka terakhir' : sign;
      // A key stays dark for a moment after a tap.
      if (sign === '…') await page.waitForTimeout(200);
      else
        await page.getByRole('button', { name, exact: true }).dispatchEvent(does === '+' ? 'touchstart' : 'touchend');
    }
    await home(page).waitFor();
  });
}
