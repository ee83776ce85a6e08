import type { Page } from 'playwright-core';
import { RouteConstants } from '../src/core/navigation/RouteConstants';
import { go, home } from './journey';
import { begin, enterPin, fill, press, signIn } from './steps';
import { story } from './story';

const account = {
  telephone: '081299988877',
  password: 'Mawar7Zebra',
  pin: '738291',
  name: 'Citra Maharani',
  state: 'offer',
};
const newPin = '926174';
const secrets = [account.password, account.pin, newPin].flatMap(secret => [
  secret,
  Buffer.from(secret).toString('base64').replace(/=+$/, ''),
  encodeURIComponent(secret),
]);

/** Everything that the browser keeps for the app, and what stands in fields, shown or covered. */
const kept = (page: Page) =>
  page.evaluate(async () => {
    const texts = [JSON.stringify(localStorage), JSON.stringify(sessionStorage), location.href];
    for (const name of await caches.keys()) {
      const cache = await caches.open(name);
      for (const key of await cache.keys()) texts.push(key.url, (await (await cache.match(key))?.text()) ?? '');
    }
    for (const field of document.querySelectorAll('input')) texts.push(`field ${field.value}`);
    return texts;
  });

story('passwords and PINs are left nowhere: no storage, log, address or covered field', async stage => {
  const { page, backend } = stage;
  const said: string[] = [];
  page.on('console', message => said.push(message.text()));
  page.on('request', request => said.push(request.url()));
  await backend.control('accounts', account);

  const search = async (where: string) => {
    // Log lines and analytics events end there too.
    const sent = JSON.stringify(await backend.control('outbox'));
    const texts = [...said, ...(await kept(page)), sent];
    const found = texts.find(text => secrets.some(secret => text.includes(secret)));
    if (found) throw new Error(`${where} leaves a secret behind: ${found.slice(0, 300)}`);
  };

  await begin(stage);
  await go(page, RouteConstants.LOGIN);
  await fill(page, 'Nomor Handphone', account.telephone);
  await fill(page, 'Kata Sandi', account.password);
  await page.getByRole('link', { name: 'Lupa Password' }).click();
  await page.getByText('Setel Ulang Kata Sandi').waitFor();
  await search('Leaving the login');

  await press(page, 'Kembali');
  await signIn(page, account);
  await enterPin(page, account.pin);
  await home(page).waitFor();
  await search('Signing in');

  await go(page, RouteConstants.CHANGE_PIN);
  await fill(page, 'PIN Lama', account.pin);
  await fill(page, 'PIN Baru', newPin);
  await page.getByRole('link', { name: 'Lupa Pin' }).click();
  await page.getByLabel('Email aktif anda').waitFor();
  await search('Leaving the PIN change');

  await press(page, 'Kembali');
  for (const [label, pin] of [
    ['PIN Lama', account.pin],
    ['PIN Baru', newPin],
    ['Konfirmasi PIN Baru', newPin],
  ] as const) {
    await fill(page, label, pin);
  }
  await press(page, 'SELANJUTNYA');
  await page.getByText('PIN Anda berhasil diubah').waitFor();
  await press(page, 'OK');
  await home(page).waitFor();
  await search('Changing the PIN');
});
