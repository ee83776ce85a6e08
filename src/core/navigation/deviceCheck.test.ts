import { loginStore } from '../stores/loginStore';
import { checkAhead } from './deviceCheck';
import { setGates } from './gates';
import { NavigationService } from './navigationService';
import { PagePop, RouterDirector } from './RouterDirector';

const opened = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
/** Each check that was sent to the server; call it to let the account pass. */
let checks: (() => void)[];
const scenes = () => opened.mock.calls.map(([name]) => name);

beforeEach(() => {
  opened.mockClear();
  loginStore.session = 'session';
  checks = [];
  setGates({ singleLogin: action => void checks.push(action ?? (() => {})) });
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a move takes the check that was asked ahead for it, once, and stays closed without its answer', () => {
  const whenHeldHere = checkAhead();
  const ask = jest.fn();
  whenHeldHere(ask);
  RouterDirector('PROFILE');
  expect(ask).not.toHaveBeenCalled();
  expect(scenes()).toEqual([]);
  checks[0]?.();
  expect(ask).toHaveBeenCalledTimes(1);
  expect(scenes()).toEqual(['Profile']);
  expect(checks).toHaveLength(1);

  RouterDirector('HELP_SUPPORT');
  expect(checks).toHaveLength(2);
  expect(scenes()).toEqual(['Profile']);
});

test('a second tap joins the check that is on its way instead of slipping past it', () => {
  checkAhead();
  checkAhead();
  RouterDirector('PROFILE');
  expect(checks).toHaveLength(1);
  expect(scenes()).toEqual([]);
});

test.each([
  ['after a long look at a question', () => jest.advanceTimersByTime(6000)],
  ['after another move', () => RouterDirector('HELP_SUPPORT')],
  ['after a step back', () => PagePop()],
])('a move is checked anew %s', (_, meanwhile) => {
  checkAhead();
  checks[0]?.();
  meanwhile();
  opened.mockClear();
  const before = checks.length;
  RouterDirector('PROFILE');
  expect(checks).toHaveLength(before + 1);
  expect(scenes()).toEqual([]);
});
