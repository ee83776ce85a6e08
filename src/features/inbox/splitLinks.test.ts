/*
 * Checks which links a message is split at, and that the pieces joined give back the message.
 */
import { splitLinks } from './splitLinks';

test.each([
  ['Halo', []],
  ['Buka https://a.example/b?c=d&e=1.', ['https://a.example/b?c=d&e=1']],
  ['(https://a.example/) lalu https://b.example/x, ya?', ['https://a.example/', 'https://b.example/x']],
  ['https://kelvora.example@jahat.example/ dan https://a:b@c.example', []],
  ['http://a.example javascript:alert(1) https://', []],
])('%s', (message, links) => {
  const parts = splitLinks(message);
  // Pieces without a link become an empty list, which flatMap drops.
  expect(parts.flatMap(({ link }) => link ?? [])).toEqual(links);
  expect(parts.map(({ text }) => text).join('')).toBe(message);
});
