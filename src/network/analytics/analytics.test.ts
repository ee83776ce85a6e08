/*
 * Calls the attribution and marketing trackers and reads what reaches the simulated services from
 * analyticsCalls, a list that the tests share and that last() reads from its end. The stores are
 * shared too and nothing here puts them back, so a telephone or push token that one test sets is
 * still there for the next.
 */
import { settings } from '../../core/settings';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { analyticsCalls } from '../../platform/analytics/analytics.sim';
import {
  appsFlyerGetAppsFlyerUID,
  appsFlyerTrackEvent,
  appsFlyerTrackStatus,
  startAttribution,
  updateUninstallToken,
} from './appsFlyerEvents';
import { netcoreTrackEvent, netcoreTrackEventLoan } from './netcoreEvents';

const last = () => analyticsCalls.at(-1);

test('attribution events carry their status, or say that there was nothing to carry', () => {
  appsFlyerTrackStatus('ksv_reg_bank', 'SUCCESS');
  expect(last()).toMatchObject({ name: 'ksv_reg_bank', values: { ksv_reg_bank_status: 'SUCCESS' } });
  appsFlyerTrackEvent('ksv_create_loan');
  expect(last()).toMatchObject({ name: 'ksv_create_loan', values: { status: 'Err Empty Value' } });
});

test('marketing events name the user, apart from the loan event', () => {
  netcoreTrackEvent('on dashboard', 'Budi', 'budi@contoh.id', 'SUCCESS');
  expect(last()?.values).toEqual({ username: null, name: 'Budi', email: 'budi@contoh.id', responseStatus: 'SUCCESS' });
  loginStore.telephone = '0811';
  netcoreTrackEvent('on dashboard', 'Budi', 'budi@contoh.id', 'SUCCESS');
  expect(last()?.values?.username).toBe('0811');
  const loan = { name: 'Budi', email: null, amount: '1000000', tenor: 3, purpose: 'Usaha', payment: 'Gaji' };
  netcoreTrackEventLoan('on loan submited', { ...loan, promocode: '', responseStatus: 'SUCCESS' });
  expect(last()?.values).not.toHaveProperty('username');
});

test('the attribution service gets the push token only once it runs', async () => {
  // startAttribution returns at once without a key, so the test needs a filled one.
  jest.replaceProperty(settings.attribution as { developerKey: string }, 'developerKey', 'k'.repeat(22));
  analyticsCalls.length = 0;
  notificationStore.FCMtoken = 'token';
  // Comes before the start, so there is no promise to wait for and nothing is sent.
  // startAttribution hands the token over itself later.
  updateUninstallToken();
  startAttribution();
  // Gives the callback that waits for the start its turn.
  await Promise.resolve();
  expect(analyticsCalls.map(({ call }) => call)).toEqual(['start', 'setUninstallToken']);
});

test('a missing device id leaves the known one', async () => {
  informationStoreBorrower.appsFlyerUID = 'known';
  await appsFlyerGetAppsFlyerUID();
  expect(informationStoreBorrower.appsFlyerUID).toBe('known');
});
