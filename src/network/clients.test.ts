/*
 * Runs the request clients against a scripted fetch and checks three things: what the caller gets,
 * what the borrower sees and which requests went out. networkGives installs the script and fills
 * `requests`, while got() and seen() boil the answer and the screen down to text. The stores, the
 * dialogs and `requests` are shared, so beforeEach puts them back before each test. Answers that
 * must arrive late are held by a promise that the test itself resolves.
 */
import { waitFor } from '@testing-library/react-native';
import { NONCE_LENGTH, seal } from '../core/cipher';
import { setGates } from '../core/navigation/gates';
import { whileLoading } from '../core/overlays/whileLoading';
import { settings } from '../core/settings';
import { loginStore } from '../core/stores/loginStore';
import { modalStore } from '../core/stores/modalStore';
import { notificationStore } from '../core/stores/notificationStore';
import { deviceLost, signedOut } from '../core/stores/statusUserStore';
import { setConnection } from '../platform/connection/connectivity.sim';
import { clearDialogs, shownDialogs } from '../platform/dialogs/nativeDialog.sim';
import { type Answer, isSuccess } from './answer';
import * as clients from './clients';
import { addNetInfoListener, removeNetInfoListener } from './connectivity';
import { type Endpoint, Endpoints } from './endpoints';
import { postAPITimeout } from './kept/clients';
import { asAmount, asFilled, asText, listOf, recordOf } from './readAnswer';
import { timeLimits } from './timeLimits';
import { TransactionIdentities } from './transactionIdentities';

const PUSH_TOKEN = 'push-token-of-this-phone';
const keys = { long: settings.longKey, push: PUSH_TOKEN };
/**
 * Enciphers the record that the client tests expect back as `answer.data`, under the key of the
 * client in question.
 */
const sealed = (key: string) => seal(JSON.stringify({ name: 'Budi' }), key, new Uint8Array(NONCE_LENGTH));

/**
 * One step of a script: what fetch does for one request. The key is there only for clients whose
 * answers come enciphered.
 */
type Network = (key?: string) => Promise<Response>;
/**
 * Builds a new Response at each call, because a body can be read only once and one step may serve
 * several requests.
 */
const responds =
  (status: number, body: string): Network =>
  async () =>
    new Response(body, { status });
/**
 * With a key the callback gets enciphered data, which replaces any `data` given here. Without one
 * the spread adds nothing and the callback goes out as given.
 */
const answers =
  (callback: Record<string, unknown>): Network =>
  async key =>
    new Response(JSON.stringify({ callback: { ...callback, ...(key && { data: sealed(key) }) } }));
const works = answers({ responseStatus: 'SUCCESS', responseMessage: 'Baik' });
/**
 * fetch rejects with a TypeError when the connection fails, in contrast to an HTTP fault, which it
 * resolves.
 */
const drops: Network = async () => {
  throw new TypeError('Network request failed');
};
/**
 * Never settles, so only the client's own time limit can end the wait.
 */
const hangs: Network = () => new Promise(() => {});

/** What the support team reads. */
const logged: string[] = [];
const requests: { url: string; headers: Record<string, string>; body: Record<string, unknown> }[] = [];
const endSession = jest.fn();

/**
 * Uses up the script one request at a time, but its last step stays and answers whatever follows.
 * So [drops] fails both tries of a load, while [drops, works] fails the first and answers the
 * second. Reports to the support team are kept apart: they neither use up a step nor count in
 * `requests`.
 */
function networkGives(script: Network[], key?: string) {
  const left = [...script];
  global.fetch = jest.fn(async (url, init) => {
    if (url === settings.logWebhook) {
      logged.push(JSON.parse(init.body).text);
      return new Response();
    }
    // Noted before the step runs, so a request that is dropped or never answered counts as well.
    requests.push({ url: String(url), headers: init.headers, body: JSON.parse(init.body) });
    const next = left.length > 1 ? left.shift() : left[0];
    return (next as Network)(key);
  }) as unknown as typeof fetch;
}

/** What stands on the screen. */
function seen() {
  // An empty result means that no dialog, no confirmation and no loading screen is left, so a test
  // that expects '' also finds a loading screen that wasn't taken away.
  const texts = shownDialogs().map(({ title, message }) => `${title}: ${message}`);
  if (modalStore.confirmationModal) texts.push(String(modalStore.confirmationText));
  if (modalStore.loadingScreen) texts.push('the loading screen');
  return texts.join(' | ');
}
const got = (answer: Answer) => (answer.kind === 'answer' ? answer.status : answer.reason);

/** Waits as a screen does. */
const load = (answer: () => Promise<Answer>) => whileLoading(answer());

// Short limits let a hanging request run out after 40 ms. The rest gives each test a signed-in
// borrower with a push token and a connection; a test that needs something else changes it
// afterwards.
beforeEach(() => {
  jest.replaceProperty(timeLimits, 'load', 40);
  jest.replaceProperty(timeLimits, 'submit', 40);
  setGates({ endSession });
  endSession.mockClear();
  requests.length = 0;
  clearDialogs();
  modalStore.customDialog = false;
  modalStore.confirmationModal = false;
  loginStore.telephone = '0811';
  // A new name each time, so that a session that one test has ended isn't the session of the next.
  loginStore.session = `session ${Math.random()}`;
  notificationStore.FCMtoken = PUSH_TOKEN;
  setConnection({ connected: true, type: 'wifi' });
  addNetInfoListener();
});

afterAll(removeNetInfoListener);

const NOT_CONNECTED =
  'Anda tidak terhubung ke server, silahkan periksa jaringan anda atau hubungi customer service kami';
const UNREACHABLE = `INFO: ${NOT_CONNECTED}`;
/**
 * A matcher, not a string, as is UNKNOWN below: compare these with toEqual, because toBe would ask
 * for the same object.
 */
const UNREADABLE = expect.stringContaining('tidak dapat dibaca');
const NOT_FOUND = `Gagal, Terjadi Kesalahan: ${NOT_CONNECTED}`;
const OFFLINE = 'Anda tidak terhubung internet';
const UNKNOWN = expect.stringContaining('mungkin sudah diproses');

const { TNC_HTML, LOAN_LIST, BORROWER_GET_WALLET } = Endpoints;
/** Whether each client tells the borrower about failures, and under which key its answers come. */
const table: [name: string, post: () => Promise<Answer>, kind: 'loud' | 'quiet', key?: string][] = [
  ['postAPI', () => clients.postAPI(TNC_HTML), 'loud'],
  ['postAPIEncrypt', () => clients.postAPIEncrypt(LOAN_LIST), 'loud', keys.long],
  ['postAPIEncryptV2', () => clients.postAPIEncryptV2(BORROWER_GET_WALLET), 'loud', keys.push],
  ['postAPITimeout', () => postAPITimeout(TNC_HTML, 40), 'loud'],
  ['postAPIBackground', () => clients.postAPIBackground(TNC_HTML), 'quiet'],
  ['postAPIEncryptBackground', () => clients.postAPIEncryptBackground(LOAN_LIST), 'quiet', keys.long],
  ['postAPIEncryptBackgroundV2', () => clients.postAPIEncryptBackgroundV2(BORROWER_GET_WALLET), 'quiet', keys.push],
];

/**
 * The clients take this status for the end of the session, not for a refusal.
 */
const expired = answers({ responseStatus: 'EXPKELVO45', responseMessage: 'EXPKELVO45' });
/** What a load comes to: result and screen of a foreground client, result of a quiet one, number of requests. */
const loads: [what: string, script: Network[], loud: [string, unknown], quiet: string, requests: number][] = [
  ['an answer', [works], ['SUCCESS', ''], 'SUCCESS', 1],
  ['a refusal', [answers({ responseStatus: 'FAILED' })], ['FAILED', ''], 'FAILED', 1],
  ['HTTP 500 once', [responds(500, ''), works], ['SUCCESS', ''], 'SUCCESS', 2],
  ['HTTP 500 twice', [responds(500, '')], ['failed', UNREACHABLE], 'failed', 2],
  ['a cut connection once', [drops, works], ['SUCCESS', ''], 'SUCCESS', 2],
  ['a cut connection twice', [drops], ['failed', UNREACHABLE], 'failed', 2],
  ['no answer in time', [hangs], ['timeout', UNREACHABLE], 'timeout', 2],
  ['a page instead of JSON', [responds(200, '<html>')], ['unreadable', UNREADABLE], 'unreadable', 2],
  ['an answer without callback', [responds(200, '{}')], ['unreadable', UNREADABLE], 'unreadable', 2],
  ['an answer without a status', [answers({ responseMessage: 'Baik' })], ['', ''], '', 1],
  ['an expired session', [expired], ['sessionEnded', ''], 'sessionEnded', 1],
];

// Each of the 7 clients goes through each of the 11 outcomes, which makes 77 cases. For example,
// postAPI with [drops] sends two requests, ends in 'failed' and shows UNREACHABLE;
// postAPIBackground does the same but shows nothing.
describe.each(table)('%s', (_name, post, kind, key) => {
  test.each(loads)('settles with the outcome of %s', async (_what, script, loud, quiet, count) => {
    networkGives(script, key);
    const answer = await load(() => post());
    expect(got(answer)).toBe(kind === 'loud' ? loud[0] : quiet);
    expect(seen()).toEqual(kind === 'loud' ? loud[1] : '');
    expect(requests).toHaveLength(count);
    // The gate must be called exactly once for an expired session and not at all for the other
    // outcomes.
    expect(endSession).toHaveBeenCalledTimes(got(answer) === 'sessionEnded' ? 1 : 0);
    // The answer was enciphered under the client's own key, so the plain record shows that the
    // client used the right one.
    if (key && answer.kind === 'answer') expect(answer.data).toEqual({ name: 'Budi' });
  });

  // A missing address shows itself in two ways: as HTTP 404, or as HTTP 200 with a JSON body that
  // says 404. Both end in 'notFound', but a foreground client words them differently.
  test('tells an unknown address from a missing answer', async () => {
    networkGives([responds(404, '<html>')]);
    expect(got(await load(() => post()))).toBe('notFound');
    expect(seen()).toBe(kind === 'loud' ? NOT_FOUND : '');
    // Clears the first dialog, so that seen() speaks only of the second request.
    clearDialogs();
    modalStore.customDialog = false;
    networkGives([responds(200, '{"status":"404","message":"Page Not Found"}')]);
    expect(got(await load(() => post()))).toBe('notFound');
    expect(seen()).toBe(kind === 'loud' ? UNREACHABLE : '');
  });

  // The connection listener may be wrong, so the request goes out in spite of it and a success
  // counts. What it says matters only afterwards, as the reason for a failure: the same phone gets
  // 'offline' once the request is dropped.
  test('says that the phone is offline only when a request failed', async () => {
    setConnection({ connected: false, type: 'none' });
    networkGives([works], key);
    expect(got(await load(() => post()))).toBe('SUCCESS');
    networkGives([drops]);
    expect(got(await load(() => post()))).toBe('offline');
    expect(seen()).toBe(kind === 'loud' ? OFFLINE : '');
  });
});

test('the support team reads once which answer the app doesn’t understand, and nothing that it says', async () => {
  // The data is text where the reader wants a list, which makes this success unreadable.
  networkGives([responds(200, '{"callback":{"responseStatus":"SUCCESS","data":"0812 is his number"}}')]);
  const ask = () => clients.postAPIEncryptBackground(Endpoints.BORROWER_HOW_TO_PAY_LIST, { reads: listOf(asText) });
  // Earlier tests may have left reports of their own here.
  logged.length = 0;
  await ask();
  await ask();
  // The report goes out on its own and may arrive after the answers. The list must hold a single
  // entry although the same question was asked twice.
  await waitFor(() => expect(logged).toEqual([expect.stringContaining(Endpoints.BORROWER_HOW_TO_PAY_LIST)]));
  expect(logged[0]).not.toContain('0812 is');
});

describe('a success that must bring a list of bills', () => {
  // Only `id` is required: an entry without it is dropped from the list. The other fields fall
  // back, a wrong name to '' and a wrong penalty to null, while the text '500' is read as the
  // number 500 and the id 7 as the text '7'.
  const readBill = recordOf({ id: asFilled, name: asText, penalty: asAmount });
  // JSON.stringify leaves out a field that is undefined, so the case 'no data' really sends a
  // callback without `data`.
  const brings =
    (data: unknown): Network =>
    async () =>
      new Response(JSON.stringify({ callback: { responseStatus: 'SUCCESS', data } }));

  test.each<[what: string, data: unknown, value: unknown]>([
    ['no data', undefined, 'unreadable'],
    ['null', null, 'unreadable'],
    ['a record', { bills: 1 }, 'unreadable'],
    ['nothing readable', [null, 'x', { name: 'no id' }], 'unreadable'],
    ['an empty list', [], []],
    [
      'wrong fields',
      [null, { id: 7, name: true, penalty: true }, { id: '8', name: {}, penalty: '500' }],
      [
        { id: '7', name: '', penalty: null },
        { id: '8', name: '', penalty: 500 },
      ],
    ],
  ])('%s', async (_what, data, value) => {
    networkGives([brings(data)]);
    // This client has no cipher, so the reader gets the fields of the callback and has to reach
    // into `data` itself. A list with entries of which none can be read counts as unreadable; only
    // a list that is empty from the start gives [].
    const reads = recordOf({ data: listOf(readBill) });
    const answer = await clients.postAPIBackground(TNC_HTML, { reads });
    expect(isSuccess(answer) ? answer.value.data : got(answer)).toEqual(value);
  });

  // The refusal brings no list, yet its status and message must come through: a failed reading
  // turns only a success into 'unreadable'.
  test('but a refusal keeps its message', async () => {
    networkGives([answers({ responseStatus: 'FAILED', responseMessage: 'Ditolak' })]);
    const answer = await clients.postAPIEncrypt(Endpoints.BORROWER_HOW_TO_PAY_LIST, { reads: listOf(readBill) });
    expect(answer).toMatchObject({ status: 'FAILED', message: 'Ditolak' });
  });
});

describe('a request and the session', () => {
  const { SESSION, CREATE_PIN } = Endpoints;

  // The first step holds the answer to SESSION back. As long as it is out, the load must not be
  // sent, because it would go without a session.
  test('waits while the session is renewed, and goes out with the new one', async () => {
    let answer: (response: Response) => void = () => {};
    networkGives([
      () =>
        new Promise(resolve => {
          answer = resolve;
        }),
      works,
    ]);
    loginStore.session = null;
    // The new session is stored only in this callback, so the load must still be waiting when it
    // runs.
    const renewed = clients.postAPIBackground(SESSION).then(() => {
      loginStore.session = 'new';
    });
    const load = clients.postAPI(TNC_HTML);
    // Gives the load time to go out, if it wrongly did; only the SESSION request may be there.
    await new Promise(resolve => setTimeout(resolve, 10));
    expect(requests).toHaveLength(1);
    answer(await works());
    await renewed;
    expect(got(await load)).toBe('SUCCESS');
    expect(requests[1]?.headers.session_id).toBe('new');
  });

  // The first request leaves with the old session and its refusal arrives when a new one is
  // already stored. The refusal says nothing of the new session, so the client asks again with it
  // and ends nothing.
  test.each([
    ['a load', BORROWER_GET_WALLET],
    ['what everybody may ask for', Endpoints.GET_URL_FORGOT_PASS],
  ])('that is refused for an old one, when there is a new one already, is asked again: %s', async (_what, endpoint) => {
    let arrive = (_: Response) => {};
    const late = new Promise<Response>(resolve => {
      arrive = resolve;
    });
    networkGives([() => late, works], keys.push);
    const load = clients.postAPIEncryptV2(endpoint);
    // The request must be on its way with the old session before the store changes; otherwise it
    // would carry the new one from the start.
    await new Promise(resolve => setTimeout(resolve, 10));
    loginStore.session = 'new';
    arrive(await expired());
    expect(got(await load)).toBe('SUCCESS');
    expect(requests.map(({ headers }) => headers.session_id)).toEqual([expect.stringContaining('session'), 'new']);
    expect(endSession).not.toHaveBeenCalled();
  });

  // Without a session the same status can't mean that one has ended, so it counts as a plain
  // failure. For CREATE_PIN the result is 'failed' and not 'outcomeUnknown', since such a refusal
  // shows that nothing was carried out.
  test('that went out without one ends none, and is known to be undone', async () => {
    loginStore.session = null;
    networkGives([expired]);
    expect(got(await clients.postAPI(TNC_HTML))).toBe('failed');
    expect(seen()).toBe(UNREACHABLE);
    networkGives([expired]);
    expect(got(await clients.postAPIEncryptV2(CREATE_PIN))).toBe('failed');
    expect(endSession).not.toHaveBeenCalled();
  });
});

// A request that changes something must not be repeated, because the first may have worked even
// though its answer got lost. Where a script goes on with `works`, a second try would succeed and
// give itself away as SUCCESS. Answers that a load may still take, such as one without a status,
// leave the outcome unknown here.
describe('what may have been carried out', () => {
  test.each<[what: string, script: Network[], result: string, screen: unknown]>([
    ['an answer', [works], 'SUCCESS', ''],
    ['HTTP 500', [responds(500, ''), works], 'outcomeUnknown', UNKNOWN],
    ['a lost answer', [drops, works], 'outcomeUnknown', UNKNOWN],
    ['no answer in time', [hangs], 'outcomeUnknown', UNKNOWN],
    ['a page instead of JSON', [responds(200, '<html>'), works], 'outcomeUnknown', UNKNOWN],
    ['an answer without a status', [responds(200, '{"callback":{}}'), works], 'outcomeUnknown', UNKNOWN],
    ['a page that is missing', [responds(404, '<html>'), works], 'outcomeUnknown', UNKNOWN],
    ['the same in JSON', [responds(200, '{"status":"404","message":"Page Not Found"}')], 'outcomeUnknown', UNKNOWN],
    ['an expired session', [expired, works], 'sessionEnded', ''],
  ])('is sent once: %s', async (_what, script, result, screen) => {
    networkGives(script, keys.push);
    const answer = await load(() => clients.postAPIEncryptV2(Endpoints.CREATE_PIN, { data: { pin: '1' } }));
    expect(got(answer)).toBe(result);
    expect(seen()).toEqual(screen);
    expect(requests).toHaveLength(1);
  });

  // In both cases the caller can be told for certain that nothing happened. Without a push token
  // the data can't be enciphered and nothing leaves the phone; when offline, the one request that
  // was tried is dropped.
  test('is known to be undone when the phone is offline, or when there is no key to send it under', async () => {
    notificationStore.FCMtoken = '';
    jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
    networkGives([works]);
    expect(got(await clients.postAPIEncryptV2(Endpoints.CREATE_PIN, { data: { pin: '1' } }))).toBe('noToken');
    expect(seen()).toMatch(/layanan notifikasi ponsel/);
    expect(requests).toHaveLength(0);
    setConnection({ connected: false, type: 'none' });
    networkGives([drops]);
    // This call has no data and goes out although the push token is still empty. Its request is
    // the only one in the list, since the first call sent none.
    expect(got(await clients.postAPIEncryptV2(Endpoints.UPL_SUBMIT))).toBe('offline');
    expect(requests).toHaveLength(1);
  });
});

// These endpoints check something and change nothing that the borrower would have to look up, so a
// lost answer gives 'failed' and an invitation to try again. The client doesn't repeat them by
// itself, because a second request would use up another try.
test.each([
  Endpoints.BORROWER_LOGIN_ENCRYPT,
  Endpoints.VALIDATION_PIN,
  Endpoints.VALIDATION_PASSWORD_IS_MATCH,
  Endpoints.BORROWER_OTP_VALID2,
])('a try that the server counts is sent once, and may be made again: %s', async endpoint => {
  networkGives([drops, works], keys.push);
  expect(got(await load(() => clients.postAPIEncryptV2(endpoint, { data: { pin: '1' } })))).toBe('failed');
  expect(seen()).toContain('lalu coba lagi');
  expect(requests).toHaveLength(1);
});

describe('an answer that waited while something was sent', () => {
  const { CHANGE_PIN_ENCRYPT3, BORROWER_SAVE_KERABAT, VALIDATION_PIN, BORROWER_OTP_SENDV3 } = Endpoints;

  // The number is how often the first endpoint is asked. Only a load that a change may have made
  // out of date is asked again; a save or a try counts with its first answer.
  test.each<[what: string, asked: Endpoint<'push'>, meanwhile: Endpoint<'push'>, requests: number]>([
    ['is asked for anew after a submission', BORROWER_GET_WALLET, CHANGE_PIN_ENCRYPT3, 2],
    ['is asked for anew after a saved section', BORROWER_GET_WALLET, BORROWER_SAVE_KERABAT, 2],
    ['counts when that changed nothing', BORROWER_GET_WALLET, VALIDATION_PIN, 1],
    ['counts when nothing could change it', BORROWER_OTP_SENDV3, CHANGE_PIN_ENCRYPT3, 1],
    ['counts when it was a save: the older one never comes back', BORROWER_SAVE_KERABAT, CHANGE_PIN_ENCRYPT3, 1],
    ['counts when it was a try', VALIDATION_PIN, CHANGE_PIN_ENCRYPT3, 1],
  ])('%s', async (_what, asked, meanwhile, count) => {
    let arrive = (_: Response) => {};
    const late = new Promise<Response>(resolve => {
      arrive = resolve;
    });
    // The two answers differ in their message: 'old' is the one held back, 'Baik' the one that a
    // repeated request gets from `works`.
    const old = await answers({ responseStatus: 'FAILED', responseMessage: 'old' })();
    networkGives([() => late, works], keys.push);
    // Not awaited, so that it takes the held step and the request after it takes `works`. With the
    // wallet and CHANGE_PIN_ENCRYPT3, the change is answered first, then 'old' arrives, the wallet
    // is asked once more and the caller gets 'Baik'.
    const answer = clients.postAPIEncryptV2(asked);
    await clients.postAPIEncryptV2(meanwhile);
    arrive(old);
    expect(await answer).toMatchObject({ message: count === 2 ? 'Baik' : 'old' });
    expect(requests.filter(({ url }) => url.endsWith(asked))).toHaveLength(count);
  });

  // The order is the other way round here: the submission is already out when the load is asked
  // for. Nothing has been sent since, so the answer counts and the total stays at two requests.
  test('is shown when nothing else has gone out since it was asked for, even while that is under way', async () => {
    networkGives([hangs, works], keys.push);
    const submission = clients.postAPIEncryptV2(CHANGE_PIN_ENCRYPT3);
    expect(got(await clients.postAPIEncryptV2(BORROWER_GET_WALLET))).toBe('SUCCESS');
    expect(requests).toHaveLength(2);
    // Waits until the time limit ends the hanging submission, so that it doesn't reach into the
    // next test.
    await submission;
  });
});

// The request's token carries the time at which it was made. The client learns how far the phone's
// clock is off from the `date` header of the answers and corrects later tokens by it.
describe('on a phone whose clock is hours wrong', () => {
  const HOUR = 3600_000;
  const identity = TransactionIdentities.INFORMATION_USER_TRANSACTION;
  const { USERINFO3, CHANGE_EMAIL2 } = Endpoints;
  /** An answer of a server whose clock is so many hours ahead; without them it says nothing of it. */
  const at = (hours: number | undefined, responseStatus: string): Network => {
    const headers = hours === undefined ? undefined : { date: new Date(Date.now() + hours * HOUR).toUTCString() };
    return async () => new Response(JSON.stringify({ callback: { responseStatus } }), { headers });
  };
  /** By how many hours the tokens were ahead of this phone. */
  const hoursSent = () =>
    requests.map(({ headers }) => {
      // The middle part of the token holds its claims as base64 JSON. `iat` is in seconds and
      // Date.now() in milliseconds, hence the factor of 1000.
      const { iat } = JSON.parse(atob(headers['d-key-token']?.split('.')[1] ?? ''));
      // Rounds to the nearest hour, since a date header has no milliseconds and the test takes
      // time: 2.9997 gives 3 and -9.0003 gives -9. Math.round would turn a value just below zero
      // into -0, which toEqual doesn't accept as 0.
      return Math.floor((iat * 1000 - Date.now()) / HOUR + 0.5);
    });
  // The learned difference outlasts a test, so an answer with the right time sets it back to zero.
  afterEach(async () => {
    networkGives([at(0, 'SUCCESS')]);
    await clients.postAPI(TNC_HTML);
  });

  // The last column lists the hours by which each token sent was ahead. With a server 3 hours
  // ahead the load goes out at 0, is refused, and goes out again at 3; the second refusal is
  // final.
  test.each<[string, Endpoint<'push'>, hours: number | undefined, sent: number[]]>([
    ['a load is tried once more with the right time', USERINFO3, 3, [0, 3]],
    ['and so when it is late', USERINFO3, -9, [0, -9]],
    ['a right one is believed', USERINFO3, 0, [0]],
    ['an unknown time changes nothing', USERINFO3, undefined, [0]],
    ['a submit is never sent again', CHANGE_EMAIL2, 3, [0]],
  ])('%s', async (_what, endpoint, hours, sent) => {
    networkGives([at(hours, 'FAILED')]);
    expect(got(await clients.postAPIEncryptV2(endpoint, { identity }))).toBe('FAILED');
    expect(hoursSent()).toEqual(sent);
  });

  test('a submit has the right time from earlier answers', async () => {
    networkGives([at(3, 'SUCCESS')]);
    await clients.postAPI(TNC_HTML);
    // Drops the load, which only had to bring the server's time and carries no token that
    // hoursSent could read.
    requests.length = 0;
    await clients.postAPIEncryptV2(CHANGE_EMAIL2, { identity });
    expect(hoursSent()).toEqual([3]);
  });
});

// Only the token may differ between the two tries, as it has to tell the time of its own sending.
test('a repeated request goes to the same place with the same headers, under a new token', async () => {
  networkGives([drops, works], keys.push);
  // The first two readings of the clock get these values, in milliseconds: 1_000_000_000 becomes
  // an `iat` of 1_000_000 and 1_000_003_000 one of 1_000_003. Another reading ahead of a token
  // would shift them.
  const now = jest.spyOn(Date, 'now').mockReturnValueOnce(1_000_000_000).mockReturnValueOnce(1_000_003_000);
  const identity = TransactionIdentities.INFORMATION_USER_TRANSACTION;
  await clients.postAPIEncryptV2(Endpoints.USERINFO3, { data: { operatingSystem: 'A' }, identity });
  now.mockRestore();
  // Takes the token out of the headers, so that the rest can be compared as a whole.
  const [first, second] = requests.map(({ url, headers: { 'd-key-token': token, ...headers } }) => ({
    request: { url, headers },
    claims: JSON.parse(atob(token?.split('.')[1] ?? '')),
  }));
  expect(second?.request).toEqual(first?.request);
  expect(first?.claims).toMatchObject({ sub: 'TRANSACTION', iss: identity.name, iat: 1_000_000 });
  expect(second?.claims.iat).toBe(1_000_003);
});

// The sign-in names the push token in `auth` even when a telephone is still known. A request for a
// named account names no key at all.
test.each<
  [who: string, telephone: string | null, endpoint: Endpoint<'push'>, username: string | undefined, auth: unknown]
>([
  ['signed in', '0811', Endpoints.USERINFO3, undefined, 'ulinca'],
  ['at the sign-in', null, Endpoints.BORROWER_LOGIN_ENCRYPT, undefined, PUSH_TOKEN],
  ['at the sign-in, still known', '0811', Endpoints.BORROWER_LOGIN_ENCRYPT, undefined, PUSH_TOKEN],
  ['signed out', null, Endpoints.BORROWER_OTP_SENDV3, undefined, PUSH_TOKEN],
  ['signed out, for a named account', null, Endpoints.BORROWER_OTP_SENDV3, '0812', undefined],
])('the "auth" header tells the key: %s', async (_who, telephone, endpoint, username, auth) => {
  loginStore.telephone = telephone;
  networkGives([works], keys.push);
  await clients.postAPIEncryptV2(endpoint, { fields: { username } });
  expect(requests[0]?.headers).toMatchObject({ 'Content-Type': 'application/json' });
  expect(requests[0]?.headers.auth).toBe(auth);
  // beforeEach has stored a session in each case, but it is sent only along with a telephone.
  expect(requests[0]?.headers.session_id).toBe(telephone === null ? undefined : loginStore.session);
  // The account named in the fields comes before the signed-in one: '0812' goes out although
  // nobody is signed in. With neither, the body has no username, which toEqual treats like
  // undefined.
  expect(requests[0]?.body).toEqual({
    request: { version: '25', lang: 'ID', username: username ?? telephone ?? undefined },
  });
});

// Three loads get the same refusal for the same session, but the gate must hear of it once.
test('requests that learn together of the end of their session end it once', async () => {
  networkGives([expired]);
  await Promise.all([1, 2, 3].map(() => clients.postAPIEncrypt(Endpoints.LOAN_LIST)));
  expect(endSession).toHaveBeenCalledTimes(1);
  loginStore.session = 'the next session';
  // The request that renews a session is refused in the same way, yet it must not end the session
  // that is stored now.
  await clients.postAPIBackground(Endpoints.SESSION);
  expect(endSession).toHaveBeenCalledTimes(1);
});

test('an answer for somebody who has signed out meanwhile reaches nobody', async () => {
  let arrive = () => {};
  const slow = new Promise<void>(resolve => {
    arrive = resolve;
  });
  networkGives([() => slow.then(() => works())]);
  const answer = clients.postAPI(Endpoints.TNC_HTML);
  // The account changes while the request is out. The answer belongs to the former one, so even a
  // success is held back.
  loginStore.telephone = null;
  arrive();
  expect(got(await answer)).toBe('withheld');
});

// `wasMade` answers true, which would turn the lost answer into a success. Since the borrower is
// signed out by then, the check has to come after that question as well as after the request.
test('nor does what became of a change while he signs out', async () => {
  networkGives([drops]);
  const wasMade = async () => {
    loginStore.telephone = null;
    return true;
  };
  expect(got(await clients.postAPIEncryptV2(Endpoints.CHANGE_PIN_ENCRYPT3, { wasMade }))).toBe('withheld');
});

// The message merely repeats the status, so it would tell the borrower nothing that the forced
// sign-in doesn't.
test('while the forced sign-in is shown, bare refusals stay behind it', async () => {
  deviceLost();
  networkGives([answers({ responseStatus: 'FAILED', responseMessage: 'FAILED' })]);
  expect(got(await clients.postAPI(Endpoints.TNC_HTML))).toBe('withheld');
  // beforeEach doesn't touch this state, so the test has to leave it itself.
  signedOut();
});

// Without `callback` the body's own fields take its place, so `responseAlive` is found under
// `callback`. The device service still gets the usual envelope, the face service only the bare
// fields, and neither gets the stored session. The face check is a load like others and is
// repeated after a dropped connection.
test('the services beside the API get no session and may answer without an envelope', async () => {
  networkGives([responds(200, '{"status":"EXISTS"}')]);
  expect(got(await clients.postAPI_SITBackground(Endpoints.DEVICE_CHECKING, { fields: { udid: '1' } }))).toBe('EXISTS');
  networkGives([drops, responds(200, '{"status":"SUCCESS","responseAlive":{"result":1}}')]);
  const face = await clients.postAPI_FACE(Endpoints.FACE_IS_ALIVE, { fields: { photo: 'AAAA' } });
  expect(face).toMatchObject({ status: 'SUCCESS', callback: { responseAlive: { result: 1 } } });
  expect(requests.map(({ url, headers, body }) => [new URL(url).pathname, headers.session_id, body])).toEqual([
    ['/mobilecloudmessage/api/device/checkingV6', undefined, { request: { version: '25', lang: 'ID', udid: '1' } }],
    ['/mface/api/photo/alive2', undefined, { photo: 'AAAA' }],
    ['/mface/api/photo/alive2', undefined, { photo: 'AAAA' }],
  ]);
  networkGives([drops]);
  expect(got(await clients.postAPI_SITBackground(Endpoints.DEVICE_INACTIVE))).toBe('failed');
  expect(seen()).toBe('');
  // Three requests from above and a single one here: DEVICE_INACTIVE isn't repeated after its
  // connection was cut.
  expect(requests).toHaveLength(4);
});
