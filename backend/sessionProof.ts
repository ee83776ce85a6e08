import { sha } from '../src/core/cipher';

/** What opens a session: a hash of the phone number, the phone that holds the account, and the minute. */
export const sessionProof = (telephone: string, holder: string, time = Date.now()) =>
  sha(telephone + holder + new Date(time).toISOString().slice(11, 16).replace(':', ''));
