/*
 * Copies Node's Buffer into a plain `Uint8Array`, whose `slice` shares no memory.
 */
import { randomBytes as nodeRandomBytes } from 'node:crypto';

export const randomBytes = (length: number): Uint8Array => new Uint8Array(nodeRandomBytes(length));
