import { settings } from '../../core/settings';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { attribution } from '../../platform/analytics/analytics';
import type { AppsFlyerEvent } from './AppsFlyerEventNames';

// Nobody waits for these, and none of them fails. Never hand them a password, PIN, code or key.

type Values = Record<string, unknown>;

export const checkEmpty = (values?: Values | null): Values => values ?? { status: 'Err Empty Value' };

export function appsFlyerTrackEvent(event: AppsFlyerEvent, values?: Values | null): void {
  void attribution.event(event, checkEmpty(values));
}

/** The usual event: it tells the status of the answer that it follows. */
export const appsFlyerTrackStatus = (event: AppsFlyerEvent, status: string) =>
  appsFlyerTrackEvent(event, { [`${event}_status`]: status });

export function appsFlyerSetCustomerId(): void {
  if (loginStore.telephone) void attribution.setCustomerId(loginStore.telephone);
}

/** What the next person does on this phone is not his. */
export function appsFlyerClearCustomerId(): void {
  void attribution.setCustomerId('');
}

/** Keeps the id that the device registration sends. */
export async function appsFlyerGetAppsFlyerUID(): Promise<void> {
  const id = await attribution.deviceId();
  if (id) informationStoreBorrower.appsFlyerUID = id;
}

let started: Promise<unknown> | undefined;

/** Without a key, as in development, the service isn't started. */
export function startAttribution(): void {
  if (!settings.attribution.developerKey) return;
  started = attribution.start(settings.attribution);
  updateUninstallToken();
}

/** The service takes the push token only once it runs; the token may come before or after that. */
export function updateUninstallToken(): void {
  const { FCMtoken } = notificationStore;
  if (FCMtoken) void started?.then(() => attribution.setUninstallToken(FCMtoken));
}
