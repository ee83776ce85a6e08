/*
 * Keeps secrets in memory only; a key that has none reads as null.
 */
import type { DeviceSecret } from '../abilities';

const kept = new Map<string, string>();

export const deviceSecret: DeviceSecret = {
  get: async key => kept.get(key) ?? null,
  set: async (key, text) => void kept.set(key, text),
  remove: async key => void kept.delete(key),
};
