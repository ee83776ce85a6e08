/*
 * Plays the phone's location from `gps`, which tests fill beforehand.
 */
import type { Permission, Position } from '../abilities';
import { PositionError } from './PositionError';

export { PositionError };

/** What the phone answers; tests set it. */
export const gps = {
  answers: [] as Permission[],
  position: { latitude: -6.2, longitude: 106.8 } as Position,
  error: undefined as PositionError | undefined,
};

/**
 * Each question uses up one answer; with none left, it is granted.
 */
export const askLocationPermission = async (): Promise<Permission> => gps.answers.shift() ?? 'granted';

export const currentPosition = async (): Promise<Position> => {
  // An error set here wins over the position.
  if (gps.error) throw gps.error;
  return gps.position;
};
