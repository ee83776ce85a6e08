import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { go, home, newPin, pinLock, signInToHome, typeNewPin } from './journey';
import { begin, borrower, enterPin, fill, press, setClock, signIn, turn } from './steps';
import { phoneStory, type Stage } from './story';

const HOURS = 180;
const withoutPin = { ...borrower, telephone: '081200000002' };

const changed = (page: Page) => page.getByText('PIN Anda berhasil diubah').last();

/** Sends the page; the server does it, and its answer comes a while later. */
async function send({ page, backend }: Stage, path: string) {
  await backend.control('faults', { path, kind: 'delay', value: 1500 });
  await press(page, 'SELANJUTNYA');
  while (!(await backend.control<unknown[]>('effects')).length) await page.waitForTimeout(50);
}

async function changePin(stage: Stage) {
  const { page } = stage;
  await signInToHome(stage);
  await typeNewPin(page);
  await send(stage, Endpoints.CHANGE_PIN_ENCRYPT3);
}

phoneStory('who makes a PIN and is back hours later is asked for it, and home', async stage => {
  const { page } = stage;
  await begin(stage);
  await go(page, 'SIGN_IN');
  await signIn(page, withoutPin);
  await fill(page, 'PIN', newPin);
  await press(page, 'Buat PIN');
  await fill(page, 'Kata Sandi', borrower.password);
  await send(stage, Endpoints.CREATE_PIN);
  await turn(page, 'hidden');
  await setClock(page, HOURS);
  await turn(page, 'visible');
  await enterPin(page, newPin);
  await page.getByText('PIN berhasil dibuat').waitFor();
  await press(page, 'TUTUP');
  await home(page).waitFor();
});

phoneStory('a PIN that was changed while he was away for hours is told past the lock', async stage => {
  const { page } = stage;
  await changePin(stage);
  await turn(page, 'hidden');
  await page.waitForTimeout(2000);
  await setClock(page, HOURS);
  await turn(page, 'visible');
  await enterPin(page, newPin);
  await changed(page).waitFor();
  await press(page, 'OK');
  await home(page).waitFor();
});

phoneStory('the message about a changed PIN leads home past the lock that has come below it', async stage => {
  const { page } = stage;
  await changePin(stage);
  await changed(page).waitFor();
  await turn(page, 'hidden');
  await setClock(page, HOURS);
  await turn(page, 'visible');
  await pinLock(page).waitFor();
  await press(page, 'OK');
  await enterPin(page, newPin);
  await home(page).waitFor();
});

phoneStory('a typed password or PIN waits while he looks something up, and for nobody who comes later', async stage => {
  const { page } = stage;
  const expectKept = async (label: string, text: string) => {
    const cases = [
      [10, text],
      [HOURS, ''],
      [-HOURS, ''],
    ] as const;
    for (const [minutes, expected] of cases) {
      await fill(page, label, text);
      await turn(page, 'hidden');
      await setClock(page, minutes);
      await turn(page, 'visible');
      await page.waitForTimeout(100);
      const value = await page.getByLabel(label, { exact: true }).last().inputValue();
      if (value !== expected) throw new Error(`${minutes} minutes later the field "${label}" has "${value}"`);
    }
  };
  await begin(stage);
  await go(page, 'SIGN_UP');
  // That there is no selfie yet.
  await press(page, 'Ok');
  await expectKept('Kata Sandi', borrower.password);
  await go(page, 'SIGN_IN');
  await expectKept('Kata Sandi', borrower.password);
  await signIn(page, withoutPin);
  await expectKept('PIN', newPin);
});
