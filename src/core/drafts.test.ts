/*
 * Follows a draft through keeping, reading and dropping, with the simulated storage showing what
 * is really left behind.
 */
import { keyValue } from '../platform/storage/keyValue';
import { dropDraft, keepDraft, keptDraft } from './drafts';
import { forgetPerson } from './personalData';
import { loginStore } from './stores/loginStore';

const typed = { shop: 'Warung Siti' };

beforeEach(async () => {
  // Must come first: `keepDraft` writes nothing without a telephone.
  loginStore.telephone = '081200000001';
  await keepDraft('TRADER', 'business', typed);
});

test('a draft comes back to its borrower, product and section only, and is enciphered meanwhile', async () => {
  expect(await keptDraft('TRADER', 'business')).toEqual(typed);
  expect(await keptDraft('FARMING', 'business')).toBeUndefined();
  expect(await keyValue.get('draft/TRADER/business')).not.toContain('Siti');
  // The storage name holds no borrower, so the telephone inside the draft has to tell them apart.
  loginStore.telephone = '081200000002';
  expect(await keptDraft('TRADER', 'business')).toBeUndefined();
});

test('it goes with the save and with the sign-out, also one that is being written', async () => {
  await dropDraft('TRADER', 'business');
  expect(await keyValue.keys()).toEqual([]);

  await keepDraft('TRADER', 'bank', typed);
  // Left unawaited so that the sign-out overtakes it; `offlineEncryptor` compares the telephone
  // again after enciphering.
  const late = keepDraft('TRADER', 'business', typed);
  expect(await forgetPerson()).toBe(true);
  await late;
  expect(await keyValue.keys()).toEqual([]);
});
