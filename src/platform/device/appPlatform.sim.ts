/*
 * Answers "android" on every call, with no way to change it.
 */
import type { AppPlatform } from '../abilities';

export const appPlatform = (): AppPlatform => 'android';
