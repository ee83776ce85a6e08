import { netInfoStore } from '../core/stores/netInfoStore';
import type { Connection } from '../platform/abilities';
import { connectivity } from '../platform/connection/connectivity';

const PROBE_DELAY = 500;
/** How long "no connection" is believed, in milliseconds. */
const DOUBT_DELAY = 3000;

let last: Connection | undefined;
let stop: (() => void) | undefined;
let probe: ReturnType<typeof setTimeout> | undefined;
let doubt: ReturnType<typeof setTimeout> | undefined;

/** Looks at the kind of connection once it has settled. */
export function getConnectionQuality(): void {
  clearTimeout(probe);
  probe = setTimeout(() => {
    netInfoStore.isConnectionGood = last?.type === 'cellular' || last?.type === 'wifi';
  }, PROBE_DELAY);
}

function take(report: Connection): void {
  last = report;
  netInfoStore.isOnline = report.connected;
  clearTimeout(doubt);
  if (report.connected) getConnectionQuality();
  else doubt = setTimeout(() => void isOfflineNow(), DOUBT_DELAY);
}

/** Keeps `netInfoStore` current. Called again, it asks the platform anew instead of listening twice. */
export function addNetInfoListener(): void {
  removeNetInfoListener();
  stop = connectivity.listen(take);
}

export function removeNetInfoListener(): void {
  stop?.();
  clearTimeout(probe);
  clearTimeout(doubt);
}

/** True only when the platform has said so: before its first report nobody knows. */
export const isKnownOffline = () => last !== undefined && !netInfoStore.isOnline;

/** Asks the platform anew: what it has told last may be old. */
export async function lookAnew(): Promise<void> {
  const known = last;
  const report = await connectivity.now();
  // A change that it has told meanwhile is newer.
  if (last === known) take(report);
}

/** The same, but after a long sleep a phone may still tell of a connection that was lost before it: so it is asked anew. */
export async function isOfflineNow(): Promise<boolean> {
  if (isKnownOffline()) await lookAnew();
  return isKnownOffline();
}
