/*
 * Stands in for the phone's links in tests: what would leave the app is noted in `outside.opened`
 * instead, and tests set `outside` to choose the answers. All ways out pass through `handOver`, so
 * one switch refuses them all.
 */
import { isOpenableLink } from './isOpenableLink';
import { mailLink, type Place, phoneLink } from './linkTexts';

/** What the app opened, and the link that started it. Without `takes` no app takes a link. */
export const outside = { opened: [] as string[], launchLink: null as string | null, takes: true };

const handOver = async (link: string): Promise<boolean> => {
  if (outside.takes) outside.opened.push(link);
  return outside.takes;
};

/**
 * A link that fails the check answers false before it is noted.
 */
export const openLink = async (url: string): Promise<boolean> => isOpenableLink(url) && handOver(url);
export const dial = (number: string): Promise<boolean> => handOver(phoneLink(number));
export const composeMail = (mail: { to: string; body?: string }): Promise<boolean> => handOver(mailLink(mail));
/**
 * One form for all platforms: the label "Toko A" ends as "?q=Toko%20A".
 */
export const openMap = ({ latitude, longitude, label }: Place): Promise<boolean> =>
  handOver(`geo:${latitude},${longitude}?q=${encodeURIComponent(label)}`);
export const launchLink = async (): Promise<string | null> => outside.launchLink;
export const openAppSettings = (): Promise<boolean> => handOver('app-settings:');

const listeners = new Set<(link: string) => void>();
export const onLink = (listener: (link: string) => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
