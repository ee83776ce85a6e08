/*
 * Checks how `arrange` turns a new stack into cards and how `settle` ends the move. Stacks are
 * written as words, with the top screen last, and `look` turns the cards back into such words.
 */
import { arrange, type Cards, settle } from './cards';

/** `-` covered, `x` gone from the stack, `*` sliding. The lock doesn't slide. */
const look = ({ all, moving }: Cards) =>
  all.map(card => `${card.isCovered ? '-' : ''}${card.isGone ? 'x' : ''}${card.key}${card === moving ? '*' : ''}`);
const draw = (before: Cards, stack: string) =>
  arrange(
    before,
    stack.split(' ').map(key => ({ key, content: null, slides: key !== 'lock' })),
  );
/**
 * A stack at rest, built from nothing and settled, so that no earlier move is left in it.
 */
const rest = (stack: string) => settle(draw({ all: [] }, stack));

test.each([
  ['the first screen is there', [], 'A', 'A'],
  ['a new one slides over it', ['A'], 'A B', 'A B*'],
  ['a step back lets it slide away', ['A B'], 'A', 'A xB*'],
  ['a step back over several, too', ['A B C'], 'A', 'A xC*'],
  ['a fresh stack slides over what was seen', ['A B'], 'C', 'xB C*'],
  ['the lock is there at once', ['A B'], 'A B lock', '-A -B lock'],
  ['the lock is gone at once', ['A lock'], 'A', 'A'],
  ['the home slides over the lock', ['lock'], 'A', 'xlock A*'],
])('%s', (_, [before], stack, expected) => {
  // The row with an empty list leaves `before` undefined and so starts without any cards.
  const cards = draw(before ? rest(before) : { all: [] }, stack);
  expect(look(cards)).toEqual(expected.split(' '));
  // The end of the move leaves the stack alone, with one screen in sight.
  const keys = stack.split(' ');
  // Once settled, `A B lock` must read `-A -B lock`: gone cards are dropped, and all but the last
  // are covered.
  expect(look(settle(cards))).toEqual(keys.map((key, place) => (place < keys.length - 1 ? `-${key}` : key)));
});

test.each([
  ['forward, forward', 'A', ['A B', 'A B C'], 'A B C*'],
  ['back, back', 'A B C', ['A B', 'A'], 'A xB* xC'],
  ['back, forward', 'A B', ['A', 'A C'], 'A xB C*'],
  ['forward, back', 'A', ['A B', 'A'], 'A xB*'],
  ['forward, and something else redraws the stack', 'A', ['A B', 'A B'], 'A B*'],
])('a move may begin before the last one has ended: %s', (_, before, stacks, expected) => {
  // `reduce` hands each stack the unsettled cards of the one before. From `A B`, going back gives
  // `A xB*`; `A C` then gives `A xB C*`, with B still on its way out.
  expect(look(stacks.reduce(draw, rest(before)))).toEqual(expected.split(' '));
});
