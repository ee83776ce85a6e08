/*
 * Reads the phone's identity through Expo's modules and replaces what they leave out with "", or
 * with 0 for the API level. Both IDs pass through `given`, so a failed request also ends as "" and
 * never as an error.
 */
import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { getAdvertisingIdAsync } from 'expo-tracking-transparency';
import type { Device } from '../abilities';
import { timeLimit } from '../timeLimit';
import { appPlatform } from './appPlatform';

/**
 * The `*` matches "" too, so a missing ID counts as limited, just like one of zeros and dashes.
 */
const NO_ADVERTISING_ID = /^[0-]*$/;
const ID_TIME = 3000;

/** "" when the phone gives none. */
const given = (id: Promise<string | null>) =>
  timeLimit(id, ID_TIME, 'id').then(
    known => known ?? '',
    () => '',
  );

/**
 * Being async, it also turns an error thrown at once into a rejection, which `given` catches.
 */
const ownId = async () =>
  appPlatform() === 'android' ? Application.getAndroidId() : Application.getIosIdForVendorAsync();

export const device: Device = {
  id: () => given(ownId()),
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
    const id = await given(getAdvertisingIdAsync());
    return NO_ADVERTISING_ID.test(id) ? { id: '', limited: true } : { id, limited: false };
  },
};
