import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { accountKept, choice, go, home, reaches } from './journey';
import { begin, borrower, enterPin, fill, openProduct, press, signIn } from './steps';
import { type Stage, story } from './story';

/** Has given half of the data. */
const halfway = { ...borrower, telephone: '081200000012' };
const NAME = 'Warung Bu Siti';

async function enter(stage: Stage) {
  const { page } = stage;
  await go(page, 'SIGN_IN');
  await signIn(page, halfway);
  await enterPin(page);
  await home(page).waitFor();
}

async function openBusiness(page: Page) {
  await openProduct(page, 'Pedagang Pulsa');
  await page.getByText('2 langkah lagi').waitFor();
  await openForm(page);
}

async function openForm(page: Page) {
  await page.getByRole('button', { name: /^Data Usaha/ }).click();
  await reaches(page, 'registrationPhotosUpload');
  await press(page, 'SELANJUTNYA');
  await page.getByLabel('Nama Usaha').waitFor();
}

const expectName = (page: Page, name: string) =>
  page.waitForFunction(
    wanted => document.querySelector<HTMLInputElement>('[aria-label="Nama Usaha"]')?.value === wanted,
    name,
  );

story(
  'registration: a half-typed form outlives a restart and a lost answer, and goes with the sign-out',
  async stage => {
    const { page, backend } = stage;
    await begin(stage);
    await enter(stage);
    await accountKept(page);
    await openBusiness(page);
    const before = await page.getByLabel('Nama Usaha').inputValue();
    await fill(page, 'Nama Usaha', NAME);
    await page.waitForFunction(() => Object.keys(localStorage).some(key => key.startsWith('draft/')));
    await page.reload();
    await enterPin(page);
    await home(page).waitFor();
    await openBusiness(page);
    await expectName(page, NAME);

    await page.reload();
    await press(page, 'Ganti Akun');
    await press(page, 'Ya');
    await choice(page).waitFor();
    const left = await page.evaluate(() => Object.keys(localStorage).filter(key => key.startsWith('draft/')));
    if (left.length > 0) throw new Error(`${left} is left after the sign-out`);

    await enter(stage);
    await openBusiness(page);
    await expectName(page, before);
    await fill(page, 'Nama Usaha', NAME);
    await backend.control('faults', { path: Endpoints.BORROWER_SAVE_DATA_USAHA, times: 1, kind: 'lost' });
    await press(page, 'SIMPAN');
    await reaches(page, 'registrationNavigator');
    await openForm(page);
    await expectName(page, NAME);
  },
);
