/*
 * Tests how a check that was asked ahead is shared with the move that follows, and when it no
 * longer counts. Each question to the server is a promise that stays open until a test calls its
 * entry in `checks`, and a spy on navigate records what would have opened.
 */
import { loginStore } from '../stores/loginStore';
import { checkAhead } from './deviceCheck';
import { setGates } from './gates';
import { NavigationService } from './navigationService';
import { PagePop, RouterDirector } from './RouterDirector';

const opened = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
/** Each check that was sent to the server; call it with what the server says. */
let checks: ((isHeld: boolean) => void)[];
const scenes = () => opened.mock.calls.map(([name]) => name);
/**
 * Answers pass through several chained promises, so one turn wouldn't reach the move. Fake timers
 * don't hold promises up.
 */
const settle = async () => {
  for (let turn = 0; turn < 5; turn++) await Promise.resolve();
};

beforeEach(() => {
  opened.mockClear();
  // With a null session checkAhead returns true and asks nothing.
  loginStore.session = 'session';
  checks = [];
  setGates({ isHeldHere: () => new Promise(resolve => void checks.push(resolve)) });
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a move takes the check that was asked ahead for it, once, and stays closed without its answer', async () => {
  const isHeld = checkAhead();
  RouterDirector('PROFILE');
  await settle();
  expect(scenes()).toEqual([]);
  checks[0]?.(true);
  expect(await isHeld).toBe(true);
  await settle();
  expect(scenes()).toEqual(['Profile']);
  expect(checks).toHaveLength(1);

  // The first move used the check up, so this one sends its own.
  RouterDirector('HELP_SUPPORT');
  expect(checks).toHaveLength(2);
  checks[1]?.(false);
  await settle();
  expect(scenes()).toEqual(['Profile']);
});

test('a second tap joins the check that is on its way instead of slipping past it', async () => {
  checkAhead();
  checkAhead();
  RouterDirector('PROFILE');
  await settle();
  expect(checks).toHaveLength(1);
  expect(scenes()).toEqual([]);
});

// 6000 ms is past the 5000 that an answer holds; the other two take a new turn.
test.each([
  ['after a long look at a question', () => jest.advanceTimersByTime(6000)],
  ['after another move', () => RouterDirector('HELP_SUPPORT')],
  ['after a step back', () => PagePop()],
])('a move is checked anew %s', async (_, meanwhile) => {
  checkAhead();
  checks[0]?.(true);
  await settle();
  meanwhile();
  await settle();
  // The other move has opened its own screen by now, which mustn't count below.
  opened.mockClear();
  const before = checks.length;
  RouterDirector('PROFILE');
  expect(checks).toHaveLength(before + 1);
  expect(scenes()).toEqual([]);
});
