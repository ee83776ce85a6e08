import { isOwnPage } from './isOwnPage';

const prefix = 'https://kelvora.example/reset/pin';

it.each([
  ['https://kelvora.example/reset/pin?token=1', true],
  ['https://kelvora.example/reset/pin/new', true],
  ['https://kelvora.example/reset/pinAction_show.action?token=1', true],
  ['https://KELVORA.example/other/../reset/pin', true],
  ['https://kelvora.example/reset/pi', false],
  ['https://kelvora.example/reset/pin/../../other', false],
  ['https://kelvora.example/reset/pin%2F..%2F..%2Fother', false],
  ['https://kelvora.example/other?next=https://kelvora.example/reset/pin', false],
  ['https://evil.example/?https://kelvora.example/reset/pin', false],
  ['https://kelvora.example@evil.example/reset/pin', false],
  ['https://me:you@kelvora.example/reset/pin', false],
  ['https://kelvora.example.evil.example/reset/pin', false],
  ['https://kelvora.example:444/reset/pin', false],
  ['http://kelvora.example/reset/pin', false],
  ['javascript:alert(1)//https://kelvora.example/reset/pin', false],
  ['kelvora://reset/pin', false],
  ['//kelvora.example/reset/pin', false],
  ['kelvora.example/reset/pin', false],
  ['', false],
])('%s: %s', (link, expected) => expect(isOwnPage(link, prefix)).toBe(expected));

it.each([
  ['kelvora.example/reset/pin', true],
  ['http://kelvora.example/reset/pin', true],
  ['https://kelvora.example', true],
  ['https://kelvora.exam', false],
  ['/reset/pin', false],
  ['https://', false],
  ['', false],
])('under the prefix "%s": %s', (prefix, expected) =>
  expect(isOwnPage('https://kelvora.example/reset/pin?token=1', prefix)).toBe(expected),
);

it('takes the local back end without https in development builds only', () => {
  const local = 'http://127.0.0.1:4000/reset';
  expect(isOwnPage(local, local, 'http://127.0.0.1:4000')).toBe(true);
  expect(isOwnPage(local, local)).toBe(false);
});
