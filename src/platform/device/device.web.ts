/*
 * Describes a browser in the terms of a phone. The ID belongs to the browser's stored entries,
 * with `randomId` as its maker, and a user agent with "Firefox/128.0" gives "128.0" as the
 * system's version.
 */
import Constants from 'expo-constants';
import type { Device } from '../abilities';
import { browserEntries } from '../storage/browserEntries';
import { randomId } from './randomId';

export const device: Device = {
  id: async () => browserEntries.getOrMake('device-id', randomId),
  info: () => ({
    brand: 'browser',
    manufacturer: navigator.vendor || 'browser',
    model: 'browser',
    name: 'browser',
    deviceId: 'browser',
    os: 'browser',
    osVersion: /(?:Chrome|Firefox|Version)\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '',
    apiLevel: 0,
    appVersion: Constants.expoConfig?.version ?? '',
  }),
  advertisingId: async () => ({ id: '', limited: true }),
};
