import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { getAdvertisingId } from 'expo-tracking-transparency';
import type { Device } from '../abilities';
import { appPlatform } from './appPlatform';

const NO_ADVERTISING_ID = /^[0-]*$/;

export const device: Device = {
  id: async () =>
    appPlatform() === 'android' ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? ''),
  info: () => ({
    brand: ExpoDevice.brand ?? '',
    manufacturer: ExpoDevice.manufacturer ?? '',
    model: ExpoDevice.modelName ?? '',
    name: ExpoDevice.deviceName ?? '',
    deviceId: ExpoDevice.modelId ?? ExpoDevice.designName ?? '',
    os: ExpoDevice.osName ?? '',
    osVersion: ExpoDevice.osVersion ?? '',
    apiLevel: ExpoDevice.platformApiLevel ?? 0,
    appVersion: Application.nativeApplicationVersion ?? '',
  }),
  // A phone whose owner refused tracking gives none, or only zeros.
  advertisingId: async () => {
    const id = getAdvertisingId() ?? '';
    return NO_ADVERTISING_ID.test(id) ? { id: '', limited: true } : { id, limited: false };
  },
};
