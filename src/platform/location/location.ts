import * as Location from 'expo-location';
import type { Permission, Position } from '../abilities';
import { ask } from '../device/appState';
import { toPermission } from '../permission';
import { timeLimit } from '../timeLimit';
import { PositionError } from './PositionError';

export { PositionError };

const POSITION_TIME = 20_000;

export const askLocationPermission = async (): Promise<Permission> =>
  toPermission(await ask(Location.requestForegroundPermissionsAsync));

/** A fresh position; rejects with a `PositionError`. */
export async function currentPosition(): Promise<Position> {
  if (!(await Location.getForegroundPermissionsAsync()).granted) throw new PositionError(1);
  if (!(await Location.hasServicesEnabledAsync())) throw new PositionError(2);
  const reading = Location.getCurrentPositionAsync().catch(() => {
    throw new PositionError(2);
  });
  const { coords } = await timeLimit(reading, POSITION_TIME, 'position').catch(error => {
    throw error instanceof PositionError ? error : new PositionError(3);
  });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
