/** @jest-environment node */
import { seal } from '../src/core/cipher';
import { settings } from '../src/core/settings';
import { Endpoints as E } from '../src/network/endpoints';
import { TransactionIdentities as T } from '../src/network/transactionIdentities';
import { Phone } from './phone';
import { startBackend } from './server';

let backend: Awaited<ReturnType<typeof startBackend>>;
let address: string;
let phone: Phone;

/**
 * Without a body the options are undefined and the call is a GET. An empty object still makes it a
 * POST, which is how `reset` is called.
 */
const control = async (name: string, body?: object) => {
  const answer = await fetch(`${address}/_control/${name}`, body && { method: 'POST', body: JSON.stringify(body) });
  return answer.json();
};

const OFFER = '081200000003';
const PASSWORD = 'Kelvora123';

// The test preset puts the phone's fetch in place of Node's, and keeps that beside it.
Object.defineProperty(globalThis, 'fetch', { value: Reflect.get(globalThis, 'originalfetch') });

// Port 0 lets the system choose a free port, so the address is known only once the backend runs.
beforeAll(async () => {
  backend = await startBackend({ port: 0 });
  address = `http://127.0.0.1:${backend.port}`;
});
// The tests share one backend. Those that read the outbox or the effects expect nothing but their
// own entries, so the reset has to come first.
beforeEach(async () => {
  await control('reset', {});
  phone = new Phone(address);
});
afterAll(() => backend.close());

describe('the door', () => {
  test.each([
    ['a page from elsewhere', { Origin: 'https://example.com' }, 403],
    ['a page without an origin', { Origin: 'null' }, 403],
    ['another app on this machine', { Origin: 'http://localhost:8081' }, 200],
  ])('%s', async (_, headers, status) => {
    expect((await fetch(`${address}/_control/accounts`, { headers })).status).toBe(status);
  });
});

// Needs a backend of its own, because the app's origin is set at the start. The port counts as
// well: 8082 on the same machine is refused.
test('the app may call under both names of this machine, another page may not', async () => {
  const own = await startBackend({ port: 0, appOrigin: 'http://localhost:8081' });
  // The three requests run at once; `Promise.all` returns the statuses in the order of the
  // origins, whichever answer comes first.
  const statuses = ['http://localhost:8081', 'http://127.0.0.1:8081', 'http://localhost:8082'].map(async Origin => {
    const answer = await fetch(`http://127.0.0.1:${own.port}/_control/accounts`, { headers: { Origin } });
    return answer.status;
  });
  expect(await Promise.all(statuses)).toEqual([200, 200, 403]);
  await own.close();
});

describe('signing in', () => {
  test('gives the account under the push token, and a session', async () => {
    const { data } = await phone.signIn(OFFER, PASSWORD);
    expect(data).toMatchObject({ telephone: OFFER, userType: 'B', name: 'Citra Maharani' });
    const user = await phone.call(E.USERINFO3, { key: 'push', identity: T.INFORMATION_USER_TRANSACTION, data: {} });
    expect(user.data).toMatchObject({ isValidEmail: 'TRUE', profilPhotoId: 1 });
  });

  test('needs the right password and the right request token', async () => {
    expect((await phone.signIn(OFFER, 'Salah123')).status).toBe('FAILED');
    // Signing in properly comes first, so that the two refusals below can only be due to the
    // request token: one call has none, the other has one for a different transaction.
    await phone.signIn(OFFER, PASSWORD);
    const call = { key: 'push', data: {} } as const;
    expect((await phone.call(E.USERINFO3, call)).status).toBe('FAILED');
    expect((await phone.call(E.USERINFO3, { ...call, identity: T.LOGIN })).status).toBe('FAILED');
  });

  test('elsewhere ends the earlier phone', async () => {
    await phone.signIn(OFFER, PASSWORD);
    // A second phone with the same account. The first one then loses its session and can't open a
    // new one either, so it has to sign in again.
    await new Phone(address).signIn(OFFER, PASSWORD);
    const check = await phone.call(E.SINGLE_LOGIN_CHECKING, { fields: { token: phone.token } });
    expect(check.status).toBe('FORCE_SIGN_IN');
    expect((await phone.call(E.BORROWER_SALDO_VA)).status).toBe('EXPKELVO45');
    expect((await phone.openSession()).status).toBe('FAILED');
  });

  test('ends with the sign-out', async () => {
    await phone.signIn(OFFER, PASSWORD);
    // Shows that the session worked before, so that the refusal after the sign-out means
    // something.
    expect((await phone.call(E.BORROWER_SALDO_VA)).data).toEqual({ saldo: 350_000 });
    await phone.call(E.DEVICE_INACTIVE, { fields: { phoneNumber: OFFER, token: phone.token } });
    expect((await phone.call(E.BORROWER_SALDO_VA)).status).toBe('EXPKELVO45');
  });

  test('lasts as long as the session', async () => {
    // With a length of zero the session is over at the first call, and the test needn't wait.
    await control('reset', { sessionSeconds: 0 });
    await phone.signIn(OFFER, PASSWORD);
    expect((await phone.call(E.BORROWER_SALDO_VA)).callback).toMatchObject({
      responseStatus: 'EXPKELVO45',
      responseMessage: 'EXPKELVO45',
    });
  });
});

describe('PIN', () => {
  const enter = async (pin: string) => (await phone.call(E.VALIDATION_PIN, { key: 'push', data: { pin } })).status;

  test('is blocked at the third wrong entry, until it is reset by the link in the e-mail', async () => {
    await phone.signIn(OFFER, PASSWORD);
    // The entries are awaited one after the other, from left to right, so the third status belongs
    // to the third attempt.
    expect([await enter('000000'), await enter('000000'), await enter('000000')]).toEqual([
      'FAILED',
      'FAILED',
      'BLOCK_PIN',
    ]);
    // Once blocked, a different PIN gets the same status; entering doesn't lift the block.
    expect(await enter('123456')).toBe('BLOCK_PIN');

    await phone.call(E.FORGOT_PIN, { key: 'push', data: { email: 'citra.maharani@contoh.id' } });
    const [{ link }] = await control('outbox');
    const form = (again: string) =>
      fetch(link, { method: 'POST', body: new URLSearchParams({ secret: '654321', again }) });
    // The two entries differ here, and the form is refused. The link still works afterwards, as
    // the next line uses it again.
    expect(await (await form('111111')).text()).toContain('tidak sama');
    expect(await (await form('654321')).text()).toContain('Berhasil');
    expect(await enter('654321')).toBe('SUCCESS');
    // `toMatchObject` also compares the length of arrays, so the refused form has left no effect.
    expect(await control('effects')).toMatchObject([{ kind: 'pinReset', telephone: OFFER }]);
  });

  test('is created and changed in the legacy cipher, and checked in plain digits', async () => {
    await phone.signIn('081200000002', PASSWORD);
    const create = { key: 'push', identity: T.CREATE_PIN_TRANSACTION } as const;
    // Two digits are refused before the account has any PIN, and the proper creation after it
    // still succeeds.
    expect((await phone.call(E.CREATE_PIN, { ...create, data: { pin: phone.legacy('12') } })).status).toBe('FAILED');
    await phone.call(E.CREATE_PIN, { ...create, data: { pin: phone.legacy('112233') } });
    expect(await enter('112233')).toBe('SUCCESS');
    // The answer isn't looked at; that the new PIN is accepted below proves the change.
    await phone.call(E.CHANGE_PIN_ENCRYPT3, {
      key: 'push',
      identity: T.CHANGE_PIN_TRANSACTION,
      data: { pin: phone.legacy('445566'), oldPin: phone.legacy('112233') },
    });
    expect(await enter('445566')).toBe('SUCCESS');
  });
});

describe('signing up', () => {
  const telephone = '081299990000';
  const photo = Buffer.from('ffd8ffe000104a464946', 'hex').toString('base64');
  // The reference number tells a repeated request from a new one, which the test of the interval
  // relies on.
  const send = (referenceNumber: number) => {
    const data = {
      challengeCharacter: 'RBabcd',
      phoneNumber: telephone,
      referenceNumber,
      device: 'ANDROID',
      info: 'x',
    };
    return phone.call(E.BORROWER_OTP_SENDV3, { key: 'push', fields: { phoneNumber: telephone }, data });
  };
  const enter = (otp: string) =>
    phone.call(E.BORROWER_OTP_VALID2, { key: 'push', data: { otp, phoneNumber: telephone } });
  const signUp = (photoId: unknown) =>
    phone.call(E.SIGN_UP_BORROWER, {
      key: 'push',
      data: {
        password: phone.legacy('Sawah2026'),
        phoneNumber: telephone,
        name: 'Lina Marlina',
        photoId,
        email: 'lina@contoh.id',
        numberReference: '',
      },
    });

  test('takes a selfie, the code from the SMS and data that nobody else has', async () => {
    const { callback } = await phone.call(E.UPLOAD_IMAGE_TO_ID, { fields: { photo, uploadFileId: null } });
    // The same sign-up succeeds further down, so what is lacking here is only the confirmed code.
    expect((await signUp(callback.uploadFileImageId)).status).toBe('FAILED');

    await send(1);
    const [{ code }] = await control('outbox');
    expect((await enter(code)).status).toBe('SUCCESS');
    expect((await signUp(callback.uploadFileImageId)).status).toBe('SUCCESS');
    expect((await phone.signIn(telephone, 'Sawah2026')).status).toBe('SUCCESS');
    // Differs from the address signed up with only in its capital L, and still counts as taken.
    expect((await phone.call(E.CHECK_EMAIL, { fields: { email: 'Lina@contoh.id' } })).status).toBe('FAILED');
  });

  test('counts wrong codes, and sends no other code before its time', async () => {
    await send(1);
    // The same reference number is answered as a success again, whereas number 2 has to wait. The
    // outbox below holds a single message, so the repetition sent nothing.
    expect((await send(1)).callback).toMatchObject({ responseStatus: 'SUCCESS', otpTried: 0 });
    expect((await send(2)).status).toBe('INTERVAL_OTP');
    const [{ code }, ...more] = await control('outbox');
    expect(more).toEqual([]);
    // The code may itself be 0000; then 1111 is the wrong one.
    const wrong = code === '0000' ? '1111' : '0000';
    for (let tried = 1; tried <= 5; tried++) {
      expect((await enter(wrong)).callback).toMatchObject({ responseStatus: 'INVALID_OTP', otpTried: tried });
    }
    // After five wrong entries even the right code is refused.
    expect((await enter(code)).status).toBe('INVALID_OTP');
  });
});

describe('faults', () => {
  // Loads the message list first, because an answer needs the ID of an existing message board. The
  // faults below are set for the sending endpoint alone, so this first call goes through.
  const reply = async (message: string) => {
    const page = await phone.call(E.CHAT_MESSAGELIST_PAGGING, { data: { type: 'MESSAGE', pageNumber: 1 } });
    const { messageBoardId } = page.data.messageGroupByDateLists[0].messageBoardLists[0];
    return phone.call(E.CHAT_SENDMESSAGEPOST, { identity: T.CHAT_TRANSACTION, data: { messageBoardId, message } });
  };

  // The phone sees a failed call in all three cases; only the effects tell them apart. With "lost"
  // the message was taken and just the answer is missing, with the other two nothing happened.
  test.each([
    ['lost', 1],
    ['drop', 0],
    ['cut', 0],
  ])('"%s" leaves %i effects', async (kind, effects) => {
    await phone.signIn(OFFER, PASSWORD);
    await control('faults', { path: E.CHAT_SENDMESSAGEPOST, times: 1, kind });
    await expect(reply('Halo')).rejects.toThrow();
    expect(await control('effects')).toHaveLength(effects);
    // The fault was ordered for one time, so the second attempt arrives.
    expect((await reply('Halo')).status).toBe('SUCCESS');
  });

  test('may be a status, another body or an invented answer, as often as asked', async () => {
    // Goes round `Phone` to see the status and the body just as they are sent.
    const ask = () => fetch(`${address}/borrower/json/${E.DASHBOARD_TKB}`, { method: 'POST', body: '{"request":{}}' });
    const path = E.DASHBOARD_TKB;
    // Faults are used up in the order in which they were set, once each unless `times` says more.
    // The six calls below thus get 503 twice, the empty body, `{}`, the invented answer and
    // finally the regular one.
    await control('faults', { path, times: 2, kind: 'status', value: 503 });
    await control('faults', { path, kind: 'body', value: '' });
    await control('faults', { path: '*', kind: 'noCallback' });
    await control('faults', { path, kind: 'answer', value: { responseStatus: 'FORCE_SIGN_IN', responseMessage: 'x' } });
    expect([(await ask()).status, (await ask()).status]).toEqual([503, 503]);
    expect([await (await ask()).text(), await (await ask()).text()]).toEqual(['', '{}']);
    expect(await (await ask()).json()).toEqual({ callback: { responseStatus: 'FORCE_SIGN_IN', responseMessage: 'x' } });
    expect((await (await ask()).json()).callback.responseStatus).toBe('SUCCESS');
  });

  test('name what there is when they are misspelt', async () => {
    // A misspelt path, kind or state is answered with an error instead of being accepted silently;
    // for kinds and states the error lists valid names.
    expect(await control('faults', { path: 'other/nothing', kind: 'drop' })).toHaveProperty('error');
    expect((await control('faults', { path: '*', kind: 'explode' })).error).toContain('noCallback');
    expect((await control('accounts', { telephone: '1', password: 'x', name: 'x', state: 'rich' })).error).toContain(
      'billDue',
    );
  });
});

test('a person sees only pictures of their own', async () => {
  await phone.signIn(OFFER, PASSWORD);
  const photo = Buffer.from('89504e470d0a1a0a', 'hex').toString('base64');
  const fields = { photo, latitude: -6.2, longitude: 106.8, uploadFileId: null };
  const { callback } = await phone.call(E.UPLOAD_IMAGE_LAT_LONG, { fields });
  // Both viewers ask for the same picture; the number and the session are the viewer's own. The
  // picture's ID alone therefore doesn't open it, and the other person gets a 404.
  const load = (viewer: Phone) => {
    const [ae, hf] = [String(callback.uploadFileImageId), viewer.telephone ?? ''].map(text =>
      encodeURIComponent(seal(text, settings.longKey)),
    );
    return fetch(`${address}/borrower/json/${E.IMAGE}${ae}&hf=${hf}&session_id=${viewer.session}&z=1`);
  };
  const other = new Phone(address);
  await other.signIn('081200000004', PASSWORD);
  expect([(await load(phone)).status, (await load(other)).status]).toEqual([200, 404]);
});

test('push messages reach every running app, and those for one phone that phone alone', async () => {
  const listen = async (token: string) => {
    const reader = (await fetch(`${address}/_control/events?token=${token}`)).body?.getReader();
    const read = async () => Buffer.from((await reader?.read())?.value ?? []).toString();
    // Takes the first chunk off the stream before `listen` returns. The connection is then open
    // before anything is pushed, and `hear` starts with the first real message.
    await read();
    // The event is JSON behind the prefix `data: `, and `custom_notification` in it is JSON text
    // once more, hence the two parses. Each event has to arrive as one chunk.
    const hear = async () => JSON.parse(JSON.parse((await read()).slice('data: '.length)).data.custom_notification);
    return { hear, stop: () => reader?.cancel() };
  };
  const apps = await Promise.all(['first', 'second'].map(listen));
  await control('push', { type: 'FORCE_LOGOUT', title: 'Keluar', token: 'second' });
  expect(await apps[1]?.hear()).toEqual({ type: 'FORCE_LOGOUT', title: 'Keluar' });
  await control('push', { type: 'MESSAGE', title: 'Halo' });
  // The first app hasn't read anything since it connected. That its next message is this one shows
  // that the message for the second app never reached it.
  for (const app of apps) expect(await app.hear()).toEqual({ type: 'MESSAGE', title: 'Halo' });
  // Ends the streams, so that none is left open when the backend closes.
  await Promise.all(apps.map(app => app.stop()));
});
