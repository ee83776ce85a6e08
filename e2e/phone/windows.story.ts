import { go } from '../journey';
import { press } from '../steps';
import { phoneStory } from '../story';

phoneStory('a first start that asks for two permissions at once gets both', async stage => {
  const { page, open, spoil } = stage;
  // When it comes, the start goes on to its own question, while he still thinks about the camera.
  spoil('push token', { says: new Promise(done => setTimeout(done, 3000, 'late token')) });
  spoil('thought', { says: 4000 });
  await open();
  await press(page, 'Setuju');
  await go(page, 'USERS_PAGE');
  await press(page, 'Daftar');
  await press(page, 'Ambil foto');
  await page.getByText('Foto Berhasil di Unggah').waitFor();
});
