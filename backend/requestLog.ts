/*
 * Keeps a list of the latest requests for each world, dropping the oldest beyond `MOST`; entries
 * are shortened and stamped with the time when they are added.
 */
import { stateOf, type World } from './world';

interface LoggedRequest {
  path: string;
  at: string;
  /** The request as it arrived, `data` opened, long texts such as photos cut. */
  request: unknown;
  identity?: { sub: string; iss: string };
  session?: string;
}

const MOST = 2000;
const LONGEST_TEXT = 500;

export const requestsOf = stateOf((_world: World): LoggedRequest[] => []);

/**
 * Builds a copy at every depth, so the request that the handler works with isn't cut. A text of
 * 500 characters stays whole; one of 501 keeps its first 40.
 */
const shorten = (value: unknown): unknown => {
  if (typeof value === 'string') {
    return value.length > LONGEST_TEXT ? `${value.slice(0, 40)}… (${value.length} characters)` : value;
  }
  if (Array.isArray(value)) return value.map(shorten);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, shorten(field)]));
};

export function logRequest(world: World, entry: Omit<LoggedRequest, 'at'>) {
  const requests = requestsOf(world);
  requests.push({ ...entry, request: shorten(entry.request), at: new Date().toISOString() });
  if (requests.length > MOST) requests.shift();
}
