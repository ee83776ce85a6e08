/*
 * Plays the ID card step against the test backend, with the camera replaced by a direct call of
 * the action that the page gave to the router. A test opens the page, hands it a reading, works
 * the form and then looks at the screen, the stores, the pages opened and the requests received.
 * As `open` builds its review from what is kept on the phone, unmounting and opening again stands
 * for leaving and coming back.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { keep } from '../../core/storage';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { Endpoints } from '../../network/endpoints';
import { slots as paylaterPhotos } from '../../screens/paylater/registration';
import { backend, forgetMoves, opened } from '../../testApp';
import { photoOf } from '../capture/Photo';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { catalogue } from '../products/catalogue';
import type { KtpData } from './KtpData';
import { KtpRegistration } from './KtpRegistration';
import { keptReview } from './ktpCache';

const trader = catalogue.PREPAID_RESELLER_FORM.idCard;

/**
 * Looks at the last page opened only, so it has to be called before anything else is opened.
 */
const camera = () => opened.mock.lastCall?.[1] as ScreenParams['KTPRecognition'] | undefined;

/**
 * The values agree with each other, so that a test spoils just what it changes. In the number,
 * 450390 is 5 March 1990 with 40 added to the day for a woman; the month 2 in `Date` is March, as
 * months count from 0.
 */
const citra: KtpData = {
  provinsi: 'JAWA BARAT',
  kota: 'KOTA BANDUNG',
  nik: '3273024503900002',
  nama: 'CITRA MAHARANI',
  alamatTglLahir: 'BANDUNG',
  tglLahir: new Date(1990, 2, 5).getTime(),
  jenisKelamin: 'PEREMPUAN',
  golDarah: 'O',
  alamat: 'JL. MELATI NO. 12',
  rt: '003',
  rw: '007',
  kelurahan: 'DAGO',
  kecamatan: 'COBLONG',
  agama: 'ISLAM',
  statusPerkawinan: 'KAWIN',
  pekerjaan: 'WIRASWASTA',
  kewarganegaraan: 'WNI',
  berlakuHingga: 'SEUMUR HIDUP',
};

/**
 * Throws when no such button is on the screen, so each press is a check as well.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Takes the first photo or a new one, as the pattern fits both labels. The page's action returns
 * nothing to wait for, so upload and storage may still be running afterwards; tests wait for their
 * effects. `nama` also names the file, which tells photos apart.
 */
async function photograph(card: Partial<KtpData> = {}, unclear: (keyof KtpData)[] = []) {
  press(/^(Ambil foto|Foto Ulang): Foto KTP/);
  const cameraData = { uri: `file:///${card.nama}.jpg`, width: 1400, height: 880 };
  await act(async () => camera()?.action?.({ ktpData: { ...citra, ...card }, unclear, places: {}, cameraData }));
}

/**
 * The stored review is read before the page is drawn, so whatever a test expects to find again
 * must have been kept by then. The empty `act` lets the first effects settle.
 */
async function open() {
  const take = (card: object) => Object.assign(onBoardingBorrowerStore, card);
  render(<KtpRegistration codeName="PREPAID_RESELLER_FORM" product={trader} review={await keptReview()} take={take} />);
  await act(async () => {});
}

beforeEach(async () => {
  await signInToTestBackend('081200000001');
});

test('without a photo nothing goes on', async () => {
  await open();
  press('SELANJUTNYA');
  screen.getByText('Foto KTP Kosong');
  expect(modalStore.confirmationText).toBe('Terdapat data yang belum lengkap');
});

test('a picture alone is no card that was read, whichever page it comes from', async () => {
  // This id is expected again below as `uploadFileId`: the card replaces the picture already at
  // the server instead of joining it.
  await keep('DATA_PERSONAL', 20_001);
  await photoOf(registrationPhotosUploadStore.ktp).take({ uri: 'file:///plain.jpg', width: 600, height: 400 });
  await open();
  screen.getByText('Ambil foto dulu, data diri terisi sendiri');

  // The card that is read then takes its place, also for the page that knows it by another name.
  await photograph({ nama: 'CITRA' });
  await screen.findByText('Nama');
  // The other page's slot has to report the upload too, though this page never touched it.
  await waitFor(() => expect(photoOf(paylaterPhotos.ktp).state).toBe('sent'));
  const sent = await backend.control(`requests?path=${Endpoints.UPLOAD_IMAGE_LAT_LONG}`);
  // A simulated picture consists of three bytes and its own address, so the content shows which
  // file was sent. The list must have exactly one entry: plain.jpg was not sent.
  const photo = btoa('\xff\xd8\xfffile:///CITRA.jpg');
  expect(sent).toMatchObject([{ request: { photo, uploadFileId: 20_001 } }]);
});

test('what is doubtful is open for a correction, which the server hears of before it gets it', async () => {
  await open();
  // Makes two doubts: the number says 98 where the birth date says 1990, and `rw` is named as
  // unclear.
  await photograph({ nik: '3273024503980002' }, ['rw']);
  await screen.findByText('2 isian perlu dicek');
  screen.getByText('Tidak cocok dengan tanggal lahir');
  await screen.findByRole('button', { name: 'Kelurahan, Dago, tidak dapat diubah' });
  screen.getByRole('button', { name: 'RT, 003, tidak dapat diubah' });
  // From here the panel counts mistakes instead of doubts, which is why 2 becomes 1.
  press('SELANJUTNYA');
  await screen.findByText('1 isian lagi');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Terdapat data yang belum lengkap'));

  fireEvent.changeText(screen.getByLabelText('NIK'), citra.nik);
  fireEvent.changeText(screen.getByLabelText('RW'), '008');
  press('SELANJUTNYA');
  await waitFor(() => expect(opened).toHaveBeenLastCalledWith('BORROWER_DATA_PERSONAL_1', undefined));
  // Besides the corrections, the registration gets values derived from the reading: the religion's
  // id and the birth date in two notations.
  expect(onBoardingBorrowerStore).toMatchObject({
    ktp: citra.nik,
    rw: '008',
    religion: 'ISLAM',
    religionVal: 11,
    dateOfBirth: '05 Mar 1990',
    dateBirthV2Format: '1990-03-05',
  });
  expect(onBoardingBorrowerStore.idFotoKtp).toBeTruthy();
  const notices = await backend.control(`requests?path=${Endpoints.IS_EDITED_OCR_DATA}`);
  // Both corrections travel in a single notice.
  expect(notices).toHaveLength(1);
  // The first effect must be the save, and it names the fields as the card's reader does: `nik`,
  // not `ktp`.
  const [effect] = await backend.control('effects');
  expect(effect).toMatchObject({ kind: 'idCardSaved', changed: ['nik', 'rw'] });
  const [{ request }] = await backend.control(`requests?path=${Endpoints.UPLOAD_IMAGE_LAT_LONG}`);
  // With no earlier photo the empty id in the draft becomes null.
  const sent = { fileName: expect.stringMatching(/^DATA_KTP \w{3} /), contentType: 'image/jpg', uploadFileId: null };
  expect(request).toMatchObject(sent);
});

test('a new photo leaves nothing of the last card, neither in the form nor on the phone', async () => {
  await open();
  await photograph({}, ['nama']);
  // The empty values matter most: they must wipe those of the first card, not leave them standing.
  // `nama` is no longer unclear either, so it is locked below.
  await photograph({ nama: 'BUDI', agama: '', tglLahir: '', alamat: '' });
  await screen.findByText('Nama');
  screen.getByRole('button', { name: 'Nama, BUDI, tidak dapat diubah' });
  expect(screen.getByLabelText('Alamat').props.value).toBe('');
  // A new card is first kept with an empty id, so any other value shows that the upload has ended
  // and been stored.
  await waitFor(async () => expect((await keptReview()).draft.idFotoKtp).not.toBe(''));
  const kept = { name: 'BUDI', religion: '', streetName: '', dateOfBirth: '', dateSelectedMillis: '' };
  expect((await keptReview()).draft).toMatchObject({ ...kept, idFotoKtp: expect.any(Number) });

  // The next visit goes on with it.
  screen.unmount();
  await open();
  screen.getByRole('button', { name: 'Nama, BUDI, tidak dapat diubah' });
});

test('corrections outlive the app, but not the next photo', async () => {
  await open();
  await photograph({}, ['rw']);
  fireEvent.changeText(screen.getByLabelText('RW'), '008');
  // Waits for the correction to reach the phone; unmounting sooner could lose it.
  await waitFor(async () => expect((await keptReview()).changed).toEqual(new Set(['rw'])));
  screen.unmount();

  await open();
  expect(screen.getByLabelText('RW').props.value).toBe('008');
  // This reading has nothing unclear, so `rw` is locked again and shows the card's 009, not the
  // 008 typed before.
  await photograph({ rw: '009' });
  screen.getByRole('button', { name: 'RW, 009, tidak dapat diubah' });
  await waitFor(async () => expect((await keptReview()).draft.rw).toBe('009'));
});

test('a birthplace that no list has stays once the card is confirmed; that of the next photo is looked up again', async () => {
  // The same card serves twice. After confirmation the borrower's own Sukamaju is kept and locked;
  // the second photo ends the confirmation and opens the field again.
  const unlisted = { alamatTglLahir: 'KAMPUNG BARU' };
  await open();
  await photograph(unlisted);
  fireEvent.press(await screen.findByRole('button', { name: /^Tempat Lahir, Tempat Lahir/ }));
  fireEvent.changeText(await screen.findByLabelText('Cari'), 'Sukamaju');
  fireEvent.press(await screen.findByRole('radio', { name: /^Kota Lain/ }));
  fireEvent.changeText(screen.getByPlaceholderText('Tempat Lahir'), 'Sukamaju');
  await screen.findByRole('button', { name: /^Kelurahan, Dago/ });
  press('SELANJUTNYA');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('BORROWER_DATA_PERSONAL_1', undefined));
  screen.unmount();

  await open();
  await screen.findByRole('button', { name: /^Kelurahan, Dago/ });
  screen.getByRole('button', { name: 'Tempat Lahir, Sukamaju, tidak dapat diubah' });
  await photograph(unlisted);
  await screen.findByRole('button', { name: /^Tempat Lahir, Tempat Lahir/ });
});

test('a photo that arrives after its page was left belongs to the page that is open by then', async () => {
  // Holds the upload back by 300 ms, so that it ends after the first page is gone.
  await backend.control('faults', { path: Endpoints.UPLOAD_IMAGE_LAT_LONG, kind: 'delay', value: 300 });
  await open();
  await photograph();
  screen.unmount();
  await open();
  await screen.findByRole('button', { name: 'Kelurahan, Dago, tidak dapat diubah' });
  // The id must end up in the kept card even though the page that sent the photo no longer exists.
  await waitFor(async () => expect((await keptReview()).draft.idFotoKtp).not.toBe(''));
  forgetMoves();
  press('SELANJUTNYA');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('BORROWER_DATA_PERSONAL_1', undefined));
});

test('a city is not taken as read while its list is missing, and found once the list has come', async () => {
  // Only two requests fail, so the list can come when it is next asked for.
  await backend.control('faults', { path: Endpoints.LENDER_DATA_CITY, kind: 'drop', times: 2 });
  await open();
  await photograph();
  await screen.findByText('Daftar belum bisa dimuat');
  press('SELANJUTNYA');
  expect(await backend.control(`requests?path=${Endpoints.SAVE_OCR_DATA}`)).toEqual([]);
  // Opening the city's list and closing it without a choice is enough: the city read from the card
  // is then found, and the village after it.
  press(/^Kota/);
  press('Tutup');
  await screen.findByRole('button', { name: /^Kelurahan, Dago/ });
});

// Each row has a value that its list lacks, the endpoint of that list and the label of the field
// that must complain.
test.each([
  [{ kelurahan: 'WONOSOBO' }, Endpoints.LENDER_DATA_VILLAGE, 'Kelurahan'],
  [{ kota: 'WONOSOBO' }, Endpoints.LENDER_DATA_CITY, 'Kota'],
  [{ golDarah: 'X' }, Endpoints.BORROWER_LIST_BLOODTYPE, 'Golongan Darah'],
])('a card is not saved when a slow list turns out to lack %j', async (card, path, label) => {
  // The delay of 1.5 s keeps the list away while the button is pressed, so going on has to wait
  // for it before judging the value.
  await backend.control('faults', { path, kind: 'delay', value: 1500 });
  await open();
  await photograph(card);
  // The regions needn't be the last to come.
  if ('golDarah' in card) await screen.findByRole('button', { name: /^Kelurahan, Dago/ });
  press('SELANJUTNYA');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Terdapat data yang belum lengkap'));
  screen.getByText(`${label} tidak boleh kosong`);
  // Checked after the message has appeared, when the slow list has been dealt with.
  expect(await backend.control(`requests?path=${Endpoints.SAVE_OCR_DATA}`)).toEqual([]);
});

test('a list that fails leaves its own field alone; a refused edit leaves the form closed', async () => {
  // The religion stays as read from the card, while the regions load and lock as usual.
  await backend.control('faults', { path: Endpoints.BORROWER_LIST_RELIGION, kind: 'drop', times: 2 });
  const refusal = { responseStatus: 'FAILED', responseMessage: 'Belum bisa' };
  await backend.control('faults', { path: Endpoints.IS_EDITED_OCR_DATA, kind: 'answer', value: refusal });
  await open();
  await photograph();
  await screen.findByRole('button', { name: 'Kelurahan, Dago, tidak dapat diubah' });
  await screen.findByRole('button', { name: /^Agama, ISLAM/ });
  // Opening the whole form depends on the server's answer; as it refuses, `rw` must still be
  // locked.
  press('Edit');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Belum bisa'));
  screen.getByRole('button', { name: 'RW, 007, tidak dapat diubah' });
});
