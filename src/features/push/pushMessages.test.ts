/*
 * Feeds push messages to displayPushMessage and looks at what the simulated push service shows.
 * The real sign-out is replaced by a mock, so the tests see whether and when it is called.
 * Pictures come from simulated downloads and land on a simulated disk, where their clean-up can be
 * followed.
 */
import { read } from '../../core/storage';
import { loginStore } from '../../core/stores/loginStore';
import { disk, downloads } from '../../platform/files/files.sim';
import { pushService } from '../../platform/push/push.sim';
import { signOut } from '../session/signOut';
import { displayPushMessage } from './pushMessages';

jest.mock('../session/signOut', () => ({ signOut: jest.fn(async () => {}) }));

const send = (payload: object) =>
  displayPushMessage({ id: 'm1', data: { custom_notification: JSON.stringify({ title: 'Kelvora', ...payload }) } });

beforeEach(() => {
  pushService.shown = [];
  jest.clearAllMocks();
});

test('a forced logout signs out first, and shows without its missing picture', async () => {
  loginStore.telephone = '081200000003';
  // The check runs inside the sign-out itself, so it fails if the notification was shown first.
  jest.mocked(signOut).mockImplementation(async () => expect(pushService.shown).toEqual([]));
  await send({ type: 'FORCE_LOGOUT', body: 'Keluar', has_picture: true, big_picture: 'https://nowhere.invalid/a.png' });
  expect(signOut).toHaveBeenCalledTimes(1);
  expect(pushService.shown).toEqual([expect.objectContaining({ id: 'm1', title: 'Kelvora', body: 'Keluar' })]);
});

test('a forced logout that comes when nobody is signed in only shows', async () => {
  loginStore.telephone = null;
  await send({ type: 'FORCE_LOGOUT', body: 'Keluar' });
  expect([jest.mocked(signOut).mock.calls.length, pushService.shown.length]).toEqual([0, 1]);
});

test('new loans are counted in one notification, anew on another day', async () => {
  // Three messages on 31 August, then one on 1 September: the stored day 31 no longer matches 1,
  // and the count starts again.
  const days = [31, 31, 31, 1].map((day, i) => new Date(2026, i === 3 ? 8 : 7, day, 12).getTime());
  // Sent one after another, because each message reads the counter that the one before has
  // written.
  for (const date of days) await send({ type: 'EXPLORE_LOANS', body: 'x', date });
  expect(pushService.shown.map(({ id, body }) => [id, body.match(/\d+/)?.[0]])).toEqual(
    ['1', '2', '3', '1'].map(count => ['EXPLORE_LOANS', count]),
  );
  expect(await read('NOTIF_RECEIVED')).toBe(1);
});

test('a message that cannot be read shows nothing', async () => {
  await displayPushMessage({ id: 'm2', data: { custom_notification: '{"type":' } });
  await displayPushMessage({ id: 'm3', data: {} });
  // This text is valid JSON, but it yields no object, so it is turned down by a check of its own
  // rather than by the parser.
  await displayPushMessage({ id: 'm4', data: { custom_notification: 'null' } });
  expect(pushService.shown).toEqual([]);
});

test('each message has pictures of its own, and those of old messages go', async () => {
  const address = 'https://kelvora.example/promo.png';
  downloads.set(address, 'picture');
  // An hour old, well past the 60 seconds that pictures are kept.
  disk.set(`bigPict-${Date.now() - 3_600_000}.jpg`, 'old');
  const message = { has_picture: true, big_picture: address };
  // Even within the same millisecond the two marks differ, as each is at least one above the last.
  await Promise.all([send(message), send(message)]);
  const shown = pushService.shown.map(({ picture }) => picture);
  expect(shown).toEqual([...disk.keys()].map(name => `file:///documents/${name}`));
  expect(new Set(shown).size).toBe(2);
});
