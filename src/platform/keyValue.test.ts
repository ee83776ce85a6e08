/*
 * Tests the key-value store against AsyncStorage and the simulated disk together: a long text must
 * lie in a file with only a short entry in AsyncStorage, and changes to one key must take effect
 * in the order of their calls.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { disk } from './files.sim';
import { keyValue } from './keyValue';

const long = 'x'.repeat(300_000);

// A long text leaves traces in both places, so both are emptied.
beforeEach(async () => {
  await AsyncStorage.clear();
  disk.clear();
});

it('keeps long texts in files, where no row or quota limits them', async () => {
  await keyValue.set('banner/1', long);
  expect((await AsyncStorage.getItem('banner/1'))?.length).toBeLessThan(10);
  expect(await keyValue.get('banner/1')).toBe(long);
  expect(await keyValue.keys()).toEqual(['banner/1']);
});

it.each([
  ['a short text takes its place', () => keyValue.set('a', 'short'), 'short'],
  ['it is removed', () => keyValue.remove('a'), null],
])('leaves no file behind when %s', async (_case, change, left) => {
  await keyValue.set('a', long);
  await change();
  expect(await keyValue.get('a')).toBe(left);
  expect(disk.size).toBe(0);
});

it('ends with the last of several changes at once', async () => {
  // None waits for the one before: the key goes from file to short text and back to a file.
  await Promise.all([keyValue.set('a', long), keyValue.set('a', 'short'), keyValue.set('a', `${long}!`)]);
  expect(await keyValue.get('a')).toBe(`${long}!`);
  await Promise.all([keyValue.set('a', long), keyValue.remove('a')]);
  expect(await keyValue.get('a')).toBeNull();
});

it('goes on after a change that failed', async () => {
  // Fails once only, so the second `set` below reaches the storage again.
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await expect(keyValue.set('a', '1')).rejects.toThrow('full');
  await keyValue.set('a', '2');
  expect(await keyValue.get('a')).toBe('2');
});

it('has no value when the file is gone', async () => {
  await keyValue.set('a', long);
  // The entry in AsyncStorage stays and now points to nothing.
  disk.clear();
  expect(await keyValue.get('a')).toBeNull();
});

it('does not show what the browser keeps for itself', async () => {
  // Written past `keyValue`, straight into the storage.
  await AsyncStorage.setItem('phone:push-token', 'x');
  expect(await keyValue.keys()).toEqual([]);
});
