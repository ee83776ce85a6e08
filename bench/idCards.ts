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

const looks: CardLook[] = [
  {},
  { turned: 2, blurred: 0.8 },
  { turned: -3, blurred: 1.2 },
  { blurred: 1.5, labels: { NIK: 'N1K', Nama: 'Narna', Agama: 'Aqama' } },
];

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
    ['Jenis Kelamin', card.gender === 'PEREMPUAN' ? 'Wanita' : 'Pria'],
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
    ['KTP Berlaku Hingga', shown(card.validUntil)],
  ];
}

/** "JL. MELATI" and "Jl Melati" are the same. */
const plain = (text: string) => text.toUpperCase().replaceAll('.', '');

/** What a field shows, and whether the borrower is asked to look at it: then it is open. */
async function read(page: Page, label: string) {
  const field = page.getByLabel(new RegExp(`^${label}(,|$)`)).last();
  const spoken = (await field.getAttribute('aria-label')) ?? '';
  const [, value = '', closed] = spoken.match(/^[^,]*, (.*?)(, tidak dapat diubah)?$/) ?? [];
  return { value: value || (await field.inputValue().catch(() => '')), isMarked: !closed };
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
  const result = { values: 0, right: 0, unmarked: [] as string[], times: [] as number[], time: 0 };
  for (const look of looks) {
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
      result.times.push(Date.now() - start);
      for (const [label, value] of valuesOf(card)) {
        const shown = await read(page, label);
        result.values++;
        if (plain(shown.value) === plain(value)) result.right++;
        else if (!shown.isMarked) result.unmarked.push(`${label}: "${shown.value}" for "${value}"`);
      }
    }
  }
  await browser.close();
  return { ...result, time: median(result.times) };
}
