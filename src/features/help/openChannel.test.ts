/*
 * Feeds channel rows to the two functions and compares the result with what the simulated links
 * module recorded in `outside.opened`, so no app is needed.
 */
import { outside } from '../../platform/links/links.sim';
import { openChannel, splitChannel } from './openChannel';

const channel = (iconType: string, id: string, schemaUrl = '') => ({ iconType, id, schemaUrl, imageIcon: '' });

test.each([
  ['a number as it is written', channel('Telephone', '021 555 0100\nSetiap hari, 24 jam'), 'tel:0215550100'],
  [
    'a messenger link with the code of the country',
    channel('Chat', '', 'https://wa.me/0812000'),
    'https://wa.me/+62812000',
  ],
  ['one that has the code already', channel('Chat', '', 'https://wa.me/+62812000'), 'https://wa.me/+62812000'],
  ['a bare number in place of a link', channel('Chat', '', '0812000'), 'tel:+62812000'],
  ['whichever link the server chooses', channel('Link', '', 'obrolan://mulai'), 'obrolan://mulai'],
])('opens %s', async (_, row, link) => {
  // The cases share this list; without the reset, the second would also find the link of the
  // first.
  outside.opened = [];
  expect(await openChannel(row)).toBe(true);
  expect(outside.opened).toEqual([link]);
});

// This address matches neither special case, so it reaches `openLink` unchanged and the refusal
// comes from there.
test('a link that no app may get is refused', async () => {
  expect(await openChannel(channel('Link', '', 'javascript:alert(1)'))).toBe(false);
});

// Splitting stops at the first line break; a second one stays in the description.
test.each([
  ['Telepon', ['Telepon', '']],
  ['Pengaduan\nKirim keluhan\nAnda', ['Pengaduan', 'Kirim keluhan\nAnda']],
])('the first line of %j is the title', (id, expected) => {
  expect(splitChannel(channel('', id))).toEqual(expected);
});
