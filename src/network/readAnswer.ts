import type { Received } from '../core/received';

/** Reading what the server sent: it may send a number as text, null, or nothing at all. */

export const asRecord = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Record<string, unknown>) : {};

/** Numbers and booleans become their text; anything else that is no text gives "". */
export const asText = (value: unknown): string =>
  typeof value === 'string' ? value : typeof value === 'number' || typeof value === 'boolean' ? String(value) : '';

/** A number, or the number that a text spells; undefined when it is neither. */
export function asNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** A plain value as it came; anything else gives null. */
export const asReceived = (value: unknown): Received =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? value : null;

/** True for true, "true", 1 and "1". */
export const asFlag = (value: unknown): boolean => value === true || value === 'true' || value === 1 || value === '1';

export const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** The objects of a list; whatever else stands in it is left out. */
export const asRecords = (value: unknown): Record<string, unknown>[] =>
  asList(value).filter(entry => typeof entry === 'object' && entry !== null && !Array.isArray(entry)) as Record<
    string,
    unknown
  >[];
