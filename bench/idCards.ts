import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { writeCameraFile } from '../e2e/cameraFile';
import type { CardLook, PrintedCard } from '../e2e/drawnCard';
import { signInToHome } from '../e2e/journey';
import { people } from '../e2e/people';
import { newcomer } from '../e2e/steps';
import { launch, median, newStage } from './pages';

/** What makes cards hard to read, and all of it at once, a little. */
const looks: Record<string, CardLook> = {
  clean: {},
  'turned and blurred': { turned: 2, blurred: 0.8 },
  'misprinted labels': { blurred: 1.5, labels: { NIK: 'N1K', Nama: 'Narna', Agama: 'Aqama' } },
  'strong pattern': { pattern: 3 },
  'worn print': { worn: 0.35 },
  'seen from the side': { tilted: 0.12 },
  bent: { bent: 0.02 },
  'uneven light': { dim: 0.6 },
  'in a shadow': { shadow: 0.5 },
  'under a lamp': { glare: 0.85 },
  'grainy picture': { noise: 14 },
  'small file': { compressed: 2 },
  'few pixels': { resolution: 0.6 },
  'all at once': {
    ...{ turned: -1.5, blurred: 0.6, tilted: 0.06, bent: 0.008, pattern: 2, worn: 0.15 },
    ...{ dim: 0.4, shadow: 0.25, noise: 7, compressed: 1 },
  },
};

/** How many of a look's values were read right, how many wrong and marked for a look, and which passed as certain. */
interface Reading {
  look: string;
  values: number;
  right: number;
  doubtful: number;
  passed: string[];
}

/** What the form should say, by the names of its fields. */
function valuesOf(card: PrintedCard): [label: string, value: string][] {
  const [place = '', date = ''] = card.birth.split(', ');
  const [rt = '', rw = ''] = card.neighbourhood.split('/');
  const months = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Agt', 'Sep', 'Okt', 'Nov', 'Des'];
  const shown = (day: string) => day.replace(/(\d\d)-(\d\d)-/, (_, d, month) => `${d} ${months[month - 1]} `);
  return [
    ['NIK', card.nik],
    ['Nama', card.name],
    ['Tempat Lahir', place],
    ['Tanggal Lahir', shown(date)],
    ['Jenis Kelamin', card.gender === 'PEREMPUAN' ? 'Perempuan' : 'Laki - laki'],
    ['Golongan Darah', card.bloodType],
    ['Alamat', card.address.join(' ')],
    ['RT', rt],
    ['RW', rw],
    ['Provinsi', card.province.replace('DAERAH ISTIMEWA', 'DI')],
    ['Kota', card.city],
    ['Kecamatan', card.district],
    ['Kelurahan', card.village],
    ['Agama', card.religion.replace('KATHOLIK', 'KATOLIK')],
    ['Status Perkawinan', card.maritalStatus],
    ['Pekerjaan', card.occupation],
    ['Berlaku Hingga', shown(card.validUntil)],
  ];
}

/** "JL. MELATI" and "Jl Melati" are the same, and a number stands in groups. */
const plain = (text: string) => text.toUpperCase().replace(/[. ]/g, '');

/** What a field shows, and whether the borrower is asked to look at it: then it is open. */
async function read(page: Page, label: string) {
  const field = page.getByLabel(new RegExp(`^${label}(,|$)`)).last();
  const spoken = (await field.getAttribute('aria-label')) ?? '';
  const [, value = '', closed] = spoken.match(/^[^,]*, (.*?)(, tidak dapat diubah)?$/) ?? [];
  const chosen = field.getByRole('radio', { checked: true });
  const typed = () =>
    field
      .inputValue()
      .catch(() => chosen.evaluateAll(options => options.map(it => it.getAttribute('aria-label')).join()));
  return { value: value || (await typed()), isMarked: !closed };
}

/** Holds drawn cards before the camera and compares the form with them. Times are from the shutter to the filled form. */
export async function idCards(url: string) {
  const camera = join(mkdtempSync(join(tmpdir(), 'cards-')), 'camera.y4m');
  writeCameraFile(camera);
  const browser = await launch([
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
    `--use-file-for-fake-video-capture=${camera}`,
  ]);
  const stage = await newStage(browser, url);
  const { page } = stage;
  await signInToHome(stage, newcomer);
  await page.evaluate(() =>
    (globalThis as unknown as { openScreen(name: string, params: object): void }).openScreen(
      'BORROWER_DATA_PERSONAL_KTP_OCR',
      { codeName: 'PREPAID_RESELLER_FORM' },
    ),
  );
  const readings: Reading[] = [];
  const times: number[] = [];
  for (const [name, look] of Object.entries(looks)) {
    const reading: Reading = { look: name, values: 0, right: 0, doubtful: 0, passed: [] };
    readings.push(reading);
    for (const card of Object.values<PrintedCard>(people)) {
      // The camera reads the file anew each time it starts.
      writeCameraFile(camera, card, look);
      await page.getByRole('button', { name: /^(Ambil foto|Foto Ulang): Foto KTP/ }).click();
      const shutter = page.getByRole('button', { name: 'Ambil foto', exact: true });
      await shutter.click();
      const start = Date.now();
      await shutter.waitFor({ state: 'detached' });
      await page.getByText('Cocokkan dengan KTP Anda').waitFor();
      await page.getByText('Memuat daftar').first().waitFor({ state: 'detached' });
      times.push(Date.now() - start);
      for (const [label, value] of valuesOf(card)) {
        const shown = await read(page, label);
        reading.values++;
        if (plain(shown.value) === plain(value)) reading.right++;
        else if (shown.isMarked) reading.doubtful++;
        else reading.passed.push(`${label}: "${shown.value}" for "${value}"`);
      }
    }
  }
  await browser.close();
  return { readings, time: median(times) };
}
