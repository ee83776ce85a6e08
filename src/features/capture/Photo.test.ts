/*
 * Follows a photo from the shot to the server and back, with a test backend, a simulated disk and
 * a simulated position. The tests take a picture, send it, and then look at three places: the
 * requests that arrived, the id in the section's store, and the id that waits in storage until the
 * section is saved. Faults set on the upload path stand for cuts, delays and refusals.
 */
import { waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { forgetPerson } from '../../core/personalData';
import { beginProduct } from '../../core/productInProgress';
import { read } from '../../core/storage';
import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { Endpoints } from '../../network/endpoints';
import { disk } from '../../platform/files/files.sim';
import { gps, PositionError } from '../../platform/location/location.sim';
import { backend } from '../../testApp';
import { Photo, photoOf, photoSaved } from './Photo';
import { registrationPhotosUploadStore } from './registrationPhotosUploadStore';

const path = Endpoints.UPLOAD_IMAGE_LAT_LONG;
const shot = (name: string) => ({ uri: `file:///${name}.jpg`, width: 600, height: 800 });
const requests = () => backend.control(`requests?path=${path}`);
/**
 * Looked up anew at each call, since the photo belongs to the product in progress: after another
 * beginProduct this is a different object.
 */
const ktp = () => photoOf(registrationPhotosUploadStore.ktp);
/**
 * The id of a photo that was sent while its section isn't saved yet; null when none waits.
 */
const waiting = () => read('DATA_PERSONAL');

// Each test begins signed in, in product 11, with no queued permission answers and a working
// position.
beforeEach(async () => {
  await signInToTestBackend('081200000001');
  beginProduct({ codeName: '', id: 11 });
  gps.answers.length = 0;
  gps.error = undefined;
});

test('a photo goes to the server with its place, and its id to its section alone', async () => {
  await ktp().take(shot('ktp'));
  await ktp().send();
  const [{ request }] = await requests();
  // The name carries a written-out date, which matches only when it is told in the +0700 zone.
  // uploadFileId is null because no earlier photo is there to be replaced.
  expect(request).toMatchObject({
    username: '081200000001',
    fileName: expect.stringMatching(/^DATA_KTP[A-Z][a-z]{2} [A-Z][a-z]{2} \d\d \d{4} .*GMT\+0700.*\.jpg$/),
    contentType: 'image/png',
    latitude: -6.2,
    longitude: 106.8,
    uploadFileId: null,
  });
  const id = onBoardingBorrowerStore.idFotoKtp;
  expect(id).toEqual(expect.any(Number));
  expect(dataUsahaStore.idFotoUsaha).toBeNull();
  expect(await waiting()).toBe(id);

  // The section was left before it was saved, and its loader found nothing at the server.
  onBoardingBorrowerStore.idFotoKtp = '0';
  // Opening puts the waiting id back into the section; photoSaved then ends the waiting.
  await ktp().open();
  expect(onBoardingBorrowerStore.idFotoKtp).toBe(id);
  await photoSaved(registrationPhotosUploadStore.ktp);
  expect(await waiting()).toBeNull();
});

test('after a cut the same picture is sent again, also when the app was closed meanwhile', async () => {
  // The fault covers two requests; after those the path answers again, and the last send gets
  // through.
  await backend.control('faults', { path, kind: 'drop', times: 2 });
  await ktp().take(shot('ktp'));
  await ktp().send();
  expect(ktp()).toMatchObject({ state: 'failed', trouble: { kind: 'cut' } });
  expect(onBoardingBorrowerStore.idFotoKtp).not.toEqual(expect.any(Number));

  // A second object for the same slot stands for the restarted app: it knows only what disk and
  // storage hold.
  const afterRestart = new Photo(registrationPhotosUploadStore.ktp);
  disk.set('photo-DATA_KTP11-1.sent.jpg', 'left when the app was closed');
  await afterRestart.open();
  // The leftover file is swept away on opening, and the one picture still to be sent stays.
  expect([...disk.keys()].filter(name => name.startsWith('photo-'))).toHaveLength(1);
  expect(afterRestart).toMatchObject({ state: 'taken', address: expect.stringContaining('photo-DATA_KTP') });

  await ktp().send();
  expect(ktp().state).toBe('sent');
  expect(onBoardingBorrowerStore.idFotoKtp).toEqual(expect.any(Number));
});

test('the newest picture counts, and takes the place of the one before', async () => {
  await backend.control('faults', { path, kind: 'delay', value: 200 });
  await ktp().take(shot('first'));
  const sending = ktp().send();
  // The first request must have arrived before the second shot, or the newer picture could take
  // its place unsent.
  await waitFor(async () => expect(await requests()).toHaveLength(1));
  await ktp().take(shot('second'));
  await Promise.all([sending, ktp().send()]);
  const sent = await requests();
  // A simulated picture holds its own address after three leading characters, so decoding tells
  // which shot was sent.
  expect(sent.map(({ request }: { request: { photo: string } }) => atob(request.photo).slice(3))).toEqual([
    'file:///first.jpg',
    'file:///second.jpg',
  ]);
  // The second upload names the id of the first, and the store still has that id afterwards: the
  // photo was replaced, not added.
  expect(sent[1].request.uploadFileId).toBe(onBoardingBorrowerStore.idFotoKtp);
  expect(ktp().state).toBe('sent');
});

test('a photo that arrives late goes into no other product, but is offered there, too', async () => {
  await backend.control('faults', { path, kind: 'delay', value: 200 });
  // Held on to, because ktp() gives the photo of product 12 once that has begun.
  const photo = ktp();
  await photo.take(shot('ktp'));
  const sending = photo.send();
  beginProduct({ codeName: '', id: 12 });
  onBoardingBorrowerStore.idFotoKtp = '';
  await sending;
  // The late answer changes neither the new product's photo nor its id; only opening the photo
  // there brings the id in.
  expect([ktp().state, onBoardingBorrowerStore.idFotoKtp]).toEqual(['none', '']);
  await ktp().open();
  expect(onBoardingBorrowerStore.idFotoKtp).toEqual(expect.any(Number));
});

test('a refused photo leaves the stored one in place', async () => {
  onBoardingBorrowerStore.idFotoKtp = 7;
  const refusal = { responseStatus: 'FAILED', responseMessage: 'Foto terlalu gelap.' };
  await backend.control('faults', { path, kind: 'answer', value: refusal });
  await ktp().take(shot('dark'));
  await ktp().send();
  expect(ktp().trouble).toEqual({ kind: 'refused', message: 'Foto terlalu gelap.' });
  expect(onBoardingBorrowerStore.idFotoKtp).toBe(7);
  // The refused picture was still on disk for another try; forgetting it removes the file.
  ktp().forget();
  expect([...disk.keys()].filter(name => name.startsWith('photo-'))).toEqual([]);
});

test('without a place nothing is sent, and nobody is asked more than twice', async () => {
  // The first send uses up both refusals. The third answer remains, and serves the next send,
  // which is allowed but finds no position.
  gps.answers.push('denied', 'denied', 'granted');
  await ktp().take(shot('ktp'));
  await ktp().send();
  expect(ktp().trouble).toEqual({ kind: 'placeRefused' });
  expect(gps.answers).toEqual(['granted']);
  gps.error = new PositionError(2);
  await ktp().send();
  expect(ktp().trouble).toEqual({ kind: 'placeUnknown' });
  expect(await requests()).toEqual([]);
  gps.error = undefined;
  // The picture taken at the start is still held, so it goes out without a new shot.
  await ktp().send();
  expect(ktp().state).toBe('sent');
});

test('an answer that comes after the sign-out reaches nobody', async () => {
  await backend.control('faults', { path, kind: 'delay', value: 200 });
  await ktp().take(shot('ktp'));
  const sending = ktp().send();
  // Signing out earlier could stop the upload itself; here the request has arrived and only its
  // answer is outstanding.
  await waitFor(async () => expect(await requests()).toHaveLength(1));
  await forgetPerson();
  await sending;
  expect(onBoardingBorrowerStore.idFotoKtp).not.toEqual(expect.any(Number));
  expect(await waiting()).toBeNull();
  expect([...disk.keys()].filter(name => name.startsWith('photo-'))).toEqual([]);
});
