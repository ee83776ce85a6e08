import { appPlatform } from '../platform/device/appPlatform';

/** The platform as the credential requests name it. */
export const operatingSystem = () => (appPlatform() === 'android' ? 'A' : 'I');
