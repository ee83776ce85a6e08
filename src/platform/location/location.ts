import * as Location from 'expo-location';
import type { Permission, Position } from '../abilities';
import { ask } from '../device/appState';
import { toPermission } from '../permission';
import { timeLimit } from '../timeLimit';
import { PositionError } from './PositionError';

export { PositionError };

const POSITION_TIME = 20_000;
/** Indoors a phone may find no new position: then one this old, in milliseconds, will do. */
const OLDEST = 30 * 60_000;
/** For what the phone knows without looking. */
const ANSWER_TIME = 3000;

const known = <T>(answer: Promise<T>, otherwise: T) =>
  timeLimit(answer, ANSWER_TIME, 'location').catch(() => otherwise);

export const askLocationPermission = async (): Promise<Permission> =>
  toPermission(await ask(Location.requestForegroundPermissionsAsync));

async function read(): Promise<Location.LocationObject> {
  const isAllowed = Location.getForegroundPermissionsAsync().then(({ granted }) => granted);
  if (!(await known(isAllowed, true))) throw new PositionError(1);
  if (!(await known(Location.hasServicesEnabledAsync(), true))) throw new PositionError(2);
  const reading = Location.getCurrentPositionAsync().catch(() => {
    throw new PositionError(2);
  });
  return timeLimit(reading, POSITION_TIME, 'position').catch(async error => {
    const last = await known(Location.getLastKnownPositionAsync({ maxAge: OLDEST }), null);
    if (last) return last;
    throw error instanceof PositionError ? error : new PositionError(3);
  });
}

/** Where the phone is, or was a little while ago; rejects with a `PositionError`. */
export async function currentPosition(): Promise<Position> {
  const { coords } = await read();
  return { latitude: coords.latitude, longitude: coords.longitude };
}
