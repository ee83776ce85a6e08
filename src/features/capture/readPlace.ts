import { askTwice } from '../../core/permissions';
import type { Position } from '../../platform/abilities';
import { askLocationPermission, currentPosition } from '../../platform/location';

/** `refused`: the borrower doesn't want to tell it. `unknown`: allowed, but the phone has no position. */
export type Place = Position | 'refused' | 'unknown';

/** Where the phone is now. */
export async function readPlace(): Promise<Place> {
  if (!(await askTwice(askLocationPermission))) return 'refused';
  return currentPosition().catch(() => 'unknown');
}
