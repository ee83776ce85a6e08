import { netInfoStore } from '../core/stores/netInfoStore';
import { connectivity } from '../platform/connection/connectivity';

const PROBE_DELAY = 500;

type Report = { connected: boolean; type: string };
let last: Report | undefined;
let stop: (() => void) | undefined;
let probe: ReturnType<typeof setTimeout> | undefined;

/** Looks at the kind of connection once it has settled. */
export function getConnectionQuality(): void {
  clearTimeout(probe);
  probe = setTimeout(() => {
    netInfoStore.isConnectionGood = last?.type === 'cellular' || last?.type === 'wifi';
  }, PROBE_DELAY);
}

/** Keeps `netInfoStore` current. Called again, it asks the platform anew instead of listening twice. */
export function addNetInfoListener(): void {
  removeNetInfoListener();
  stop = connectivity.listen(report => {
    last = report;
    netInfoStore.isOnline = report.connected;
    if (report.connected) getConnectionQuality();
  });
}

export function removeNetInfoListener(): void {
  stop?.();
  clearTimeout(probe);
}

/** True only when the platform has said so: before its first report nobody knows. */
export const isKnownOffline = () => last !== undefined && !netInfoStore.isOnline;
