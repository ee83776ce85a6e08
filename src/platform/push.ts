/*
 * Joins two libraries behind one push interface: Firebase messaging delivers tokens, topics and
 * messages, while the notification library asks permission and shows, clears and reports
 * notifications. Incoming data from either side is first reshaped into the app's own types, so
 * callers never handle library objects.
 */
import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import notifee, {
  AndroidCategory,
  AndroidGroupAlertBehavior,
  AndroidImportance,
  AndroidStyle,
  AuthorizationStatus,
  EventType,
  type Notification,
} from 'react-native-notify-kit';
import type { LocalNotification, Push, PushMessage } from './abilities';
import { asTexts } from './asTexts';
import { timeLimit } from './timeLimit';

const TOKEN_TIME = 15_000;
const CHANNEL = 'default';

/**
 * A message without an id gets an empty one, so the id is always a text.
 */
const fromService = (message: RemoteMessage): PushMessage => ({
  id: message.messageId ?? '',
  data: asTexts(message.data),
});

/**
 * Missing title and body become empty texts, but a missing id stays undefined.
 */
const fromPhone = ({ id, title, body, data }: Notification): LocalNotification => ({
  id,
  title: title ?? '',
  body: body ?? '',
  data: asTexts(data),
});

/**
 * The comparison also admits the levels above AUTHORIZED, such as the provisional permission of
 * iOS.
 */
const isAllowed = (answer: { authorizationStatus: AuthorizationStatus }) =>
  answer.authorizationStatus >= AuthorizationStatus.AUTHORIZED;

/**
 * Repeating this for an existing channel does no harm, but Android then keeps the channel's first
 * importance, sound and vibration: new values here do not change a channel that a phone already
 * has.
 */
const createChannel = () =>
  notifee.createChannel({
    id: CHANNEL,
    name: CHANNEL,
    description: `${CHANNEL} descriptions`,
    importance: AndroidImportance.HIGH,
    sound: 'default',
    lights: true,
    vibration: true,
  });

export const push: Push = {
  hasPermission: async () => isAllowed(await notifee.getNotificationSettings()),
  // The push service itself says "granted" on Android without asking.
  askPermission: async () => isAllowed(await notifee.requestPermission()),
  token: () => timeLimit(getToken(getMessaging()), TOKEN_TIME, 'push token'),
  onToken: listener => onTokenRefresh(getMessaging(), listener),
  onMessage: listener => onMessage(getMessaging(), async message => listener(fromService(message))),
  subscribe: topic => subscribeToTopic(getMessaging(), topic),
  unsubscribe: topic => unsubscribeFromTopic(getMessaging(), topic),

  // A picture takes the place of the long text in the opened notification. Without one, an empty
  // `bigText` falls back to `body`, as `||` passes over empty texts too.
  async show({ id, title, body, picture, bigText, icon, smallIcon, group, data }) {
    // Must come first: from Android 8 on, a notification whose channel does not exist is not
    // shown.
    await createChannel();
    await notifee.displayNotification({
      id,
      title,
      body,
      data,
      ios: { sound: 'default' },
      android: {
        channelId: CHANNEL,
        importance: AndroidImportance.HIGH,
        category: AndroidCategory.ALARM,
        autoCancel: true,
        color: '#67C8FF',
        colorized: true,
        groupId: group,
        groupAlertBehavior: AndroidGroupAlertBehavior.ALL,
        smallIcon: smallIcon ?? 'ic_notif_white',
        largeIcon: icon,
        pressAction: { id: 'default' },
        style: picture
          ? { type: AndroidStyle.BIGPICTURE, picture }
          : { type: AndroidStyle.BIGTEXT, text: bigText || body },
      },
    });
  },

  clear: async () => notifee.cancelAllNotifications(),

  registerBackgroundTasks(onBackgroundMessage, onOpened) {
    // The handler's promise is returned to the library, so the background work lasts until
    // `onBackgroundMessage` has finished.
    setBackgroundMessageHandler(getMessaging(), message => onBackgroundMessage(fromService(message)));
    notifee.onBackgroundEvent(async ({ type, detail }) => {
      // Other events, such as a dismissal, are ignored. `onOpened` may be left out.
      if (type === EventType.PRESS && detail.notification) await onOpened?.(fromPhone(detail.notification));
    });
  },

  connectDevelopmentServer: () => () => {},
};
