const two = (value: number) => String(value).padStart(2, '0');

const at = (hour: number, date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), hour);

/** The start of the day, here, in epoch milliseconds. */
export const midnight = (date: Date): number => at(0, date).getTime();

/**
 * A phone's calendar gives the picked day the time of day with which it opened. It knows that clocks once stood up to two
 * hours elsewhere, and the app's dates don't: at midnight theirs would be another day.
 */
export const noon = (time: number): Date => at(12, new Date(time));

export const asDate = (time: number | undefined) => (time === undefined ? undefined : new Date(time));

/** "2026-08-17", as a date input reads and writes it. */
export const dayText = (time: number): string => {
  const date = new Date(time);
  return `${String(date.getFullYear()).padStart(4, '0')}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
};

export const fromDayText = (text: string): number | undefined => {
  const [year, month, day] = text.split('-').map(Number);
  return year && month && day ? new Date(year, month - 1, day).getTime() : undefined;
};
