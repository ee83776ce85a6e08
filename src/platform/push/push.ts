/*
 * Joins Firebase messaging, which brings tokens, topics and messages, with the notification
 * library, which asks permission, shows, clears and reports taps. Messages and notifications are
 * reshaped into the app's own types before a listener sees them. Most requests to the phone or
 * service run under a time limit, a shorter one for questions the phone answers itself. Token
 * requests made at the same time share one promise.
 */
import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
  registerDeviceForRemoteMessages,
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
import type { LocalNotification, Push, PushMessage } from '../abilities';
import { ask } from '../device/appState';
import { timeLimit } from '../timeLimit';
import { asTexts } from './asTexts';

const SERVICE_TIME = 15_000;
const ANSWER_TIME = 3000;
const CHANNEL = 'default';
/** Milliseconds of rest and of vibration. */
const VIBRATION = [1, 1000];

/**
 * A missing message id becomes an empty text.
 */
const fromService = (message: RemoteMessage): PushMessage => ({
  id: message.messageId ?? '',
  data: asTexts(message.data),
});

/**
 * Title and body are filled with empty texts when missing, whereas the id may stay undefined.
 */
const fromPhone = ({ id, title, body, data }: Notification): LocalNotification => ({
  id,
  title: title ?? '',
  body: body ?? '',
  data: asTexts(data),
});

/**
 * Levels above AUTHORIZED count as well, such as the provisional permission of iOS.
 */
const isAllowed = (answer: { authorizationStatus: AuthorizationStatus }) =>
  answer.authorizationStatus >= AuthorizationStatus.AUTHORIZED;

/**
 * Called before each notification, which is harmless for an existing channel. Android keeps such a
 * channel's first sound, importance and vibration, so changed values here reach only phones that
 * do not have the channel yet.
 */
const androidNotificationChannel = (name: string) =>
  notifee.createChannel({
    id: name,
    name,
    description: `${name} descriptions`,
    importance: AndroidImportance.HIGH,
    sound: 'default',
    lights: true,
    vibration: true,
    // From Android 8 on, the channel's counts.
    vibrationPattern: VIBRATION,
  });

/**
 * The token request under way, or undefined when there is none.
 */
let asked: Promise<string> | undefined;
/** Apple gives a token only to a registered phone, and a second registration would end the first one with an error. */
const token = () => {
  // `??=` starts a request only if none is running: two calls in a row register once and get the
  // same promise. The limit spans registration and token together.
  asked ??= timeLimit(
    registerDeviceForRemoteMessages(getMessaging()).then(() => getToken(getMessaging())),
    SERVICE_TIME,
    'push token',
  ).finally(() => {
    // Cleared after success and failure alike, so a failed request is not handed out again and a
    // later call asks anew. It runs only once the promise settles, hence after the assignment
    // above.
    asked = undefined;
  });
  return asked;
};

/** Given where the push service knows nobody: logins travel under a token. */
const developmentToken = __DEV__ ? process.env.EXPO_PUBLIC_PUSH_TOKEN : undefined;

/** The text or large picture of the opened notification. */
const opened = ({ picture, bigText, body }: LocalNotification) => {
  // A picture wins over any text.
  if (picture) return { style: { type: AndroidStyle.BIGPICTURE, picture } as const };
  // With `bigText` "Panjang" and `body` "Isi" the long text is taken; an empty `bigText` gives
  // "Isi". If both are empty, no style is set at all.
  const text = bigText || body;
  return text ? { style: { type: AndroidStyle.BIGTEXT, text } as const } : {};
};

/**
 * Optional fields are spread in only when they hold something: an empty `group`, for instance,
 * leaves `groupId` out entirely instead of passing an empty or undefined value.
 */
async function display(notification: LocalNotification): Promise<void> {
  const { id, title, body, icon, smallIcon, group, data } = notification;
  // Awaited first, since from Android 8 on a notification without an existing channel is not
  // shown.
  await androidNotificationChannel(CHANNEL);
  // The library refuses keys without a value.
  await notifee.displayNotification({
    ...(id && { id }),
    title,
    body,
    ...(data && { data }),
    ios: { sound: 'default' },
    android: {
      channelId: CHANNEL,
      importance: AndroidImportance.HIGH,
      category: AndroidCategory.ALARM,
      autoCancel: true,
      color: '#67C8FF',
      colorized: true,
      vibrationPattern: VIBRATION,
      ...(group && { groupId: group }),
      groupAlertBehavior: AndroidGroupAlertBehavior.ALL,
      smallIcon: smallIcon ?? 'ic_notif_white',
      ...(icon && { largeIcon: icon }),
      pressAction: { id: 'default' },
      ...opened(notification),
    },
  });
}

export const push: Push = {
  hasPermission: async () =>
    timeLimit(notifee.getNotificationSettings().then(isAllowed), ANSWER_TIME, 'notification settings'),
  // The push service itself says "granted" on Android without asking.
  askPermission: async () => isAllowed(await ask(() => notifee.requestPermission())),
  token: developmentToken ? async () => developmentToken : token,
  onToken: listener => onTokenRefresh(getMessaging(), listener),
  // Hears messages while the app is open; those for the closed app go to the handler in
  // `registerBackgroundTasks`.
  onMessage: listener => onMessage(getMessaging(), async message => listener(fromService(message))),
  subscribe: async topic => timeLimit(subscribeToTopic(getMessaging(), topic), SERVICE_TIME, 'topic'),
  unsubscribe: async topic => timeLimit(unsubscribeFromTopic(getMessaging(), topic), SERVICE_TIME, 'topic'),
  // One limit covers both creating the channel and displaying.
  show: async notification => timeLimit(display(notification), SERVICE_TIME, 'showing a notification'),
  clear: async () => timeLimit(notifee.cancelAllNotifications(), ANSWER_TIME, 'clearing notifications'),

  registerBackgroundTasks(onBackgroundMessage, onOpened) {
    // The returned promise tells the library when the work is done, after which the system may put
    // the app to sleep. A handler that does not wait for its own work may be cut short.
    setBackgroundMessageHandler(getMessaging(), message => onBackgroundMessage(fromService(message)));
    notifee.onBackgroundEvent(async ({ type, detail }) => {
      // Only a tap counts; dismissals and other events pass unheard, and `onOpened` is optional.
      if (type === EventType.PRESS && detail.notification) await onOpened?.(fromPhone(detail.notification));
    });
  },

  // Connects to nothing, yet still returns a function, so callers can disconnect in the same way
  // everywhere.
  connectDevelopmentServer: () => () => {},
};
