/*
 * Describes one fixed phone without an advertising ID, so whatever reads these details gets the
 * same values in each run.
 */
import type { Device } from '../abilities';

export const device: Device = {
  id: async () => 'device-of-the-tests',
  info: () => ({
    brand: 'Merk',
    manufacturer: 'Pabrik',
    model: 'Model 1',
    name: 'Ponsel Budi',
    deviceId: 'model-1',
    os: 'Android',
    osVersion: '14',
    apiLevel: 34,
    appVersion: '3.0.12',
  }),
  advertisingId: async () => ({ id: '', limited: true }),
};
