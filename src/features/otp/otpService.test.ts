/*
 * Runs the OTP requests against a simulated backend, push service and dialogs, and looks at what
 * is left in the store, which page was opened and which SMS went out. Before each test a request
 * without an action puts one fresh entry at place 0 and opens no page. The tests then change that
 * live entry, the stores or the backend's answers, and call the service again.
 */
import { resetStore } from '../../core/createStore';
import { encrypt } from '../../core/cryptoHelpers';
import { forget, keep } from '../../core/storage';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { Endpoints } from '../../network/endpoints';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { pushService } from '../../platform/push/push.sim';
import { backend, opened } from '../../testApp';
import { OTPStore, restoreOtpStore } from './OTPStore';
import { OtpTypes } from './OtpTypes';
import { apiOTPSend, clearOTPStoreIndex, requestOTPService } from './otpService';

const TYPE = OtpTypes.OTP_REGISTER_BORROWER_CONST;
const PHONE = '081355501234';

beforeEach(async () => {
  // A kept store would be restored by the request below and bring back the counters of the test
  // before.
  await forget('OTP_STORE_CONST');
  resetStore(OTPStore);
  notificationStore.FCMtoken = 'token of this phone';
  borrowerStore.noHp = PHONE;
  await requestOTPService(undefined, TYPE);
});

const sms = (referenceNumber: number, phoneNumber = PHONE) => ({
  challengeCharacter: 'RBabcd',
  phoneNumber,
  referenceNumber,
  info: TYPE,
});
/**
 * Read anew each time, because a request for another phone puts a new object at place 0.
 */
const entry = () => OTPStore.data[0] as Extract<(typeof OTPStore.data)[number], { handphone: string }>;
const sentCodes = async () => (await backend.control('outbox')).filter(({ kind }: { kind: string }) => kind === 'sms');

test('the same phone goes on with its counters, another one starts anew in the same place', async () => {
  // One below the limit of 5; a fresh entry would hold null instead.
  entry().otpTried = 4;
  await requestOTPService(undefined, TYPE);
  expect(entry()).toMatchObject({ handphone: PHONE, otpTried: 4, maxErrorOTP: 5, otpCodeLength: 4 });

  borrowerStore.noHp = '081355509999';
  await requestOTPService(undefined, TYPE);
  expect(OTPStore.data).toHaveLength(1);
  expect(entry()).toMatchObject({ handphone: '081355509999', otpTried: null, isSend: false });

  // The blank entry keeps place 0, so the search by type finds nothing and the new entry is
  // appended at place 1.
  clearOTPStoreIndex(0);
  await requestOTPService(undefined, TYPE);
  expect(OTPStore.data.map(({ type }) => type)).toEqual(['', TYPE]);
});

test('refused limits are told, and the page stays shut', async () => {
  const value = { responseStatus: 'FAILED', responseMessage: 'Layanan OTP sedang sibuk' };
  await backend.control('faults', { path: Endpoints.BORROWER_OTP_CONFIG, kind: 'answer', value });
  await requestOTPService(jest.fn(), TYPE);
  expect(modalStore.confirmationText).toBe('Layanan OTP sedang sibuk');
  expect(opened).not.toHaveBeenCalled();
  await requestOTPService(jest.fn(), TYPE);
  expect(opened).toHaveBeenCalledWith('OTP_SERVICE_PAGE', expect.objectContaining({ tipe: TYPE }));
});

test('without a push token, which opens the limits, that is asked for first; else the borrower reads what is missing', async () => {
  Object.assign(notificationStore, { FCMtoken: '', newestToken: '' });
  await Promise.all([forget('FCMMtoken'), forget('newestPushToken')]);
  pushService.token = '';
  await keep('hasPermissionNotif', 'has');
  await requestOTPService(jest.fn(), TYPE);
  // Exactly one dialog: a second one about the limits would fail here.
  expect(shownDialogs().map(({ message }) => message)).toEqual([expect.stringContaining('layanan notifikasi ponsel')]);
  expect(opened).not.toHaveBeenCalled();
  pushService.token = 'a token at last';
  await requestOTPService(jest.fn(), TYPE);
  expect(opened).toHaveBeenCalledWith('OTP_SERVICE_PAGE', expect.anything());
});

test('a code whose answer got lost is asked for again without a second SMS', async () => {
  const { reffNumber } = entry();
  await backend.control('faults', { path: Endpoints.BORROWER_OTP_SENDV3, kind: 'lost' });
  await apiOTPSend(sms(reffNumber), 0);
  // Both counters began as null: otpTried becomes 0 because nothing changed it meanwhile, and
  // otpTriedResend takes the count from the answer.
  expect(entry()).toMatchObject({ isSend: true, otpTried: 0, otpTriedResend: 0 });
  expect(await sentCodes()).toHaveLength(1);
}, 10_000);

test('an answer to an earlier code changes nothing, and nothing leaves after the sign-up', async () => {
  const { reffNumber } = entry();
  // Not awaited yet, so that the reference number changes while the answer is under way.
  const answer = apiOTPSend(sms(reffNumber), 0);
  entry().reffNumber = reffNumber + 1;
  await answer;
  expect(entry().isSend).toBe(false);

  OTPStore.alreadySuccessSignUp = true;
  await apiOTPSend(sms(reffNumber + 1), 0);
  // This one SMS is from the first call, whose answer was dropped; the second call returned before
  // it posted.
  expect(await sentCodes()).toHaveLength(1);
});

test('counters of an earlier run come back, but never over newer ones', async () => {
  const kept = { data: [{ ...entry(), otpTried: 5 }], alreadySuccessSignUp: true };
  await keep('OTP_STORE_CONST', await encrypt(JSON.stringify(kept)));
  await restoreOtpStore();
  // The entry in use wins over the kept 5.
  expect(entry().otpTried).toBeNull();
  resetStore(OTPStore);
  await restoreOtpStore();
  expect(entry().otpTried).toBe(5);
  // The kept true isn't taken over; it would make apiOTPSend return without sending.
  expect(OTPStore.alreadySuccessSignUp).toBe(false);
});
