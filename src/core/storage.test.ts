/*
 * Checks the storage functions together with the AsyncStore names, which work on the same entries
 * but treat empty values and failures in their own ways.
 */
import { keyValue } from '../platform/storage/keyValue';
import {
  AsyncStoreGetItem,
  AsyncStoreGetItemSilent,
  AsyncStoreSetItem,
  AsyncStoreSetItemSilent,
} from './kept/asyncStore';
import { forget, keep, read } from './storage';
import { modalStore } from './stores/modalStore';

afterEach(() => jest.restoreAllMocks());

test.each([false, 0, '', '0', 'false', null, { list: [1] }])('%j comes back as it was kept', async value => {
  // With an older value in place, a keep that skipped false, 0 or "" would be noticed.
  await keep('popUpIndex', 'an older one');
  await keep('popUpIndex', value);
  expect(await read('popUpIndex')).toEqual(value);
  await forget('popUpIndex');
  expect(await read('popUpIndex')).toBeNull();
});

test('what an older version has kept can be read', async () => {
  // Written past `keep`, so without JSON quotes: parsing fails and the text itself comes back.
  await keyValue.set('bannerStatus', 'saved');
  expect(await read('bannerStatus')).toBe('saved');
});

test('when the storage fails the app goes on, and only the plain names tell', async () => {
  jest.spyOn(keyValue, 'get').mockRejectedValue('locked');
  jest.spyOn(keyValue, 'set').mockRejectedValue('full');
  await keep('language', 'id');
  // undefined means that the storage could not tell; null would mean that nothing is kept.
  expect([await read('language'), await AsyncStoreGetItemSilent('language')]).toEqual([undefined, '']);
  expect(modalStore.confirmationModal).toBe(false);
  await AsyncStoreSetItem('language', 'id');
  expect(modalStore.confirmationText).toBe('on ERROR catch Store Data: full');
  expect(await AsyncStoreGetItem('language')).toBeUndefined();
  expect(modalStore.confirmationText).toBe('on ERROR catch Get Data: locked');
});

test('the silent names know no empty values', async () => {
  await AsyncStoreSetItemSilent('popUpIndex', 3);
  await AsyncStoreSetItemSilent('popUpIndex', 0);
  // The silent 0 was not stored, so the 3 is still there, and it comes back as text.
  expect(await AsyncStoreGetItem('popUpIndex')).toBe('3');
  expect([await AsyncStoreGetItem('popUpTime'), await AsyncStoreGetItemSilent('popUpTime')]).toEqual([null, '']);
});
