import { appPlatform } from '../platform/device/appPlatform';

/** The platform as most requests name it. */
export const platformName = () => (appPlatform() === 'ios' ? 'IOS' : 'ANDROID');

/** The same as the credential requests name it. */
export const operatingSystem = () => (appPlatform() === 'android' ? 'A' : 'I');
