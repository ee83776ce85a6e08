import { randomBytes } from '../../platform/device/randomBytes';

/** Rounds down, or up, to so many decimals. */
export function precisionRound(value: number, digits: number, up = false): number {
  const factor = 10 ** digits;
  // 1.1 * 10 is a trifle more than 11, which would round up to 12.
  const shifted = Number((value * factor).toPrecision(15));
  return (up ? Math.ceil(shifted) : Math.floor(shifted)) / factor;
}

/** From 0 up to 1. Codes are made of it, so nobody may guess it. */
const random = () => randomBytes(6).reduce((sum, byte) => sum * 256 + byte, 0) / 256 ** 6;

/** A whole number of so many digits. */
export const RandomNumberLength = (length: number): number => Math.floor((1 + 9 * random()) * 10 ** (length - 1));

/** From the first whole number on, and below the last. */
export const RandomNumberRange = (min: number, max: number): number =>
  random() * (Math.floor(max) - Math.ceil(min)) + Math.ceil(min);
