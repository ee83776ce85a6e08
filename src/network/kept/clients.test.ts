import { decrypt, encrypt } from '../../core/cryptoHelpers';
import { SERVER, SERVER_WEB } from '../../core/settings';
import { keyStore } from '../../core/stores/keyStore';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { clearDialogs, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { Endpoints } from '../endpoints';
import { getAPI, postAPI_RAW, postAPI_SIT, postAPI_URL } from './clients';
import { keyGenerator } from './keyGenerator';

const { TNC_HTML, DEVICE_ACTIVE } = Endpoints;
const ELSEWHERE = 'https://elsewhere.example/ask';

beforeEach(() => {
  Object.assign(loginStore, { telephone: '0811', session: 'secret session' });
  clearDialogs();
  modalStore.customDialog = false;
});

test.each<[string, () => Promise<unknown>, address: string, told?: number]>([
  ['getAPI', () => getAPI(TNC_HTML), SERVER + TNC_HTML],
  ['postAPI_SIT', () => postAPI_SIT(DEVICE_ACTIVE), SERVER_WEB + DEVICE_ACTIVE],
  ['postAPI_URL', () => postAPI_URL(ELSEWHERE), ELSEWHERE],
  ['postAPI_RAW', () => postAPI_RAW(ELSEWHERE), ELSEWHERE, 0],
])(
  '%s asks once, without the session, and tells when nobody answers unless it is quiet',
  async (_name, ask, address, told = 1) => {
    const callback = { responseStatus: 'SUCCESS', responseMessage: 'Baik' };
    const fetched = jest.spyOn(global, 'fetch').mockResolvedValueOnce(new Response(JSON.stringify({ callback })));
    expect(await ask()).toMatchObject({ callback });
    expect(fetched).toHaveBeenLastCalledWith(address, expect.anything());
    expect(JSON.stringify(fetched.mock.lastCall)).not.toMatch('secret');
    expect(shownDialogs()).toEqual([]);

    fetched.mockClear().mockRejectedValue(new TypeError('Network request failed'));
    await ask();
    expect(fetched).toHaveBeenCalledTimes(1);
    expect(shownDialogs()).toHaveLength(told);
  },
);

test('who asks for what, with the secrets under the key of the endpoint', async () => {
  loginStore.password = await encrypt('Rahasia1', 'device');
  keyStore.key = 'device';
  keyStore.keyList = [{ url: TNC_HTML, key: 'exchanged' }];
  const text = await keyGenerator({ pin: '123456', subject: 'USER', issuer: 'LOGIN' }, TNC_HTML);
  const [, password, pin] = /^0811(.{48})(.{48})USERLOGIN$/.exec(text) ?? [];
  expect(await Promise.all([decrypt(password, 'exchanged'), decrypt(pin, 'exchanged')])).toEqual([
    'Rahasia1',
    '123456',
  ]);
});
