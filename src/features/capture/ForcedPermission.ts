import { observable, runInAction } from 'mobx';
import { askTwice } from '../../core/permissions';
import type { Position } from '../../platform/abilities';
import { askLocationPermission, currentPosition } from '../../platform/location/location';

/** `refused`: the borrower doesn't want to tell it. `unknown`: allowed, but the phone has no position. */
export type Place = Position | 'refused' | 'unknown';

/** As the borrower last answered, wherever he was asked. */
export const placeAccess = observable({ isRefused: false });

/** Whether the phone may tell its place; `ask` is how much is done for it. */
export async function ForcedPermissionFirst(ask = askTwice): Promise<boolean> {
  const isAllowed = await ask(askLocationPermission);
  runInAction(() => {
    placeAccess.isRefused = !isAllowed;
  });
  return isAllowed;
}

/** Where the phone is now. */
export async function ForcedPermission(): Promise<Place> {
  if (!(await ForcedPermissionFirst())) return 'refused';
  return currentPosition().catch(() => 'unknown');
}
