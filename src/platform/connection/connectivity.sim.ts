/*
 * Keeps one connection, told to a listener as soon as it subscribes and again at each
 * `setConnection`, which stores the new value first so that `now` agrees with it.
 */
import type { Connection, Connectivity } from '../abilities';

let present: Connection = { connected: true, type: 'wifi' };
const listeners = new Set<(connection: Connection) => void>();

export const connectivity: Connectivity = {
  listen(listener) {
    listeners.add(listener);
    listener(present);
    return () => void listeners.delete(listener);
  },
  now: async () => present,
};

export const setConnection = (connection: Connection) => {
  present = connection;
  for (const listener of [...listeners]) listener(connection);
};
