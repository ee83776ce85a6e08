/*
 * Feeds handmade responses to `readResponse` and checks what it makes of them, without any
 * network. The first table holds API bodies wrapped in `callback`, the second whole bodies of
 * services beside the API, the third texts that are not JSON. In the first two, a row expects
 * either a pair of status and message or, as a plain string, the reason why there is no answer.
 */
import { NONCE_LENGTH, seal } from '../core/cipher';
import { settings } from '../core/settings';
import type { Client } from './client';
import { Endpoints } from './endpoints';
import { asFilled, asText, type Reader, recordOf, unlessMissing } from './readAnswer';
import { readResponse } from './readResponse';

/**
 * With a cipher, `reads` is given the opened data alone, not the fields around it.
 */
const encrypted: Client = { base: '', cipher: 'long' };
/**
 * Quiet lets the body count beside a bad HTTP status, where `encrypted` gives "failed" unread.
 */
const quiet: Client = { ...encrypted, quiet: true };
/**
 * For an outside client only HTTP 500 and above is turned down before the body is read.
 */
const beside: Client = { base: '', outside: true, quiet: true };
/**
 * The rows lean on the kinds of these endpoints: without a status, words are enough for LOAN_LIST
 * and for a PIN, but not for a loan submit, whose outcome must not be guessed.
 */
const { LOAN_LIST, BORROWER_APPLY_LOAN2, CREATE_PIN, CHAT_SENDMESSAGEPOST, DEVICE_ACTIVE, FACE_IS_ALIVE, SESSION } =
  Endpoints;

/**
 * Closed with the key that `readData` uses for the cipher "long", so `sealed({})` opens to an
 * empty record and it is the absent `id` that makes the row unreadable.
 */
const sealed = (data: object) => seal(JSON.stringify(data), settings.longKey, new Uint8Array(NONCE_LENGTH));
const done = { responseStatus: 'SUCCESS' };
const refused = { responseStatus: 'FAILED', responseMessage: 'Server sibuk' };
/**
 * Both fields must hold the code. It is looked for before the HTTP status is weighed, so a quiet
 * client learns of the end even beside HTTP 500.
 */
const ended = { responseStatus: 'EXPKELVO45', responseMessage: 'EXPKELVO45' };
const needed = recordOf({ id: asFilled });
/**
 * Without data this reads an empty record and succeeds; data that can't be deciphered never
 * reaches it, and the success becomes "unreadable".
 */
const optional = unlessMissing(recordOf({ notes: asText }));

/** Each response with what it comes to: the status and the message of an answer, or why it is none. */
test.each<
  [
    what: string,
    client: Client,
    endpoint: string,
    body: unknown,
    result: unknown,
    http?: number,
    reads?: Reader<unknown>,
  ]
>([
  ['words without a status', encrypted, LOAN_LIST, { responseMessage: 'Nanti' }, ['', 'Nanti']],
  ['the same about a PIN', encrypted, CREATE_PIN, { responseMessage: 'Nanti' }, ['', 'Nanti']],
  ['the same about a loan', encrypted, BORROWER_APPLY_LOAN2, { responseMessage: 'Nanti' }, 'unreadable'],
  ['nothing about a PIN', encrypted, CREATE_PIN, {}, 'unreadable'],
  [
    'a new PIN without words',
    encrypted,
    CREATE_PIN,
    { responseStatus: 'SUCCESS_CREATE_PIN' },
    ['SUCCESS_CREATE_PIN', /sudah diproses/],
  ],

  ['plain text that nobody reads', encrypted, BORROWER_APPLY_LOAN2, { ...done, data: 'OK' }, ['SUCCESS', /diproses/]],
  ['a list that nobody reads', encrypted, CHAT_SENDMESSAGEPOST, { ...done, data: [] }, ['SUCCESS', /diproses/]],
  ['plain text for what is needed', encrypted, LOAN_LIST, { ...done, data: 'OK' }, 'unreadable', 200, needed],
  ['data without what is needed', encrypted, LOAN_LIST, { ...done, data: sealed({}) }, 'unreadable', 200, needed],
  ['a refusal without it', encrypted, LOAN_LIST, { responseStatus: 'NO' }, ['NO', /belum dapat/], 200, needed],
  ['nothing where nothing is to tell', encrypted, LOAN_LIST, done, ['SUCCESS', /diproses/], 200, optional],
  ['unreadable data there', encrypted, LOAN_LIST, { ...done, data: 'OK' }, 'unreadable', 200, optional],

  ['an answer beside HTTP 500', encrypted, LOAN_LIST, done, 'failed', 500],
  ['the same for a quiet client', quiet, LOAN_LIST, done, ['SUCCESS', /diproses/], 500],
  ['a refusal of a session', quiet, SESSION, refused, ['FAILED', 'Server sibuk'], 401],
  ['the same from a server in trouble', quiet, SESSION, refused, 'failed', 503],
  ['the end of the session from one', quiet, SESSION, ended, 'sessionEnded', 500],
  ['a refusal to tell what is kept', quiet, LOAN_LIST, refused, ['FAILED', 'Server sibuk']],
  ['the same beside HTTP 403', quiet, LOAN_LIST, refused, 'failed', 403],
  ['no status beside it', quiet, LOAN_LIST, {}, 'failed', 403],
])('%s', (_what, client, endpoint, callback, result, http = 200, reads = undefined) => {
  expectRead(readResponse(client, endpoint, { status: http, text: JSON.stringify({ callback }) }, reads), result);
});

// The status stands at the top here and wins over one inside `callback`. Beside HTTP 4xx, a status
// without any non-digit, such as 429 or an empty one, counts as a gateway's fault unless a
// `callback` record is there: `{ callback: {} }` with 400 is still an answer.
test.each<[what: string, endpoint: string, body: unknown, result: unknown, http?: number]>([
  ['a status', DEVICE_ACTIVE, { status: 'EXISTS' }, ['EXISTS', /./]],
  ['no status', DEVICE_ACTIVE, {}, ['', /./]],
  ['a fault', DEVICE_ACTIVE, { status: 500, error: 'Internal Server Error' }, 'failed', 500],
  ['an unknown page', DEVICE_ACTIVE, { status: '404', message: 'Page Not Found' }, 'unknownPage'],
  ['no record', DEVICE_ACTIVE, null, 'unreadable'],
  ['an empty callback', FACE_IS_ALIVE, { status: 'SUCCESS', callback: {} }, ['SUCCESS', /./]],
  [
    'an empty status inside',
    FACE_IS_ALIVE,
    { status: 'SUCCESS', callback: { responseStatus: null } },
    ['SUCCESS', /./],
  ],
  ['words inside', FACE_IS_ALIVE, { status: 'NO', callback: { responseMessage: 'Gelap' } }, ['NO', 'Gelap']],
  ['words alone', FACE_IS_ALIVE, { callback: { responseMessage: 'Gelap' } }, ['', 'Gelap']],
  ['a status beside HTTP 400', DEVICE_ACTIVE, { status: 'FAILED' }, ['FAILED', /./], 400],
  ['a callback beside it', DEVICE_ACTIVE, { callback: {} }, ['', /./], 400],
  ['the fault of a gateway', DEVICE_ACTIVE, { status: 429, error: 'Too Many Requests' }, 'failed', 429],
  ['the same as text', DEVICE_ACTIVE, { status: '403' }, 'failed', 403],
  ['its words alone', DEVICE_ACTIVE, { message: 'Forbidden' }, 'failed', 403],
])('a service beside the API answers with %s', (_what, endpoint, body, result, http = 200) => {
  expectRead(readResponse(beside, endpoint, { status: http, text: JSON.stringify(body) }), result);
});

// All three come with HTTP 200, so the text alone decides: a "<" after optional white space marks
// a page and gives "failed", anything else that doesn't parse is "unreadable".
test.each([
  ['a word', 'OK', 'unreadable'],
  ['somebody’s sign-in page', '\n<!DOCTYPE html><html lang="id"><body>Masuk ke Wi-Fi</body></html>', 'failed'],
  ['one without a declaration', '<HTML><body>Masuk</body>', 'failed'],
])('%s in place of JSON is %j', (_what, text, reason) => {
  // Only the reason is compared, as an unreadable result also carries `what`.
  expect(readResponse(beside, DEVICE_ACTIVE, { status: 200, text })).toMatchObject({ reason });
});

function expectRead(read: ReturnType<typeof readResponse>, result: unknown) {
  // A row that expected a pair fails here, since a reason never equals an array.
  if (read.kind !== 'answer') return expect(read.reason).toBe(result);
  // Where a reason was expected but an answer came, the string is split into letters: "failed"
  // gives "f" as the status, and the next check fails.
  const [status, message] = result as [string, string | RegExp];
  expect(read.status).toBe(status);
  // A string need only occur within the message; `/./` asks for no more than that it isn't empty.
  expect(read.message).toMatch(message);
}
