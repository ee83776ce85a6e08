/*
 * Two stories follow photos from the phone to the backend and judge them by what was really sent.
 * One turns three photos into a PDF while uploads are cut, the other scales a large picture from
 * the gallery. Both catch the upload request on its way, so they start listening before the press
 * that sends it.
 */
import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { go, signInToHome } from './journey';
import { enterPin, newcomer, photograph, press } from './steps';
import { type Stage, story } from './story';

const path = Endpoints.UPLOAD_IMAGE_LAT_LONG;

const see = (page: Page, text: string) => page.getByText(text).last().waitFor();

/** The photo or document that the app sends next. */
const nextUpload = async (page: Page): Promise<string> =>
  (await page.waitForRequest(request => request.url().endsWith(path))).postDataJSON().request.photo;

story('three photos become a PDF that opens, though the first upload was cut', async (stage: Stage) => {
  const { page, backend } = stage;
  await signInToHome(stage, newcomer);
  await go(page, 'PERSONAL_PHOTOS_NAVIGATOR');
  await press(page, 'Slip Gaji, Wajib');
  for (const photo of [1, 2, 3]) await photograph(page, `Foto ${photo}`);

  // Both cuts are used up by the time he is asked, so "Coba lagi" gets through.
  await backend.control('faults', { path, kind: 'cut', times: 2 });
  await press(page, 'SELANJUTNYA');
  await see(page, 'Tidak perlu memotret lagi');
  // The document may be recorded only after its file has arrived.
  if ((await backend.control<object[]>('effects')).length) throw new Error('saved without its file');
  // Not awaited yet: the request could be gone before anyone listened if this came after the
  // press.
  const upload = nextUpload(page);
  await press(page, 'Coba lagi');
  await press(page, 'Slip Gaji, Lengkap');

  // The app lets nothing but a PDF into this frame.
  await page.locator('iframe[title="Slip Gaji"]').waitFor();
  // Latin-1 turns each byte into one character, so the file can be searched as text. The space
  // after the 3 keeps a count of 30 from matching.
  const pdf = Buffer.from(await upload, 'base64').toString('latin1');
  if (!pdf.startsWith('%PDF-') || !pdf.includes('/Count 3 ')) throw new Error('no PDF of three pages');
  const effects = await backend.control<{ kind: string; category: string }[]>('effects');
  const saved = effects.map(({ kind, category }) => `${kind} ${category}`).join();
  // Joined into one text, a second save would show up as well as a wrong category.
  if (saved !== 'documentSaved SALARY_SLIP') throw new Error(`unexpected effects: ${saved}`);
});

/** A photo as phones take it, of 4000 by 3000 pixels. */
const largePhoto = async (page: Page) =>
  Buffer.from(
    await page.evaluate(() => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 4000, height: 3000 });
      const drawing = canvas.getContext('2d') as CanvasRenderingContext2D;
      // A hundred stripes of 30 pixels fill the height.
      for (let line = 0; line < 3000; line += 30) {
        drawing.fillStyle = `hsl(${line % 360}, 50%, 60%)`;
        drawing.fillRect(0, line, 4000, 30);
      }
      // Only what follows the comma of a data URL is base64.
      return canvas.toDataURL('image/jpeg').split(',')[1] ?? '';
    }),
    'base64',
  );

/** Photos belong to a product. Once the home has chosen the cash loan, it asks for that one's limit. */
const productChosen = (page: Page) =>
  page.waitForRequest(request => request.url().endsWith(Endpoints.CHECK_UPGRADE_PAGU_UPL));

story('without a camera a picture of the gallery is scaled and sent, and stays after a restart', async stage => {
  const { page } = stage;
  // Listening comes first in the list, as the request is sent during the sign-in.
  await Promise.all([productChosen(page), signInToHome(stage, newcomer)]);
  const photo = { name: 'ktp.jpg', mimeType: 'image/jpeg', buffer: await largePhoto(page) };
  await page.evaluate(() => {
    // Fails as a browser without a camera does. It lasts until the page is reloaded.
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('none', 'NotFoundError'));
  });
  await go(page, 'REGISTRATION_PHOTOS_UPLOAD');
  await press(page, 'Ambil foto: Foto KTP');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Pilih dari galeri')]);
  await chooser.setFiles(photo);
  const upload = nextUpload(page);
  await press(page, 'Upload');
  await see(page, 'Foto terkirim.');
  // The browser decodes the sent picture, so its real size counts: 4000 by 3000 becomes 600 by
  // 450, with the same proportions.
  const size = await page.evaluate(
    async base64 => {
      const image = Object.assign(new Image(), { src: `data:image/jpeg;base64,${base64}` });
      await image.decode();
      return `${image.width}x${image.height}`;
    },
    await upload,
  );
  if (size !== '600x450') throw new Error(`the photo was sent as ${size}`);

  // What the page held in memory is lost here, so the photo must come from elsewhere.
  await page.reload();
  await Promise.all([productChosen(page), enterPin(page)]);
  await go(page, 'REGISTRATION_PHOTOS_UPLOAD');
  await page.getByRole('button', { name: 'Foto Ulang: Foto KTP' }).waitFor();
  await press(page, 'SELANJUTNYA');
});
