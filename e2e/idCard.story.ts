/*
 * Follows an ID card from the photo through the reading to the registration form, including a
 * correction by hand. The first story breaks the line twice, once before the reading and once
 * after the saving, and then compares what the backend has recorded. The second reloads the page
 * between reading and use, so the card has to come from what the device keeps.
 */
import { Endpoints } from '../src/network/endpoints';
import { go, home, reaches, signInToHome } from './journey';
import { closeDialog, enterPin, fill, newcomer, openProduct, press, readCard, readOwnCard } from './steps';
import { phoneStory, type Stage, story } from './story';

story('the ID card fills the form, though the line was down at first; one corrected value is saved', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage, newcomer);
  await openProduct(page, 'Pedagang Pulsa');
  await page.getByRole('button', { name: /^Data Pribadi/ }).click();
  const reader = '**/ind.traineddata.gz';
  // Cuts off just the data of the text reader; the app and its backend stay within reach. The
  // route is removed before the retry, which would fail again otherwise.
  await page.route(reader, route => route.abort());
  await press(page, 'Ambil foto: Foto KTP');
  await readCard(page, 'Koneksi Bermasalah');
  await page.unroute(reader);
  await press(page, 'Coba lagi');
  await page.getByText('Cocokkan dengan KTP Anda').waitFor({ timeout: 60_000 });
  const fields = [
    ['NIK', '3273 0245 0390 0002'],
    ['Nama', 'CITRA MAHARANI'],
    ['Tempat Lahir', 'Bandung'],
    ['Tanggal Lahir', '05 Mar 1990'],
    ['Kelurahan', 'Dago'],
    ['Agama', 'ISLAM'],
    ['Berlaku Hingga', 'SEUMUR HIDUP'],
  ];
  // Each label holds name and value together, as in "Nama, CITRA MAHARANI", so a wrongly read
  // value leaves its wait unmet.
  for (const [label, value] of fields) await page.getByLabel(`${label}, ${value}`).waitFor();

  await press(page, 'Edit');
  await fill(page, 'RW', '008');
  // The answer is lost on its way: the client asks again by itself.
  await backend.control('faults', { path: Endpoints.SAVE_OCR_DATA, kind: 'lost' });
  await press(page, 'SELANJUTNYA');
  await reaches(page, 'BORROWER_DATA_PERSONAL_1');
  if ((await page.getByLabel('Nama', { exact: true }).last().inputValue()) !== 'CITRA MAHARANI') {
    throw new Error('the registration did not get the card');
  }
  // The backend saved the first request although its answer was lost, so the repeat makes a second
  // effect. Both must name rw alone: a client that sent the whole card as changed would show up
  // here.
  const effects = await backend.control<{ kind: string; changed: string[] }[]>('effects');
  const changed = effects.map(effect => `${effect.kind} ${effect.changed}`).join();
  if (changed !== 'idCardSaved rw,idCardSaved rw') throw new Error(`unexpected effects: ${changed}`);

  // The section isn't saved yet: it opens again with the card as he has corrected it.
  await go(page, 'REGISTRATION_BORROWER_NAVIGATOR');
  await page.getByRole('button', { name: /^Data Pribadi/ }).click();
  await page.getByLabel('RW, 008').last().waitFor();
});

phoneStory(
  'cash loan: an ID card that was read before the app was closed needs no second photo',
  async (stage: Stage) => {
    const { page } = stage;
    const begin = async () => {
      await press(page, 'Lihat biaya');
      await reaches(page, 'CREATE_LOAN_UPL_NO_LOGIN');
      await go(page, 'BORROWER_UPL_CONFIRMATION');
      await press(page, 'SELANJUTNYA');
    };
    await signInToHome(stage, newcomer);
    await begin();
    await readOwnCard(page);
    await page.getByText('Cocokkan dengan KTP Anda').waitFor();

    await page.reload();
    await enterPin(page);
    await home(page).waitFor();
    // Takes the same way as before the reload, but ends in an offer to use the card, where the
    // first pass led to the photo.
    await begin();
    await closeDialog(page);
    await press(page, 'Gunakan');
    await page.getByLabel('NIK, 3273 0245 0390 0002').waitFor();
  },
);
