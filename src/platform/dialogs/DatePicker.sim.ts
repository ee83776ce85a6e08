import type { PickDate } from '../abilities';

/** The dates that the person picks, one a question; `undefined` dismisses it. */
export const pickedDates: (number | undefined)[] = [];

export const pickDate: PickDate = async () => pickedDates.shift();
