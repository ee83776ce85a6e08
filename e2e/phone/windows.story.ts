import { Endpoints } from '../../src/network/endpoints';
import { go, pinLock, signInToHome } from '../journey';
import { fill, openProduct, press, turn } from '../steps';
import { phoneStory } from '../story';

phoneStory('two messages at once are both answered, and the next one is told, too', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage);
  const path = Endpoints.CHECK_USER_COMPANY;
  const data = { flag: 'True', notes: 'Cicilan dipotong dari gaji' };
  await backend.control('faults', { path, kind: 'answer', value: { responseStatus: 'SUCCESS', data } });
  await backend.control('faults', { path, kind: 'delay', value: 2000 });
  await backend.control('faults', { path: Endpoints.BORROWER_CHECK_UPGRADE_PLAFON, kind: 'drop', times: 2 });
  await openProduct(page, 'Pedagang Pulsa');
  await press(page, 'Tambah limit');
  await page.getByText(/tidak terhubung ke server/).waitFor();
  await page.waitForTimeout(2500);
  // Both are still there, each once.
  await turn(page, 'hidden');
  await turn(page, 'visible');
  await press(page, 'OK');
  await press(page, 'OK');
  await page.getByRole('alertdialog').waitFor({ state: 'hidden' });

  await go(page, 'FORGOT_PIN');
  await fill(page, 'Email aktif anda', 'orang.lain@contoh.id');
  await press(page, 'SELANJUTNYA');
  await page.getByText('Email tidak sesuai').waitFor();
});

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

phoneStory('the link of a mail opens its page, though the phone has ended the app meanwhile', async stage => {
  const { page, backend, open } = stage;
  await signInToHome(stage);
  await page.reload();
  await press(page, 'Lupa Pin');
  await fill(page, 'Email aktif anda', 'citra.maharani@contoh.id');
  await press(page, 'SELANJUTNYA');
  await page.getByRole('alertdialog').waitFor();
  const outbox = await backend.control<{ link?: string }[]>('outbox');
  const link = outbox.find(message => message.link)?.link ?? '';
  await open(`/?link=${encodeURIComponent(link)}`);
  await page.frameLocator('iframe').getByText(link).waitFor();
  await press(page, 'Kembali');
  await pinLock(page).waitFor();
});
