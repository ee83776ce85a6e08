/*
 * Reads the position from the browser and turns its failures into a `PositionError`, on whose code
 * the question for permission relies.
 */
import type { Permission, Position } from '../abilities';
import { PositionError } from './PositionError';

export { PositionError };

const POSITION_TIME = 20_000;

/** Rejects with a `PositionError`. */
export const currentPosition = (): Promise<Position> =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code }) => reject(new PositionError(code === 1 || code === 3 ? code : 2)),
      { timeout: POSITION_TIME },
    ),
  );

/** A browser asks by reading, and doesn't ask again after a refusal. */
export const askLocationPermission = async (): Promise<Permission> => {
  // Without `navigator.permissions` this is undefined, and the reading below decides.
  const known = await navigator.permissions?.query({ name: 'geolocation' });
  if (known?.state === 'granted') return 'granted';
  // Only code 1 is a refusal: a reading that took too long (3) still counts as granted.
  return currentPosition().then(
    () => 'granted',
    error => (error.code === 1 ? 'blocked' : 'granted'),
  );
};
