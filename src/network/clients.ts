import { SERVER, SERVER_FACE, SERVER_WEB } from '../core/settings';
import type { Call, Client } from './client';
import type { Endpoint } from './endpoints';
import { request } from './request';

/**
 * The clients of the back end. Which one to take:
 *
 * - `postAPIEncrypt` when the request has `data`, `postAPI` when it has plain `fields` alone;
 * - with `V2` when the endpoint reads its data under the push token: the local back end warns when it was the wrong one;
 * - with `Background` when the borrower isn't waiting, or the screen itself says what failed.
 *
 * None rejects. Without an answer the others have already told the borrower why, so a caller shows nothing more.
 */
const client =
  (row: Client) =>
  <Value = unknown>(endpoint: Endpoint, call?: Call<Value>) =>
    request(row, endpoint, call);

export const postAPI = client({ base: SERVER });
export const postAPIBackground = client({ base: SERVER, quiet: true });

/** `data` travels under the long key. */
export const postAPIEncrypt = client({ base: SERVER, cipher: 'long' });
export const postAPIEncryptBackground = client({ base: SERVER, cipher: 'long', quiet: true });

/** `data` travels under the push token. */
export const postAPIEncryptV2 = client({ base: SERVER, cipher: 'push' });
export const postAPIEncryptBackgroundV2 = client({ base: SERVER, cipher: 'push', quiet: true });

/** As postAPI, with the caller's own time limit for each try. */
export const postAPITimeout = <Value = unknown>(endpoint: Endpoint, timeLimit: number, call?: Call<Value>) =>
  postAPI(endpoint, { ...call, timeLimit });

/** The face check takes the fields as they are, without an envelope. */
export const postAPI_FACE = client({ base: SERVER_FACE, outside: true, bare: true });

/** The device registration, which stands beside the API. */
export const postAPI_SITBackground = client({ base: SERVER_WEB, outside: true, quiet: true, retries: false });
