/*
 * Plays the back key in tests: `pressHardwareBack` asks what `hardwareBack` was given, and
 * `exitApp` only counts.
 */
import type { HardwareBack } from '../abilities';
import { backListeners } from './backListeners';

const listeners = backListeners();

export const hardwareBack: HardwareBack = { listen: listeners.listen };

export const pressHardwareBack = listeners.press;

export const exits = { count: 0 };

export const exitApp = () => {
  exits.count += 1;
};
