import { Endpoints } from '../src/network/endpoints';
import { reaches, signInToHome } from './journey';
import { fill, newcomer, openProduct, press, readCard } from './steps';
import { type Stage, story } from './story';

story('the ID card fills the form; one corrected value is saved', async (stage: Stage) => {
  const { page, backend } = stage;
  await signInToHome(stage, newcomer);
  await openProduct(page, 'Pedagang Pulsa');
  await page.getByRole('button', { name: /^Data Pribadi/ }).click();
  await press(page, 'Ambil foto: Foto KTP');
  await readCard(page);
  const fields = [
    ['NIK', '3273024503900002'],
    ['Nama', 'CITRA MAHARANI'],
    ['Tempat Lahir', 'Bandung'],
    ['Tanggal Lahir', '05 Mar 1990'],
    ['Kelurahan', 'Dago'],
    ['Kode Pos', '40135'],
    ['Agama', 'ISLAM'],
    ['KTP Berlaku Hingga', 'SEUMUR HIDUP'],
  ];
  for (const [label, value] of fields) await page.getByLabel(`${label}, ${value}`).waitFor();

  await press(page, 'Edit');
  await fill(page, 'RW', '008');
  // The answer is lost on its way: the client asks again by itself.
  await backend.control('faults', { path: Endpoints.SAVE_OCR_DATA, kind: 'lost' });
  await press(page, 'SELANJUTNYA');
  await reaches(page, 'DataPersonal1');
  if ((await page.getByLabel('Nama', { exact: true }).last().inputValue()) !== 'CITRA MAHARANI') {
    throw new Error('the registration did not get the card');
  }
  const effects = await backend.control<{ kind: string; changed: string[] }[]>('effects');
  const changed = effects.map(effect => `${effect.kind} ${effect.changed}`).join();
  if (changed !== 'idCardSaved rw,idCardSaved rw') throw new Error(`unexpected effects: ${changed}`);
});
