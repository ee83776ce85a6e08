import { go, home, openHome, pinLock, reaches } from '../journey';
import { begin, borrower, enterPin, fill, press } from '../steps';
import { phoneStory, type Stage } from '../story';

/** From the home of the borrower with money in the wallet up to the PIN of a purchase. */
async function orderData({ page }: Stage) {
  await go(page, 'PURCHASE_PREPAID_PULSA');
  await fill(page, 'Nomor HP', '081299998888');
  await page.getByRole('button', { name: /^Produk, / }).click();
  await page.getByRole('radio', { name: 'Data 3 GB' }).click();
  await page.getByText('26.000').last().waitFor();
  await press(page, 'BELI');
  await reaches(page, 'VALIDATION_PIN');
}
const typePin = ({ page }: Stage) => page.getByLabel('PIN', { exact: true }).last().fill(borrower.pin);

async function expectOnePurchase({ backend }: Stage) {
  const effects = await backend.control<unknown[]>('effects');
  if (effects.length !== 1) throw new Error(`${effects.length} purchases`);
}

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

for (const fault of ['refuses', 'hangs'] as const) {
  phoneStory(
    `a phone whose secure store and device id are spoiled signs in, opens and pays: it ${fault}`,
    async stage => {
      const { page, open, spoil } = stage;
      spoil('secure store', fault);
      spoil('device id', fault);
      await openHome(stage, '15');
      await open();
      await pinLock(page).waitFor();
      await enterPin(page);
      await home(page).waitFor();
      await orderData(stage);
      await typePin(stage);
      await page.getByText('Silahkan periksa nanti').waitFor();
      await expectOnePurchase(stage);
    },
  );
}
