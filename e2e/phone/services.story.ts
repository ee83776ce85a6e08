/*
 * Plays the app on a phone whose services refuse, hang or say something false. A story spoils a
 * service at the moment that matters, goes on as a user would, and waits for the words or the
 * screen that prove the app has coped. `spoil` without a fault mends the service again. Stories
 * that pay also count the purchases at the back end, as the screen can't show that one was made
 * twice.
 */
import { Endpoints } from '../../src/network/endpoints';
import { go, home, openHome, orderData, reaches, restart, signInToHome, typePin } from '../journey';
import { begin, borrower, enterPin, openProduct, press, signIn, turn } from '../steps';
import { phoneStory, type Stage } from '../story';

async function expectOnePurchase({ backend }: Stage) {
  const effects = await backend.control<unknown[]>('effects');
  // None is as wrong as two.
  if (effects.length !== 1) throw new Error(`${effects.length} purchases`);
}

async function buy(stage: Stage) {
  await orderData(stage);
  await typePin(stage);
  // The count comes after this text, when the purchase has reached the back end.
  await stage.page.getByText('Silahkan periksa nanti').waitFor();
  await expectOnePurchase(stage);
}

phoneStory('a camera that does not start says so, and starts once it can', async stage => {
  const { page, spoil } = stage;
  await begin(stage);
  spoil('camera', 'refuses');
  await press(page, 'Daftar');
  await page.getByText(/Kamera tidak dapat dibuka/).waitFor();
  // Mended only after the message is shown, so the first try must have failed.
  spoil('camera');
  await press(page, 'Coba lagi');
  await press(page, 'Ambil foto');
  await page.getByText('Foto Berhasil di Unggah').waitFor();
});

phoneStory('a phone whose secure store and device id never answer signs in, opens and pays', async stage => {
  const { spoil } = stage;
  // Spoiled before the app first opens, and still so after the restart, since faults belong to the
  // phone and not to the app.
  spoil('secure store', 'hangs');
  spoil('device id', 'hangs');
  await openHome(stage, '15');
  await restart(stage);
  await buy(stage);
});

phoneStory('a phone whose secure store refuses one day opens and pays', async stage => {
  const { spoil } = stage;
  await openHome(stage, '15');
  // Unlike above, the sign-in has still had a working store; the refusal begins with the next
  // start.
  spoil('secure store', 'refuses');
  await restart(stage);
  await buy(stage);
});

phoneStory('a phone whose storage is full signs in and pays', async stage => {
  const { page, spoil } = stage;
  spoil('storage', 'refuses');
  await stage.open();
  await press(page, 'Setuju');
  await go(page, 'SIGN_IN');
  await signIn(page, { ...borrower, telephone: '081200000015' });
  await enterPin(page);
  await home(page).waitFor();
  await buy(stage);
});

/**
 * Only the report is false: requests still get through, because the phone itself isn't offline.
 */
const none = { says: { isConnected: false, type: 'NONE' } };

phoneStory('the home loads, though the phone has told of no connection and says nothing since', async stage => {
  const { page, spoil } = stage;
  await openHome(stage, '04');
  // What this home shows is kept for the next one.
  await page.getByText('Rp 2.180.000').waitFor();
  spoil('connection', none);
  await page.reload();
  await enterPin(page);
  await home(page).waitFor();
  // The text may stand in several places, and waiting for a place with more than one match throws.
  await page.getByText('Anda tidak terhubung internet').first().waitFor();
  // Mending tells the app nothing, as `spoil` calls `hearConnection` only when it sets a fault.
  // The home has to load without such news.
  spoil('connection');
  // That of the last start, if it had the time to keep it.
  await page.getByText(/^Data per /).waitFor({ state: 'hidden' });
  // With the mark of kept data gone, this amount has been loaded anew.
  await page.getByText('Rp 2.180.000').waitFor();
});

phoneStory('a purchase is paid once, though the phone denies its connection and the answer is lost', async stage => {
  const { page, backend, spoil } = stage;
  await openHome(stage, '15');
  await orderData(stage);
  // The purchase is made, but the app never hears so; trying again by itself would make a second
  // one.
  await backend.control('faults', { path: Endpoints.PURCHASE_PULSA_SEND3, kind: 'lost' });
  // What it has told last stands, though it knows better by now.
  spoil('connection', none);
  spoil('connection');
  await typePin(stage);
  await page.getByText('mungkin sudah diproses').waitFor();
  await press(page, 'OK');
  await reaches(page, 'PURCHASE_PREPAID_HISTORY');
  await expectOnePurchase(stage);
});

phoneStory('a camera that never says a word is given up', async stage => {
  const { page, spoil } = stage;
  await begin(stage);
  // No error ever comes, so the app has to stop waiting on its own.
  spoil('camera', 'hangs');
  await press(page, 'Daftar');
  await page.getByText(/Kamera tidak dapat dibuka/).waitFor();
});

phoneStory('indoors, where the phone finds no new position, a photo is sent with the last one', async stage => {
  const { page, backend, spoil } = stage;
  await signInToHome(stage);
  await openProduct(page, 'Pedagang Pulsa');
  await press(page, 'Tambah limit');
  // Spoiled after the sign-in, so that an earlier position can be known.
  spoil('position', 'hangs');
  await press(page, 'Ambil foto: Foto KTP');
  await press(page, 'Ambil foto');
  await press(page, 'Upload');
  await page.getByText('Foto terkirim').waitFor();
  const [upload] = await backend.control<{ request: { latitude: number } }[]>(
    `requests?path=${Endpoints.UPLOAD_IMAGE_LAT_LONG}`,
  );
  // Also fails if no upload has arrived, with undefined as the latitude.
  if (upload?.request.latitude !== -6.3) throw new Error(`sent from ${upload?.request.latitude}`);
});

phoneStory(
  'an app that the phone wakes before it can read anything opens with the PIN once it is in front',
  async stage => {
    const { page, spoil } = stage;
    await signInToHome(stage);
    await turn(page, 'hidden');
    // Spoiled while hidden and before the reload, so the new app starts in the background with
    // nothing to read.
    spoil('locked data', 'refuses');
    // The push service can't read its own either, and makes another.
    spoil('push token', { says: 'another token' });
    await page.reload();
    // `reload` doesn't wait for the app, which needs time to try its data and fail.
    await page.waitForTimeout(1000);
    // Readable again just before he turns to the app, as on a phone that he has unlocked.
    spoil('locked data');
    await turn(page, 'visible');
    await enterPin(page);
    await home(page).waitFor();
  },
);

phoneStory('a photo that finds the storage full says so', async stage => {
  const { page, spoil } = stage;
  await begin(stage);
  await press(page, 'Daftar');
  // The camera is open by now, so it is the keeping of the photo that fails.
  spoil('storage', 'refuses');
  await press(page, 'Ambil foto');
  await page.getByText('Ruang di HP Anda penuh').waitFor();
});
