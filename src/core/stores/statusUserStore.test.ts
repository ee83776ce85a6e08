/*
 * Checks the lock and the device state by one table: each row names a state, the steps that reach
 * it and the transitions that change it. A row runs all eight transitions, each from a fresh
 * sign-in, and compares those that changed something with its list, so a missing lead fails as
 * well as an extra one. Two more tests cover a late PIN answer and writing from outside.
 */
import { loginStore } from './loginStore';
import {
  deviceBound,
  deviceConfirmed,
  deviceIntroduced,
  deviceLost,
  locked,
  pinAccepted,
  pinMissing,
  signedOut,
  statusUserStore,
} from './statusUserStore';

const deviceKnown = () => deviceBound(true);
const transitions = {
  locked,
  pinMissing,
  pinAccepted,
  deviceIntroduced,
  deviceKnown,
  deviceConfirmed,
  deviceLost,
  signedOut,
};

function signIn(...steps: (() => void)[]): void {
  signedOut();
  // Has to follow the reset, which clears loginStore too; pinMissing and pinAccepted do nothing
  // while nobody is signed in.
  loginStore.telephone = '0812';
  for (const step of steps) step();
}

/** Of each state, how one gets there and which transitions lead on. The others change nothing. */
test.each([
  ['lock', 'locked', [], { pinMissing: 'newPin', pinAccepted: 'open' }],
  ['lock', 'newPin', [pinMissing], { pinAccepted: 'open', locked: 'locked', signedOut: 'locked' }],
  ['lock', 'open', [pinAccepted], { locked: 'locked', signedOut: 'locked' }],
  ['device', 'unknown', [], { deviceKnown: 'new', deviceLost: 'lost' }],
  [
    'device',
    'new',
    [deviceKnown],
    { deviceConfirmed: 'held', deviceIntroduced: 'unknown', deviceLost: 'lost', signedOut: 'unknown' },
  ],
  [
    'device',
    'held',
    [deviceKnown, deviceConfirmed],
    { deviceIntroduced: 'unknown', deviceLost: 'lost', signedOut: 'unknown' },
  ],
  ['device', 'lost', [deviceLost], { signedOut: 'unknown' }],
] as const)('%s: from "%s"', (part, from, road, leads) => {
  const ends = Object.entries(transitions).map(([name, transition]) => {
    signIn(...road);
    expect(statusUserStore[part]).toBe(from);
    transition();
    return [name, statusUserStore[part]];
  });
  // From "new", deviceKnown ends at "new" again and is dropped here, so the row doesn't list it.
  expect(Object.fromEntries(ends.filter(([, end]) => end !== from))).toEqual(leads);
});

// pinAccepted returns before it reaches pinFound, so hasPin keeps its null.
test('a PIN that is accepted after the sign-out opens nothing', () => {
  signedOut();
  pinAccepted();
  expect([statusUserStore.lock, loginStore.hasPin]).toEqual(['locked', null]);
});

// The store has getters without setters, and Object.assign throws on those.
test('nobody else writes the state', () => {
  // The types refuse a plain assignment; this way around them fails.
  expect(() => Object.assign(statusUserStore, { lock: 'open' })).toThrow(TypeError);
});
