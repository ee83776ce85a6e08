/*
 * Runs the real push module and its libraries over a simulated native layer, and checks what
 * arrives at the native calls or comes back from native events. Each test loads the module through
 * `start`, for one operating system, after setting whatever the module reads while loading. Call
 * records are cleared between tests, so counts and last calls belong to the running test.
 */
import type { LocalNotification } from '../abilities';
import { phone, startOn } from '../nativeLayer.sim';

const { NotifeeApiModule: notifications, NativeRNFBTurboMessaging: messaging } = phone;

/**
 * The `require` sits inside a function so that `startOn` decides when the module is loaded.
 */
const start = (os: 'android' | 'ios') => startOn(os, (): typeof import('./push') => require('./push')).push;

// Forgets the recorded calls but keeps the mocks' implementations.
beforeEach(() => jest.clearAllMocks());

/**
 * Expected in every case. `launchActivity` is not set by `show`, which passes only an id: it is
 * filled in on the way to the native call.
 */
const plain = { smallIcon: 'ic_notif_white', pressAction: { launchActivity: 'default' }, vibrationPattern: [1, 1000] };
/**
 * Each case holds its label, the fields laid over the basic notification, and the Android fields
 * expected beyond `plain`. The undefined and empty values check that such fields do not make the
 * library refuse the notification.
 */
const notificationCases: [string, Partial<LocalNotification>, object][] = [
  ['texts alone', {}, { style: { text: 'Isi' } }],
  ['no text', { body: '' }, {}],
  ['a picture that did not arrive', { icon: undefined, picture: undefined, group: '' }, { style: { text: 'Isi' } }],
  [
    'pictures',
    { icon: 'file:///a', picture: 'file:///b' },
    { largeIcon: 'file:///a', style: { picture: 'file:///b' } },
  ],
  ['a long text', { bigText: 'Panjang', group: 'INFO' }, { groupId: 'INFO', style: { text: 'Panjang' } }],
];

test.each(notificationCases)(
  'Android shows a notification with %s; a tap opens the app',
  async (_what, given, android) => {
    const push = start('android');
    await push.show({ id: 'm1', title: 'Kelvora', body: 'Isi', ...given });
    const [shown] = notifications.displayNotification.mock.lastCall ?? [];
    // Matches only the fields named, so the case without text proves that showing succeeds, not
    // that `style` is absent.
    expect(shown).toMatchObject({ id: 'm1', title: 'Kelvora', android: { ...plain, ...android } });
  },
);

test.each(['android', 'ios'] as const)('%s hands messages over, in the open app and in the closed one', async os => {
  const push = start(os);
  const { AppRegistry, DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  const heard: unknown[] = [];
  push.registerBackgroundTasks(async message => void heard.push(['closed', message]));
  push.onMessage(message => void heard.push(['open', message]));
  const message = { messageId: 'm1', data: { custom_notification: '{}' } };
  DeviceEventEmitter.emit('rnfb_messaging_message_received', message);
  // The closed app is reached differently: by an event on iOS, by a headless task on Android.
  if (os === 'ios') DeviceEventEmitter.emit('rnfb_messaging_message_received_background', message);
  else AppRegistry.startHeadlessTask(1, 'ReactNativeFirebaseMessagingHeadlessTask', message);
  // Lets the pending promises settle, as the handlers run asynchronously.
  await new Promise(setImmediate);
  const read = { id: 'm1', data: message.data };
  expect(heard).toEqual([
    ['open', read],
    ['closed', read],
  ]);
  // The system then puts the app to sleep again.
  const ended =
    os === 'ios' ? messaging.completeNotificationProcessing : phone.HeadlessJsTaskSupport.notifyTaskFinished;
  // The system is told once that the work is over; without that signal it would not know when the
  // background handler has finished.
  expect(ended).toHaveBeenCalledTimes(1);
});

test('an iPhone is registered with Apple before its token is asked for, once for all who ask', async () => {
  let registered = () => {};
  // Holds the registration open until `registered()` is called, so the order of the two steps can
  // be observed.
  messaging.registerForRemoteNotifications.mockReturnValueOnce(new Promise<void>(resolve => (registered = resolve)));
  const push = start('ios');
  // Both requests start while the registration is pending, so the second has to join the first.
  const tokens = Promise.all([push.token(), push.token()]);
  await new Promise(setImmediate);
  expect(messaging.getToken).not.toHaveBeenCalled();
  registered();
  // A set of one value shows that both callers got the same token.
  expect(new Set(await tokens)).toEqual(new Set(['token of the push service']));
  expect(messaging.registerForRemoteNotifications).toHaveBeenCalledTimes(1);
});

test('permission is what the phone says, and topics reach the service', async () => {
  const push = start('android');
  // The two answers differ on purpose: if one method used the other's native call, the pair would
  // not match.
  expect([await push.hasPermission(), await push.askPermission()]).toEqual([true, false]);
  await push.subscribe('INFO');
  await push.unsubscribe('MESSAGE_ANDROID');
  expect([messaging.subscribeToTopic, messaging.unsubscribeFromTopic].map(call => call.mock.calls)).toEqual([
    [['INFO']],
    [['MESSAGE_ANDROID']],
  ]);
});

test('a phone in development may be given a token, a release never', async () => {
  // Set before `start`, because the module reads the variable and `__DEV__` once, while loading.
  // Both are put back before the tokens are asked for, which changes nothing in the loaded
  // modules.
  process.env.EXPO_PUBLIC_PUSH_TOKEN = 'given';
  const inDevelopment = start('android');
  Object.assign(globalThis, { __DEV__: false });
  const released = start('android');
  Object.assign(globalThis, { __DEV__: true });
  delete process.env.EXPO_PUBLIC_PUSH_TOKEN;
  expect([await inDevelopment.token(), await released.token()]).toEqual(['given', 'token of the push service']);
});
