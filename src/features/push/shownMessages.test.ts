// From the push service to the phone's notification, with the libraries' own code.
import { phone, startOn } from '../../platform/nativeLayer.sim';

const PICTURE = 'https://kelvora.example/a.png';
/**
 * Leaves the digits open and checks the rest of the path: icon-17.jpg in that folder fits,
 * icon.jpg does not.
 */
const saved = (name: string) => expect.stringMatching(new RegExp(`^file:///mock/document/${name}-\\d+\\.jpg$`));

test.each([
  ['only texts', { big_text: 'Panjang' }, { style: { type: 1, text: 'Panjang' } }],
  [
    'both pictures',
    { has_picture: true, large_icon: PICTURE, big_picture: PICTURE },
    { largeIcon: saved('icon'), style: { type: 0, picture: saved('bigPict') } },
  ],
  [
    'pictures that are not there',
    { has_picture: true, large_icon: 'x', big_picture: '' },
    { style: { type: 1, text: 'Isi' } },
  ],
])('a message with %s is shown, in the open app and in the closed one', async (_what, values, android) => {
  // Calls from an earlier row would otherwise be counted in shown.
  phone.NotifeeApiModule.displayNotification.mockClear();
  const { onMessageReceived, onBackgroundMessageReceived } = startOn('android', (): typeof import('./pushMessages') =>
    require('./pushMessages'),
  );
  // The row's values come last, so they add to this message. Its body, Isi, is what the row with
  // unusable pictures expects as the long text.
  const custom_notification = JSON.stringify({ type: 'INFO', title: 'Kelvora', body: 'Isi', ...values });
  const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  onMessageReceived();
  // Needs the listener that onMessageReceived registers just before. An emit can't be awaited; the
  // test waits only for the handler of the closed app.
  DeviceEventEmitter.emit('rnfb_messaging_message_received', { messageId: 'open', data: { custom_notification } });
  await onBackgroundMessageReceived({ id: 'closed', data: { custom_notification } });
  const shown = phone.NotifeeApiModule.displayNotification.mock.calls.map(([notification]) => notification);
  const expected = { title: 'Kelvora', body: 'Isi', android: { groupId: 'INFO', ...android } };
  // Arrays have to agree in length and order: exactly two notifications, open before closed.
  expect(shown).toMatchObject(['open', 'closed'].map(id => ({ ...expected, id })));
});
