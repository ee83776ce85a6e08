import { downloadInBackground } from '../../core/fileDownload';
import { isSignedIn } from '../../core/isSignedIn';
import { logPost } from '../../network/remoteLog';
import type { LocalNotification, PushMessage } from '../../platform/abilities';
import { appPlatform } from '../../platform/device/appPlatform';
import { device } from '../../platform/device/device';
import { files } from '../../platform/files/files';
import { push } from '../../platform/push/push';
import { sessionFileExists } from '../session/sessionFile';
import { signOut } from '../session/signOut';
import { readCustomNotification } from './customNotification';
import { notificationBodyText } from './notificationBodyText';

/** The address of the downloaded picture. A missing picture must not keep the message back. */
async function fetchPicture(address: string, name: string): Promise<string | undefined> {
  if (!address.startsWith('https://')) return undefined;
  return downloadInBackground(address, 'IMAGE', name).catch(() => undefined);
}

/** Icons follow what each version of the system can show. */
function icons(picture: string | undefined): { icon?: string; smallIcon: 'ic_notif_white' | 'ic_launcher' } {
  const { apiLevel, manufacturer } = device.info();
  if (appPlatform() === 'android' && apiLevel > 0 && apiLevel < 26) {
    return { icon: 'ic_launcher', smallIcon: 'ic_notif_white' };
  }
  const isSamsung = apiLevel > 27 && /samsung/i.test(manufacturer);
  return { icon: picture, smallIcon: isSamsung ? 'ic_launcher' : 'ic_notif_white' };
}

/** How long the pictures of a message stay, in milliseconds: longer than the phone takes to show them. */
const PICTURE_TIME = 60_000;
let newest = 0;

/** Ends the names of a message's pictures. Phones remember a picture by its address, so none is used twice. */
function pictureMark(): number {
  newest = Math.max(newest + 1, Date.now());
  const isOld = (name: string) => Number(/^(?:icon|bigPict)-(\d+)/.exec(name)?.[1]) < newest - PICTURE_TIME;
  const removeOld = async () => Promise.all((await files.list()).filter(isOld).map(files.remove));
  removeOld().catch(() => {});
  return newest;
}

/** Shows a push message; a forced logout signs out first, whatever becomes of the notification. */
export async function displayPushMessage({ id, data }: PushMessage): Promise<void> {
  const message = readCustomNotification(data.custom_notification);
  if (!message) return;
  if (message.type === 'FORCE_LOGOUT' && (isSignedIn() || (await sessionFileExists()))) await signOut();
  const mark = pictureMark();
  const [icon, picture] = await Promise.all([
    fetchPicture(message.largeIcon, `icon-${mark}`),
    fetchPicture(message.bigPicture, `bigPict-${mark}`),
  ]);
  try {
    await push.show({
      id: message.type === 'EXPLORE_LOANS' ? message.type : id,
      title: message.title,
      body: await notificationBodyText(message),
      group: message.type,
      data: { custom_notification: data.custom_notification ?? '' },
      ...icons(icon),
      ...(message.hasPicture ? { picture } : { bigText: message.bigText }),
    });
  } catch (error) {
    logPost('RECEIVED FCM ERROR');
    logPost(String(error));
  }
}

export const onMessageReceived = () => push.onMessage(displayPushMessage);

/** While the app is closed; never rejects, or the system would wake it again. */
export const onBackgroundMessageReceived = (message: PushMessage) => displayPushMessage(message).catch(() => {});

/** A tap brings the app to the front, and nothing else follows from it. */
export const onMessageTrayOpened = async ({ id }: LocalNotification) => console.debug('Notification opened:', id);
