import { developmentParameter, isDevelopmentPage } from '../device/developmentPage';
import { isOpenableLink } from './isOpenableLink';
import { mailLink, type Place, phoneLink } from './linkTexts';

// The browser passes these on to a program of the computer and doesn't tell whether there is one.
const handOver = async (link: string): Promise<boolean> => {
  const anchor = document.createElement('a');
  anchor.href = link;
  anchor.click();
  return true;
};

/** A page gets a new tab that cannot reach back into the app; `false` when the browser blocks it. */
export const openLink = async (url: string): Promise<boolean> => {
  if (!isOpenableLink(url)) return false;
  // A program's link would leave an empty tab behind.
  if (!/^https?:/i.test(url)) return handOver(url);
  const tab = window.open('about:blank');
  if (!tab) return false;
  tab.opener = null;
  tab.location.replace(url);
  return true;
};

export const dial = (number: string): Promise<boolean> => handOver(phoneLink(number));

export const composeMail = (mail: { to: string; body?: string }): Promise<boolean> => handOver(mailLink(mail));

export const openMap = ({ latitude, longitude }: Place): Promise<boolean> =>
  openLink(`https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=17/${latitude}/${longitude}`);

/** A page can't open the browser's settings. */
export const openAppSettings = async (): Promise<boolean> => false;

/** Pages aren't started by links; `?link=https://…` plays one during development. */
export const launchLink = async (): Promise<string | null> => developmentParameter('link');

/** Nor do links reach a running page: during development an event with the name "link" plays one. */
export const onLink = (listener: (link: string) => void): (() => void) => {
  const hear = (event: Event) => {
    if (event instanceof CustomEvent && isDevelopmentPage()) listener(String(event.detail));
  };
  window.addEventListener('link', hear);
  return () => window.removeEventListener('link', hear);
};
