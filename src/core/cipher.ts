import { hmac } from '@noble/hashes/hmac.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

// Shared with the back end: texts in, texts out, no store and nothing of a phone.

export { decodeLegacy, encodeLegacy } from './legacyCipher';

// Run at their first use: they are a good part of the app's start, and its first screen needs no cipher.
const aes = (): typeof import('@noble/ciphers/aes.js') => require('@noble/ciphers/aes.js');
const sha2 = (): typeof import('@noble/hashes/sha2.js') => require('@noble/hashes/sha2.js');

/** Length of the random start of a sealed text. */
export const NONCE_LENGTH = 12;
const CHUNK = 8192;

function toBase64(bytes: Uint8Array) {
  const parts: string[] = [];
  for (let at = 0; at < bytes.length; at += CHUNK) parts.push(String.fromCharCode(...bytes.subarray(at, at + CHUNK)));
  return btoa(parts.join(''));
}

function fromBase64(text: string) {
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let at = 0; at < bytes.length; at++) bytes[at] = binary.charCodeAt(at);
  return bytes;
}

function keyOf(text: string) {
  if (!text) throw new Error('Nothing is enciphered or deciphered under an empty key.');
  return sha2().sha256(utf8ToBytes(text));
}

/**
 * Enciphers a text so that `open` can tell whether it was changed. Each nonce may serve only once;
 * phones have no `crypto` of their own and pass one in.
 */
export function seal(
  text: string,
  key: string,
  nonce: Uint8Array = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH)),
) {
  const sealed = aes().gcm(keyOf(key), nonce).encrypt(utf8ToBytes(text));
  const whole = new Uint8Array(nonce.length + sealed.length);
  whole.set(nonce);
  whole.set(sealed, nonce.length);
  return toBase64(whole);
}

/** Throws when the key is another one, or the text was changed. */
export function open(text: string, key: string) {
  const whole = fromBase64(text);
  const plain = aes().gcm(keyOf(key), whole.subarray(0, NONCE_LENGTH)).decrypt(whole.subarray(NONCE_LENGTH));
  return new TextDecoder('utf-8', { ignoreBOM: true }).decode(plain);
}

/** SHA-256, in lower-case hexadecimal digits. */
export const sha = (text: string) => bytesToHex(sha2().sha256(utf8ToBytes(text)));

const TOKEN_LIFE = 480;
const base64Url = (bytes: Uint8Array) => toBase64(bytes).replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');

/** A JSON Web Token (HS512) that is good for 480 seconds. The key is the text itself, not the bytes that it may spell. */
export function signToken({ sub, iss }: { sub: string; iss: string }, key: string, now: number) {
  if (!key) throw new Error('No token is signed with an empty key.');
  const iat = Math.floor(now / 1000);
  const parts = [
    { alg: 'HS512', typ: 'JWT' },
    { sub, iss, iat, exp: iat + TOKEN_LIFE },
  ];
  const signed = parts.map(part => base64Url(utf8ToBytes(JSON.stringify(part)))).join('.');
  return `${signed}.${base64Url(hmac(sha2().sha512, utf8ToBytes(key), utf8ToBytes(signed)))}`;
}
