/** @jest-environment node */
import { Endpoints as E } from '../src/network/endpoints';
import { loosen } from './loosely';
import { bareReply, nothing, plainReply, refusal, reply, sessionEnded } from './reply';

// Each row gives a path, an answer and the status left after loosening. EMPTY survives only where
// the endpoint lists it and otherwise turns into SUCCESS. The last row expects none, because
// isFirstBorrower replaces the endpoint's own row with an empty "only" list.
test.each([
  ['a word that nobody reads', E.PURCHASE_PULSA_SEND3, refusal('', 'NO_BALANCE'), 'FAILED'],
  ['one that is told apart', E.PURCHASE_PULSA_HISTORY, nothing(''), 'EMPTY'],
  ['the same where it is not', E.BORROWER_HOW_TO_PAY_LIST, nothing(''), 'SUCCESS'],
  ['any where none is read', E.CATEGORY_KEKERABATAN, plainReply({ data: [1] }), undefined],
  ['the end of a session, which any answer may tell', E.CATEGORY_KEKERABATAN, sessionEnded(), 'EXPKELVO45'],
  ['of a first loan', E.OMBREVIX_CHECK_STATUS_LOAN, reply({ data: { isFirstBorrower: true } }), undefined],
])('the status: %s', (_, path, answer, status) => expect(loosen(path, answer).fields.responseStatus).toBe(status));

test('a device that is not known has no status', () => {
  // A bare answer carries its status in "status" instead of "responseStatus".
  expect(loosen(E.DEVICE_CHECKING, bareReply({ status: 'NOT_EXISTS' })).fields.status).toBeUndefined();
  expect(loosen(E.DEVICE_CHECKING, bareReply({ status: 'EXISTS' })).fields.status).toBe('EXISTS');
});

test('numbers come as texts, or texts as numbers where nothing is lost, and what is empty not at all', () => {
  // "003" would lose its zeros and the ten digits of the account exceed the nine allowed, so both
  // stay texts either way.
  const data = { rows: [{ id: 7, code: '12', rt: '003', account: '1234567890' }], none: [], gone: null };
  // The length of the path picks the direction: "even" has four characters and gives texts, "odd"
  // has three and gives numbers.
  expect(loosen('even', reply({ data })).secret).toEqual({
    rows: [{ id: '7', code: '12', rt: '003', account: '1234567890' }],
  });
  expect(loosen('odd', reply({ data })).secret).toEqual({
    rows: [{ id: 7, code: 12, rt: '003', account: '1234567890' }],
  });
});

test('what must be a number stays one', () => {
  const range = { MinTenor: 3, other: 3 };
  // This holds only while the endpoint's path has an even length, since "other" must become a
  // text.
  expect(loosen(E.BORROWER_TENOR_SLIDER, reply({ data: range })).secret).toEqual({ MinTenor: 3, other: '3' });
});

test('data that nobody reads are a plain text, and those that tell nothing are missing', () => {
  expect(loosen(E.CREATE_PIN, reply({ responseStatus: 'SUCCESS_CREATE_PIN' })).fields.data).toBe('OK');
  // The null field is dropped and the emptied object with it. No "OK" is filled in, because the
  // answer did have data before loosening.
  const told = loosen(E.CHECK_USER_COMPANY, reply({ data: { flag: null } }));
  expect([told.secret, told.fields.data]).toEqual([undefined, undefined]);
});
