/*
 * Follows changes made through `keyValue` down to the entries and files they leave, also when they
 * overlap, fail or get no answer. Storage and disk are emptied before each test, but the texts
 * that `keyValue` remembers as refused are not. A test that makes a change fail must therefore end
 * with one that succeeds for the same key.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { disk } from '../files/files.sim';
import { keyValue } from './keyValue';

/**
 * Over the 200,000 characters up to which a text stays in its entry.
 */
const long = 'x'.repeat(300_000);

beforeEach(async () => {
  await AsyncStorage.clear();
  disk.clear();
});

it('keeps long texts in files, where no row or quota limits them', async () => {
  await keyValue.set('draft/A/1', long);
  expect((await AsyncStorage.getItem('draft/A/1'))?.length).toBeLessThan(10);
  expect(await keyValue.get('draft/A/1')).toBe(long);
  // Neither a "/" nor what phones would take for one.
  expect([...disk.keys()]).toEqual(['entry-draft=2FA=2F1.txt']);
  expect(await keyValue.keys()).toEqual(['draft/A/1']);
});

it.each([
  ['a short text takes its place', () => keyValue.set('popUpTime', 'short'), 'short'],
  ['it is removed', () => keyValue.remove('popUpTime'), null],
])('leaves no file behind when %s', async (_case, change, left) => {
  await keyValue.set('popUpTime', long);
  await change();
  expect(await keyValue.get('popUpTime')).toBe(left);
  expect(disk.size).toBe(0);
});

it('ends with the last of several changes at once', async () => {
  // Each change looks at what the one before left: the short text must find the mark to remove the
  // file, and the last then writes it anew.
  await Promise.all([
    keyValue.set('popUpTime', long),
    keyValue.set('popUpTime', 'short'),
    keyValue.set('popUpTime', `${long}!`),
  ]);
  expect(await keyValue.get('popUpTime')).toBe(`${long}!`);
  await Promise.all([keyValue.set('popUpTime', long), keyValue.remove('popUpTime')]);
  expect(await keyValue.get('popUpTime')).toBeNull();
});

it('goes on after a change that failed', async () => {
  // Fails once only. The next change of the key runs whether the one before it succeeded or not.
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await expect(keyValue.set('popUpTime', '1')).rejects.toThrow('full');
  await keyValue.set('popUpTime', '2');
  expect(await keyValue.get('popUpTime')).toBe('2');
});

it('has no value when the file is gone', async () => {
  await keyValue.set('popUpTime', long);
  // The entry still holds its mark, which must not come out as the text.
  disk.clear();
  expect(await keyValue.get('popUpTime')).toBeNull();
});

it('does not show what the browser keeps for itself', async () => {
  await AsyncStorage.setItem('phone:push-token', 'x');
  expect(await keyValue.keys()).toEqual([]);
});

it('knows what a full storage refuses for as long as the app runs, or until it takes it', async () => {
  await keyValue.set('popUpTime', 'old');
  const full = () => Promise.reject(new Error('full'));
  const [setItem, removeItem] = [jest.spyOn(AsyncStorage, 'setItem'), jest.spyOn(AsyncStorage, 'removeItem')];
  // One refusal for each of the two keys below.
  setItem.mockImplementationOnce(full).mockImplementationOnce(full);
  const [first, second] = [keyValue.set('popUpTime', 'new'), keyValue.set('draft/A/1', 'typed')];
  // These reads wait for their key's change, so they already see the refused texts.
  expect([await keyValue.get('popUpTime'), await keyValue.get('draft/A/1')]).toEqual(['new', 'typed']);
  expect((await Promise.allSettled([first, second])).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  // The first still has its old entry, the second is known from memory alone.
  expect(await keyValue.keys()).toEqual(['popUpTime', 'draft/A/1']);

  removeItem.mockImplementationOnce(full);
  await expect(keyValue.remove('popUpTime')).rejects.toThrow('full');
  // "old" is still stored; the remembered removal hides it.
  expect(await keyValue.get('popUpTime')).toBeNull();
  await keyValue.remove('draft/A/1');
  await keyValue.set('popUpTime', 'newer');
  expect([await keyValue.get('popUpTime'), await keyValue.keys()]).toEqual(['newer', ['popUpTime']]);
});

it('does not wait for ever', async () => {
  jest.useFakeTimers();
  jest.spyOn(AsyncStorage, 'getItem').mockImplementationOnce(() => new Promise(() => {}));
  const read = keyValue.get('popUpTime').catch(() => 'rejects');
  const next = keyValue.set('popUpTime', 'next');
  // The whole time limit of the read, after which the waiting change gets its turn.
  await jest.advanceTimersByTimeAsync(10_000);
  await next;
  expect([await read, await keyValue.get('popUpTime')]).toEqual(['rejects', 'next']);
  jest.useRealTimers();
});
