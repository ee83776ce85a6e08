/*
 * Fills every field of the listed stores with one marker, signs the person out with
 * `forgetPerson`, and looks for fields that still hold it. A field added to one of these stores is
 * covered without a change here: it must be reset, or its name must match `forEveryone`. Stores
 * that also keep something of the phone are checked one by one.
 */
import { forgetPerson } from './personalData';
import { backButtonStore } from './stores/backButtonStore';
import { borrowerGlobalStore } from './stores/borrowerGlobalStore';
import { dataKerabatStore } from './stores/dataKerabatStore';
import { dataUsahaStore } from './stores/dataUsahaStore';
import { dformDataEmployeeStore } from './stores/dformDataEmployeeStore';
import { informationStoreBorrower } from './stores/informationStoreBorrower';
import { keyStore } from './stores/keyStore';
import { loginStore } from './stores/loginStore';
import { notificationStore } from './stores/notificationStore';
import { onBoardingBorrowerStore } from './stores/onBoardingBorrowerStore';
import { verificationStore } from './stores/verificationStore';

const stores: Record<string, unknown>[] = [
  loginStore,
  informationStoreBorrower,
  borrowerGlobalStore,
  onBoardingBorrowerStore,
  dformDataEmployeeStore,
  dataUsahaStore,
  dataKerabatStore,
  verificationStore,
];
/** What the server gives to everyone, and what belongs to the phone. */
const forEveryone =
  /^(tkb|tnc|attention|policy|whatispin|appsFlyer|advertising|isLimitAdTracking|WebviewPageUrl|prefixUrl|temp(Man|Get)|.*(PedagangPulsa|Holvira)$)/;

test('after a sign-out no store holds a value of the person', async () => {
  const marker = 'SITI-3174';
  // The marker goes in whatever the field's type, so a reset has to assign a field anew to pass.
  for (const store of stores) for (const field of Object.keys(store)) store[field] = marker;
  backButtonStore.action.push({ currentScene: 'Profile', action: null });
  keyStore.keyList.push({ url: 'loan', key: marker });
  keyStore.key = 'device';
  notificationStore.FCMtoken = 'token';

  await forgetPerson();

  // Only names are gathered, so a failure lists the fields that no reset has touched.
  const left = stores.flatMap(store => Object.keys(store).filter(field => store[field] === marker));
  expect(left.filter(field => !forEveryone.test(field))).toEqual([]);
  // Proves that the marker was really written, and that a sign-out doesn't wipe what is meant for
  // everyone.
  expect(left).toContain('tncHTML');
  expect(backButtonStore.action.map(entry => entry.currentScene)).toEqual(['default']);
  // The list of keys belongs to the person and is emptied, while the device key stays: what
  // remains on the phone may be enciphered with it.
  expect({ ...keyStore }).toEqual({ keyList: [], longKey: '', key: 'device' });
  expect(notificationStore.FCMtoken).toBe('token');
});
