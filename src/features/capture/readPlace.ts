import type { Permission, Position } from '../../platform/abilities';
import { openAppSettings } from '../../platform/links';
import { askLocationPermission, currentPosition } from '../../platform/location';

/** `refused`: only the phone's settings can change it. `unknown`: allowed, but the phone has no position. */
export type Place = Position | 'refused' | 'unknown';

/** Asks, and once more what was refused. */
export async function askTwice(ask: () => Promise<Permission>): Promise<boolean> {
  for (let left = 2; left > 0; left--) {
    const answer = await ask().catch(() => 'blocked');
    if (answer !== 'denied') return answer === 'granted';
  }
  return false;
}

/** For whoever has refused before: asks again, and opens the settings where only they can change it. */
export async function allowPlace(): Promise<boolean> {
  const isAllowed = await askTwice(askLocationPermission);
  if (!isAllowed) await openAppSettings();
  return isAllowed;
}

/** Where the phone is now. */
export async function readPlace(): Promise<Place> {
  if (!(await askTwice(askLocationPermission))) return 'refused';
  return currentPosition().catch(() => 'unknown');
}
