/*
 * Drives the one-page sign-up against the test backend, from the typed fields to the created
 * account, and checks what then remains in the stores, on the disk and in the key-value storage.
 * The code page isn't rendered: its opening is recorded, and the tests take the action out of that
 * record and call it as the page would. A selfie is taken and uploaded before each test. Tests
 * that need a proven phone number go through one shared helper first, because the action exists
 * only after the form has been submitted.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { resetStore } from '../../core/createStore';
import { encryptOld } from '../../core/cryptoHelpers';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { photoOf } from '../../features/capture/Photo';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { firstSignIn } from '../../features/credentials/firstSignIn';
import { signIn } from '../../features/credentials/signIn';
import { OTPStore } from '../../features/otp/OTPStore';
import { apiOTPSend, apiOTPValidNew, type OtpAction } from '../../features/otp/otpService';
import { signOut } from '../../features/session/signOut';
import { keptSignUp } from '../../features/signUp/keptSignUp';
import { routerSignUp } from '../../features/signUp/routerSignUp';
import { Endpoints } from '../../network/endpoints';
import { disk } from '../../platform/files/files.sim';
import { keyValue } from '../../platform/storage/keyValue';
import { backend, moves, opened } from '../../testApp';
import { SignUp } from './SignUp';

const selfie = { uri: 'file:///selfie.jpg', width: 1400, height: 1000 };
const PHONE = '081355501234';

/** What the code page runs once the code is right. */
const codeAccepted = () =>
  opened.mock.calls.find(([to]) => to === 'OTP_SERVICE_PAGE')?.[1]?.action as OtpAction | undefined;

beforeEach(async () => {
  for (const store of [borrowerStore, OTPStore]) resetStore<object>(store);
  notificationStore.FCMtoken = 'token of this phone';
  netInfoStore.isOnline = true;
  // The photo must be there before the form is rendered, since the form starts sending it on
  // opening.
  await photoOf(registrationPhotosUploadStore.selfie).take(selfie);
  render(<SignUp />);
  // Waiting for the upload to finish lets a later submit find an image id instead of racing with
  // the first send.
  await screen.findByText('Foto anda sudah berhasil diupload');
});

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const submit = () => fireEvent.press(screen.getByRole('button', { name: 'SIMPAN' }));
const requests = (path: string) => backend.control(`requests?path=${path}`);

function fillIn({ phone = PHONE, email = 'Sri@Contoh.id', password = 'Sawah2026x' } = {}) {
  type('Nama Lengkap', 'Sri Wahyuni ');
  type('Nomor Handphone', phone);
  type('Email aktif anda', email);
  type('Kata Sandi', password);
}

test('every field says what is wrong with it, before the server is asked', async () => {
  fillIn({ phone: '0981355501', email: 'sri@contoh', password: '' });
  type('Nama Lengkap', 'Sr1  W');
  submit();
  await screen.findByText('Nama lengkap tidak bisa diisi dengan symbol, angka atau spasi ganda');
  screen.getByText("Nomor Handphone harus dimulai dari'08'");
  screen.getByText('Email tidak valid!');
  screen.getByText('Kata sandi tidak boleh kosong!');
  // The menu is asked about only after the local checks have passed, so an empty list shows that
  // the form stopped before its first request.
  expect(await requests(Endpoints.STATUS_MENU)).toEqual([]);
});

test.each([
  [{ phone: '081200000003' }, 'Nomor handphone sudah terdaftar.'],
  [{ password: 'sawah' }, 'Kata sandi belum memenuhi syarat.'],
])('what the server refuses stands at its field: %o', async (form, message) => {
  fillIn(form);
  submit();
  // Both waits are needed: waiting for false alone would succeed at once, before the loading
  // screen had come up.
  await waitFor(() => expect(modalStore.loadingScreen).toBe(true));
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
  screen.getByText(message);
  expect(moves()).toEqual([]);
});

/**
 * A function rather than a constant, because submitting adds the entry whose place the action is
 * given.
 */
const lastEntry = () => OTPStore.data.length - 1;

/** Fills the form in, with a blank behind the pasted password, and proves the phone, as the code page does. */
async function reachCode() {
  fillIn({ password: 'Sawah2026x ' });
  submit();
  await waitFor(() => expect(codeAccepted()).toBeDefined());
  const fields = { challengeCharacter: 'RBabcd', phoneNumber: PHONE, referenceNumber: 1, info: 'REGISTER_BORROWER' };
  // The code is read from the backend's outbox, which holds the message only after this call.
  await apiOTPSend(fields, lastEntry());
  const [sms] = await backend.control('outbox');
  await apiOTPValidNew(sms.code, PHONE);
}

test('the account is made of the form as it was sent, and nothing of it stays', async () => {
  await reachCode();
  // The name is changed after the code was asked for, yet the request below must still carry the
  // earlier one.
  type('Nama Lengkap', 'Orang Lain');
  await act(async () => codeAccepted()?.(lastEntry()));
  const [{ request }] = await requests(Endpoints.SIGN_UP_BORROWER);
  expect(request.data).toMatchObject({
    name: 'Sri Wahyuni',
    phoneNumber: PHONE,
    email: 'sri@contoh.id',
    password: await encryptOld('Sawah2026x'),
  });
  // The list is compared whole, so a second account or any other effect would fail here too.
  expect(await backend.control('effects')).toEqual([{ kind: 'accountCreated', telephone: PHONE }]);
  expect(moves()).toEqual(['OTP_SERVICE_PAGE', 'NOTIFICATION_SUCCESS']);
  expect(firstSignIn.phone).toBe(PHONE);
  expect(borrowerStore).toMatchObject({ name: '', noHp: '', email: '', password: '', imageIdUpload: null });
  expect(photoOf(registrationPhotosUploadStore.selfie).state).toBe('none');
  expect([...disk.keys()].filter(name => name.startsWith('photo-'))).toEqual([]);
});

test('he hears of his account at once, also while the storage hangs', async () => {
  await reachCode();
  const stuck = jest.spyOn(keyValue, 'remove').mockReturnValue(new Promise(() => {}));
  // The void drops the action's promise. Returning it would make act wait for the removal, which
  // never settles in this test.
  await act(async () => void codeAccepted()?.(lastEntry()));
  await waitFor(() => expect(moves()).toContain('NOTIFICATION_SUCCESS'));
  stuck.mockRestore();
});

test('whoever looks for his code while the phone ends the app finds his form again, but for the password', async () => {
  await reachCode();
  // What is kept is one quoted string of Base64 characters, not the form as readable JSON.
  expect(await keyValue.get('SIGNUP_BORROWER')).toMatch(/^"[\w+/=]+"$/);
  // Emptying the store stands in for the end of the app: whatever is in it afterwards came from
  // the storage.
  resetStore(borrowerStore);
  await routerSignUp();
  const typed = { name: 'Sri Wahyuni ', noHp: PHONE, email: 'sri@contoh.id' };
  // Without an image id the form can't be submitted as it is; a selfie has to be sent again, and
  // the password typed again.
  await waitFor(() => expect(borrowerStore).toMatchObject({ ...typed, password: '', imageIdUpload: null }));
});

test('it is there after "Ganti Akun" at another\'s lock, too, but not once somebody has signed in', async () => {
  await reachCode();
  await signOut();
  await routerSignUp();
  await waitFor(() => expect(borrowerStore).toMatchObject({ noHp: PHONE, password: '' }));

  // Also his own account, of which he never heard: what he leaves goes with his sign-out.
  await signIn('081200000003', 'Kelvora123');
  await signOut();
  expect(await keyValue.get('SIGNUP_BORROWER')).toBeNull();
});

// 61 minutes lies past the time a form is kept. With -5 the clock stands before the moment of
// saving, as when the phone's clock is set back, and the form is dropped as well.
test.each([61, -5])('after %i minutes it is gone once the app is opened', async minutes => {
  await reachCode();
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + minutes * 60_000);
  await keptSignUp();
  clock.mockRestore();
  expect(await keyValue.get('SIGNUP_BORROWER')).toBeNull();
});

test('after a lost answer the borrower is told to try signing in; the account is made once', async () => {
  await reachCode();
  await backend.control('faults', { path: Endpoints.SIGN_UP_BORROWER, kind: 'lost' });
  await act(async () => codeAccepted()?.(lastEntry()));
  expect(modalStore.confirmationText).toMatch(/akun anda mungkin sudah dibuat/);
  // With the fault "lost" the server does its work and only the answer goes missing, hence one
  // effect although the app saw no success.
  expect(await backend.control('effects')).toHaveLength(1);
  // Runs what the dialog's button would run.
  modalStore.confirmationAction();
  expect(moves().at(-1)).toBe('SIGN_IN');
});

test.each([
  ['takes the place of the one before', false],
  ['leaves the one of a sign-up whose answer got lost: whoever signs up next may be somebody else', true],
])('a new selfie %s', async (_, isLost) => {
  if (isLost) {
    await reachCode();
    await backend.control('faults', { path: Endpoints.SIGN_UP_BORROWER, kind: 'lost' });
    await act(async () => codeAccepted()?.(lastEntry()));
  }
  const first = borrowerStore.imageIdUpload;
  // Two rounds show both sides: after a lost answer the first new selfie goes up without an
  // earlier id, and the second replaces that new one, so it carries an id again.
  for (let photos = 0; photos < 2; photos++) {
    await photoOf(registrationPhotosUploadStore.selfie).take(selfie);
    await photoOf(registrationPhotosUploadStore.selfie).send();
  }
  const uploads: { request: object }[] = await requests(Endpoints.UPLOAD_IMAGE_TO_ID);
  // The first upload is the one made before each test, so it is left out.
  const [second, third] = uploads.slice(1).map(({ request }) => request);
  expect(second).toMatchObject({ uploadFileId: isLost ? null : first });
  expect(third).not.toMatchObject({ uploadFileId: null });
  // A replaced selfie keeps its id; one that was sent without an id gets another.
  expect(borrowerStore.imageIdUpload === first).toBe(!isLost);
});
