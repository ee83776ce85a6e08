/*
 * Checks which links are refused before they are handed over, and how numbers and mails are
 * written into theirs.
 */
import { composeMail, dial, openLink } from './links';
import { outside } from './links.sim';

beforeEach(() => {
  outside.opened = [];
});

it.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'data:text/html,x',
  'blob:x',
  'file:///data/x',
  'intent://x#Intent;end',
  'content://x',
  'nonsense',
  '',
])('does not hand over %s', async link => {
  // Parsing drops the leading space and lowers the case of " JavaScript:"; "nonsense" and the
  // empty text don't parse at all.
  expect(await openLink(link)).toBe(false);
  expect(outside.opened).toEqual([]);
});

it('writes numbers and mails so that nothing of them is lost or added', async () => {
  await dial('(021) 500-123');
  await composeMail({ to: 'halo@kelvora.example', body: 'Apa & mengapa?' });
  // The ? is escaped, so "bcc" stays a part of the address.
  await composeMail({ to: 'a@b.example?bcc=x@y.example' });
  expect(outside.opened).toEqual([
    'tel:021500123',
    'mailto:halo@kelvora.example?body=Apa%20%26%20mengapa%3F',
    'mailto:a@b.example%3Fbcc%3Dx@y.example',
  ]);
});
