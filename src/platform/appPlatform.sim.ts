/*
 * Holds one platform name for all its readers, "android" until `setAppPlatform` replaces it.
 */
import type { AppPlatform } from './abilities';

let platform: AppPlatform = 'android';

export const appPlatform = (): AppPlatform => platform;

export const setAppPlatform = (name: AppPlatform) => {
  platform = name;
};
