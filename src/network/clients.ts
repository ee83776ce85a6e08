import { SERVER, SERVER_FACE, SERVER_WEB } from '../core/settings';
import type { Answer } from './answer';
import type { Call, Client, Submission } from './client';
import type { Endpoint, Key } from './endpoints';
import { request } from './request';

/** Has none of what only a submission may have. */
type Unlike<More> = { [Name in Exclude<keyof More, keyof Call>]?: undefined };

/**
 * A client takes only endpoints of its key, and only what is never sent twice leaves the telling of an unknown outcome to
 * the caller. (A method: so `AnyPost` stands for each of them.)
 */
export type Post<Under extends Key> = {
  post<Value = unknown>(endpoint: Endpoint<Under, 'submit'>, submission?: Submission<Value>): Promise<Answer<Value>>;
  post<Value = unknown>(endpoint: Endpoint<Under>, call?: Call<Value> & Unlike<Submission>): Promise<Answer<Value>>;
}['post'];
export type AnyPost = Post<never>;

/** For what serves several products: a client with an endpoint of its key. */
export type ClientCall = readonly [Post<'long'>, Endpoint<'long'>] | readonly [Post<'push'>, Endpoint<'push'>];

export const send = <Value>(
  [post, endpoint]: readonly [AnyPost, Endpoint<never>],
  call: Call<Value>,
): Promise<Answer<Value>> => post(endpoint, call as Call<Value> & Unlike<Submission>);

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
  <const Row extends Client>(row: Row): Post<Row extends { cipher: infer Under extends Key } ? Under : 'none'> =>
  <Value>(endpoint: string, call?: Submission<Value>) =>
    request(row, endpoint, call);

export const postAPI = client({ base: SERVER });
export const postAPIBackground = client({ base: SERVER, quiet: true });

/** `data` travels under the long key. */
export const postAPIEncrypt = client({ base: SERVER, cipher: 'long' });
export const postAPIEncryptBackground = client({ base: SERVER, cipher: 'long', quiet: true });

/** `data` travels under the push token. */
export const postAPIEncryptV2 = client({ base: SERVER, cipher: 'push' });
export const postAPIEncryptBackgroundV2 = client({ base: SERVER, cipher: 'push', quiet: true });

/** The same question in the background. */
export const quietly = ([post, endpoint]: ClientCall) =>
  [post === postAPIEncryptV2 ? postAPIEncryptBackgroundV2 : postAPIEncryptBackground, endpoint] as ClientCall;

/** For the one request that the first generation has always sent under the push token. */
export const postAPIBackgroundByToken = client({ base: SERVER, cipher: 'push', quiet: true, keepsKey: true });

/** The face check takes the fields as they are, without an envelope. */
export const postAPI_FACE = client({ base: SERVER_FACE, outside: true, bare: true });

/** The device registration, which stands beside the API. */
export const postAPI_SITBackground = client({ base: SERVER_WEB, outside: true, quiet: true, retries: false });
