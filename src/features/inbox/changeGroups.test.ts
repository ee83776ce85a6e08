/*
 * Checks how pages of conversations are put into a known list, without a server or a store. Short
 * texts stand for the groups: one helper turns them into full objects, the other turns results
 * back, so that expectations read like the input. Where the identity of an object counts, the
 * tests compare the objects themselves.
 */
import { mergePage, startOver, touches, withoutBoards } from './changeGroups';
import type { MessageDateGroup } from './messages';

/** "25: a@14 b@09" is the group of that day, with conversations and their hours. */
const groups = (...days: string[]): MessageDateGroup[] =>
  days.map(text => {
    // The hour needs two digits: it becomes part of an ISO time, by which mergePage sorts, and is
    // cut out again by its position.
    const [day = '', boards = ''] = text.split(': ');
    return {
      onDate: `${day} Desember 2026`,
      messageBoardLists: boards.split(' ').map(board => {
        const [messageBoardId = '', hour] = board.split('@');
        const lastMessageDateTime = `2026-12-${day}T${hour}:00:00`;
        return {
          messageBoardId,
          lastMessageDateTime,
          fromUser: '',
          subject: '',
          lastMessage: '',
          unreadMsg: 0,
          isReadOnly: false,
        };
      }),
    };
  });

const written = (list: MessageDateGroup[]) =>
  list.map(
    ({ onDate, messageBoardLists }) =>
      `${onDate.slice(0, 2)}: ${messageBoardLists.map(b => `${b.messageBoardId}@${b.lastMessageDateTime.slice(11, 13)}`).join(' ')}`,
  );

/**
 * All tests share this list, which works because the functions build new groups and leave the
 * given ones alone.
 */
const known = groups('24: a@14 b@09', '23: c@20');

// A conversation is kept by its id and the page wins over what was known. So c@07 of the 25th
// replaces c@20, and the 23rd, left without any, disappears.
test.each([
  ['the next page goes on below', ['23: d@08', '22: e@10'], ['24: a@14 b@09', '23: c@20 d@08', '22: e@10']],
  ['a new day comes first', ['25: f@07', '24: a@14'], ['25: f@07', '24: a@14 b@09', '23: c@20']],
  ['an answered conversation moves to its new day', ['25: c@07'], ['25: c@07', '24: a@14 b@09']],
  ['and to the top of its day', ['24: b@15 a@14'], ['24: b@15 a@14', '23: c@20']],
])('%s', (_, page, expected) => {
  expect(written(mergePage(known, groups(...page)))).toEqual(expected);
});

// The helper makes new objects each time, so toBe holds only if the merge kept the earlier one
// after comparing its fields.
test('what has not changed stays the same object', () => {
  const [day] = mergePage(known, groups('24: a@14 b@10'));
  expect(day?.messageBoardLists[0]).not.toBe(known[0]?.messageBoardLists[1]);
  expect(day?.messageBoardLists[0]).toBe(known[0]?.messageBoardLists[0]);
});

test('a list that starts over holds the page alone, and draws nothing anew that has not changed', () => {
  const over = startOver(known, groups('25: f@07', '24: a@14'));
  expect(written(over)).toEqual(['25: f@07', '24: a@14']);
  expect(over[1]?.messageBoardLists[0]).toBe(known[0]?.messageBoardLists[0]);
});

// The 14 o'clock of a is known, so the first page joins the list. In the second a has another time
// and f is unknown: nothing links the two.
test('a page touches the list only where something stayed as it was', () => {
  expect(touches(known, groups('25: f@07', '24: a@14'))).toBe(true);
  expect(touches(known, groups('25: f@07 a@06'))).toBe(false);
});

test('a day without conversations goes with them', () => {
  expect(written(withoutBoards(known, new Set(['c', 'a'])))).toEqual(['24: b@09']);
});
