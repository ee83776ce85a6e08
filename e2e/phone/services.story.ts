import { begin, press } from '../steps';
import { phoneStory } from '../story';

phoneStory('a camera that does not start says so, and starts once it can', async stage => {
  const { page, spoil } = stage;
  await begin(stage);
  spoil('camera', 'refuses');
  await press(page, 'Daftar');
  await page.getByText(/Kamera tidak dapat dibuka/).waitFor();
  spoil('camera');
  await press(page, 'Coba lagi');
  await press(page, 'Ambil foto');
  await page.getByText('Foto Berhasil di Unggah').waitFor();
});
