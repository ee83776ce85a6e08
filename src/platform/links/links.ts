import { Linking } from 'react-native';
import { appPlatform } from '../device/appPlatform';
import { timeLimit } from '../timeLimit';
import { isOpenableLink } from './isOpenableLink';
import { mailLink, type Place, phoneLink } from './linkTexts';

// `false` everywhere: no app on this phone took the link.
const handOver = (link: string): Promise<boolean> =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );

/** Opens a web page or another app's link outside the app. */
export const openLink = async (url: string): Promise<boolean> => isOpenableLink(url) && handOver(url);

/** Both phones ask before they call. */
export const dial = (number: string): Promise<boolean> => handOver(phoneLink(number));

export const composeMail = (mail: { to: string; body?: string }): Promise<boolean> => handOver(mailLink(mail));

export const openMap = ({ latitude, longitude, label }: Place): Promise<boolean> => {
  const at = `${latitude},${longitude}`;
  const name = encodeURIComponent(label);
  return handOver(appPlatform() === 'ios' ? `maps:0,0?q=${name}@${at}` : `geo:${at}?q=${at}(${name})`);
};

/** The phone's page with this app's permissions; `false` where there is none. */
export const openAppSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );

const LINK_TIME = 3000;

/** Longer than a start takes. */
const START_TIME = 15_000;
/** The newest that has come while the app runs. */
let newest = { link: '', time: 0 };
const ofNewWindow = () => (Date.now() - newest.time < START_TIME ? newest.link : null);

/** An iPhone names the link that has started the app to each later window, too. */
let isStarted = false;

/**
 * The link that started the app, or with which an iPhone has just opened a window of the running app. Anyone can write one:
 * check it before use.
 */
export async function launchLink(): Promise<string | null> {
  const isOld = isStarted && appPlatform() === 'ios';
  isStarted = true;
  const link = isOld ? null : await timeLimit(Linking.getInitialURL(), LINK_TIME, 'link').catch(() => null);
  return link ?? ofNewWindow();
}

/** Hears links that arrive while the app runs. Check them as you do the one that started it. */
export const onLink = (listener: (link: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    newest = { link: url, time: Date.now() };
    listener(url);
  });
  return () => subscription.remove();
};
