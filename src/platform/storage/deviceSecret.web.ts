import type { DeviceSecret } from '../abilities';
import { browserEntries } from './browserEntries';

/** A browser has no keychain: these texts are as private as the browser's profile, and no more. */
export const deviceSecret: DeviceSecret = {
  get: async key => browserEntries.get(`secret:${key}`),
  set: async (key, text) => browserEntries.set(`secret:${key}`, text),
  remove: async key => browserEntries.remove(`secret:${key}`),
};
