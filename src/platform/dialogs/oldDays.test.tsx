// Phones' calendars know when the clocks of a place were changed; the dates of the app's own engine know today's alone.
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PickDate } from '../abilities';

/**
 * The props that Android's dialog and the wheel of iOS have in common, so the test can drive
 * either in the same way.
 */
interface Calendar {
  value: Date;
  maximumDate?: Date;
  onValueChange: (event: object, date: Date) => void;
}

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names begin with "mock". The factory first runs at the `requireActual` below, when this one has
 * its value.
 */
const mockOpen = jest.fn((_calendar: Calendar) => {});
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'Wheel',
  DateTimePickerAndroid: { open: mockOpen },
}));
const { pickDate } = jest.requireActual<{ pickDate: PickDate }>('./DatePicker.tsx');
const { DialogHost } = jest.requireActual<typeof import('./DialogHost')>('./DialogHost.tsx');

const HOUR = 3_600_000;
/**
 * The test replaces the global `Date`; the helpers go on calculating with this one.
 */
const PhoneDate = Date;

/** Of every moment the time that clocks there have shown, as if it were in UTC. */
function clocksIn(timeZone: string) {
  const units = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const;
  // With `h23` midnight is hour 0, not 24, which would count as the next day.
  const format = new Intl.DateTimeFormat('en', { ...units, second: 'numeric', hourCycle: 'h23', timeZone });
  // For Asia/Jakarta, 00:00 UTC on 1 January 1996 comes back as 07:00 of that day.
  return (time: number) => {
    const parts = Object.fromEntries(format.formatToParts(time).map(({ type, value }) => [type, Number(value)]));
    const { year = 0, month = 0, day = 0, hour, minute, second } = parts;
    return PhoneDate.UTC(year, month - 1, day, hour, minute, second);
  };
}

/** Dates as the app's engine has them: always so many hours ahead. */
const datesAt = (hours: number) =>
  class extends PhoneDate {
    constructor(...parts: [] | [number] | [number, number, number, number?]) {
      const [first = PhoneDate.now(), month, day, hour] = parts;
      // A single number is already a moment; parts are local time. At 7 hours, `(1996, 0, 1)`
      // becomes 17:00 UTC on 31 December 1995.
      super(month === undefined ? first : PhoneDate.UTC(first, month, day, hour ?? 0) - hours * HOUR);
    }
    /**
     * Moved by the offset, the UTC getters read the local day: 17:00 UTC plus 7 hours is 00:00 on
     * 1 January.
     */
    private get here() {
      return new PhoneDate(this.getTime() + hours * HOUR);
    }
    getFullYear = () => this.here.getUTCFullYear();
    getMonth = () => this.here.getUTCMonth();
    getDate = () => this.here.getUTCDate();
  } as unknown as DateConstructor;

afterEach(() => {
  globalThis.Date = PhoneDate;
});

test.each([
  ['Asia/Jakarta', 7],
  ['Asia/Makassar', 8],
  ['Asia/Jayapura', 9],
])('the calendar opens on the day that was stored, and gives the one that is picked: %s', async (zone, hours) => {
  const clock = clocksIn(zone);
  globalThis.Date = datesAt(hours);
  render(<DialogHost />);
  const dayOf = (time: number) => new PhoneDate(clock(time)).toISOString().slice(0, 10);
  const wrong: string[] = [];
  // Each round opens on what the round before it has stored, so an error in either direction
  // shows.
  let stored = new Date(1996, 0, 1).getTime();
  let storedDay = '1996-01-01';
  for (let year = 1930; year <= 2030; year++) {
    // The remainder varies the month: 1930 % 12 is 10, which is November.
    const day = new PhoneDate(PhoneDate.UTC(year, year % 12, 1)).toISOString().slice(0, 10);
    const picked = pickDate({ value: stored, maximum: new Date(2031, 0, 1).getTime() });
    // Lets the host draw the wheel before it is looked up.
    await act(async () => {});
    const wheel = () => screen.UNSAFE_getByType('Wheel' as never).props as Calendar;
    // A call of `mockOpen` means that Android's branch ran; without one, the wheel is on the
    // screen.
    const calendar = mockOpen.mock.lastCall?.[0] ?? wheel();
    const value = calendar.value.getTime();
    if (dayOf(value) !== storedDay) wrong.push(`${storedDay} opens as ${dayOf(value)}`);
    // Both phones' calendars: the picked day at the value's time of day.
    const shown = PhoneDate.parse(day) + clock(value) - PhoneDate.parse(dayOf(value));
    // Looks for the moment at which the clock shows `shown`. If clocks stood 7.5 hours ahead and
    // `hours` is 7, the guess shows 30 minutes too much, and the next line takes them off.
    const guess = shown - hours * HOUR;
    const moment = new Date(guess - (clock(guess) - shown));
    act(() => calendar.onValueChange({}, moment));
    if (!mockOpen.mock.lastCall) fireEvent.press(screen.getByRole('button', { name: 'Pilih' }));
    stored = (await picked) ?? 0;
    if (stored !== new Date(year, year % 12, 1).getTime()) wrong.push(`${day} becomes ${new PhoneDate(stored)}`);
    storedDay = day;
  }
  expect(wrong).toEqual([]);
});
