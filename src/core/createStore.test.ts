/*
 * Tests how stores are watched, reset and emptied at sign-out. A store remembers the function that
 * makes its first values, and resetStore calls it again; a personal store also hands its reset to
 * onForget, which forgetPerson sets off.
 */
import { autorun } from 'mobx';
import { pictureCache } from '../platform/camera/pictureCache.sim';
import { files } from '../platform/files/files';
import { keyValue } from '../platform/storage/keyValue';
import { createPersonalStore, createStore, resetStore } from './createStore';
import { forgetPerson, onForget, PERSONAL_KEYS } from './personalData';

interface Draft {
  name: string;
  rows: { valid: boolean }[];
  later?: string;
}
const empty = (): Draft => ({ name: '', rows: [] });

test('readers hear of assigned fields, of changes inside lists and of fields that came later', () => {
  const store = createStore(empty);
  const seen: string[] = [];
  // Runs at once, which gives the first entry, and again when something it has read changes.
  // Reading `later` before it exists is enough to hear of its arrival.
  const stop = autorun(() => seen.push(`${store.name}|${store.rows.filter(row => row.valid).length}|${store.later}`));
  store.name = 'Siti';
  store.rows.push({ valid: false });
  for (const row of store.rows) row.valid = true;
  store.later = 'x';
  stop();
  expect(seen.at(0)).toBe('|0|undefined');
  // Asks only that these states were seen: the push of an invalid row runs the reader again with
  // an unchanged text.
  expect(seen).toEqual(expect.arrayContaining(['Siti|0|undefined', 'Siti|1|undefined', 'Siti|1|x']));
});

test('a reset gives first values that the old ones have not touched', () => {
  const store = createStore(empty);
  store.rows.push({ valid: true });
  store.later = 'x';
  resetStore(store);
  // Pushed into the list that the first reset put in. Were that list shared between resets, this
  // row would outlive the second one.
  store.rows.push({ valid: false });
  resetStore(store);
  expect({ ...store }).toEqual({ name: '', rows: [] });
});

test('a full sign-out empties personal stores and storage, and leaves the rest', async () => {
  const person = createPersonalStore(() => ({ name: '', terms: '' }), { keep: ['terms'] });
  const everyone = createStore(() => ({ online: false }));
  pictureCache.filled = true;
  person.name = 'Siti';
  person.terms = 'Syarat';
  everyone.online = true;
  // "language" is the one key here that isn't personal, so it alone should be left.
  for (const key of [...PERSONAL_KEYS, 'language'] as const) await keyValue.set(key, 'text');

  // The first two are expected to go, the unfinished ".part" file included; the saved entry stays.
  for (const name of ['download-akad.pdf', 'accountInfo.json.part', 'entry-saveBanner.txt'])
    await files.write(name, 'x');

  expect(await forgetPerson()).toBe(true);

  expect(person).toEqual({ name: '', terms: 'Syarat' });
  expect(everyone.online).toBe(true);
  expect(await keyValue.keys()).toEqual(['language']);
  expect(await files.list()).toEqual(['entry-saveBanner.txt']);
});

test('neither a faulty reset nor a stuck entry keeps the others', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Registered ahead of the store below, whose reset must still run after this one throws.
  onForget(() => {
    throw new Error('faulty');
  });
  const person = createPersonalStore(() => ({ name: '' }));
  person.name = 'Siti';
  await keyValue.set('userPass', 'text');
  // Only the next removal fails; later calls reach the storage again.
  jest.spyOn(keyValue, 'remove').mockRejectedValueOnce(new Error('stuck'));
  // False reports that something failed, although the name and the password are gone, as the next
  // lines check.
  expect(await forgetPerson()).toBe(false);
  expect(person.name).toBe('');
  expect(await keyValue.get('userPass')).toBeNull();
});
