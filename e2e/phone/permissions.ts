import type { App } from './app';
import { allowed } from './native';

type Done = () => void;
/** Says whether the answer was meant for it. */
type Listener = (code: number) => boolean;

/** How long he thinks about a question, in milliseconds. */
const THOUGHT = 100;
const [EXPO, MESSAGES] = [13, 11111];

/**
 * Android asks in a window of its own, above the app, and refuses a question while another one is open. React Native tells
 * an answer once the app is back in front, and to the last listener alone (`ReactActivityDelegate`).
 */
function android(app: App) {
  let listener: Listener | undefined;
  function request(code: number, hears: Listener) {
    listener = hears;
    if (app.isAsked) return;
    app.isAsked = true;
    app.tellState();
    app.later(
      () => {
        app.isAsked = false;
        app.tellState();
        if (listener?.(code)) listener = undefined;
      },
      Number(app.phone.says('thought') ?? THOUGHT),
    );
  }

  // Expo has a queue, which only an answer moves on (`PermissionsService`).
  const waiting: Done[] = [];
  const next = () =>
    request(EXPO, code => {
      if (code !== EXPO) return false;
      waiting.shift()?.();
      if (waiting.length) next();
      return !waiting.length;
    });
  return {
    expo(done: Done) {
      if (waiting.push(done) === 1) next();
    },
    messages: (done: Done) =>
      request(MESSAGES, code => {
        if (code === MESSAGES) done();
        return code === MESSAGES;
      }),
  };
}

/** iPhones keep their questions apart, and the app hears each answer. */
const ios = { expo: (done: Done) => done(), messages: (done: Done) => done() };

/** He allows whatever he is asked for. */
export function permissions(app: App) {
  const { phone } = app;
  const { expo, messages } = phone.os === 'ios' ? ios : android(app);
  const getNotificationSettings = async () => ({
    authorizationStatus: phone.showsMessages ? 1 : -1,
    android: {},
    ios: {},
  });
  return {
    /** For camera and position. */
    ask: () => new Promise<void>(expo).then(() => allowed),
    notifications: {
      getNotificationSettings,
      requestPermission: () =>
        new Promise<void>(messages).then(() => {
          phone.showsMessages = true;
          return getNotificationSettings();
        }),
    },
  };
}
