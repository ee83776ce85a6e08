/*
 * Tests sealing by round trips, as its result is random, and the hash, the character cipher and
 * the request token by fixed answers, as the back end must reach the same ones.
 */
import { createHmac } from 'node:crypto';
import { decodeLegacy, encodeLegacy, open, seal, sha, signToken } from './cipher';
import { settings } from './settings';

describe('sealed texts', () => {
  test('open again, whatever they hold', () => {
    // The byte order mark would be lost if the decoder weren't told to keep it. The last text has
    // 1,600,000 characters, far past the 8192 bytes that are turned into a string at a time.
    for (const text of ['', 'Rahasia 123', '\uFEFFé 😀\n\u0000', '{"pin":"123456"}'.repeat(100_000)]) {
      expect(open(seal(text, 'key'), 'key')).toBe(text);
    }
  });

  test('differ each time and have no line breaks', () => {
    const sealed = seal('a'.repeat(1000), 'key');
    // Same text and key, but each call draws a new nonce, which also goes into the result.
    expect(sealed).not.toBe(seal('a'.repeat(1000), 'key'));
    expect(sealed).toMatch(/^[\w+/]+=*$/);
  });

  test('stay shut to another key and after a change', () => {
    const sealed = seal('text', 'key');
    expect(() => open(sealed, 'other')).toThrow();
    // The first character carries the first six bits of the nonce. Swapping A for B, or anything
    // else for A, surely changes them, and the authentication tag no longer fits.
    const changed = (sealed.startsWith('A') ? 'B' : 'A') + sealed.slice(1);
    expect(() => open(changed, 'key')).toThrow();
  });

  test('never come from an empty key', () => {
    expect(() => seal('text', '')).toThrow('empty key');
  });
});

test('sha is SHA-256', () => {
  expect(sha('abc')).toBe('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
});

describe('the character cipher', () => {
  // Worked out by hand: (97 + 98) * 16 = c30, whose lowest group but one is 3, the key's fourth character; and so on.
  test('follows the back end, digit by digit', () => {
    expect(encodeLegacy('a', 'abcdefghijklmnop')).toBe('c30d');
    expect(encodeLegacy('aa', 'abcdefghijklmnop')).toBe('c30dc40m');
    expect(encodeLegacy('', 'abcdefghijklmnop')).toBe('');
  });

  test('reads its own texts back, past the end of the key too', () => {
    const text = 'Kata-Sandi_123 '.repeat(10);
    expect(decodeLegacy(encodeLegacy(text, settings.legacyCipherKey), settings.legacyCipherKey)).toBe(text);
  });

  test('refuses a key that is too short for it', () => {
    expect(() => encodeLegacy('a', 'short')).toThrow('16 characters');
  });
});

test('a request token is signed with the text of the key and lives for 480 seconds', () => {
  // The 999 milliseconds are cut off, not rounded up: iat is 1766620800, and exp is 480 more,
  // 1766621280.
  const now = 1_766_620_800_999;
  const [header = '', claims = '', signature] = signToken({ sub: 'USER', iss: 'LOGIN' }, 'DE7E', now).split('.');
  expect(Buffer.from(header, 'base64url').toString()).toBe('{"alg":"HS512","typ":"JWT"}');
  expect(Buffer.from(claims, 'base64url').toString()).toBe(
    '{"sub":"USER","iss":"LOGIN","iat":1766620800,"exp":1766621280}',
  );
  // Node's own HMAC takes "DE7E" as four characters of text; a key read as two hexadecimal bytes
  // would give another signature.
  expect(signature).toBe(createHmac('sha512', 'DE7E').update(`${header}.${claims}`).digest('base64url'));
});
