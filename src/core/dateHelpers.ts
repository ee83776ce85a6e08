import dayjs from 'dayjs';
import 'dayjs/locale/id';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);
dayjs.locale('id');

type Instant = string | number | Date;

/** The server sends some instants as texts of digits. */
const read = (instant: Instant) => dayjs(typeof instant === 'string' && /^-?\d+$/.test(instant) ? +instant : instant);

/** What can't be read as a date is shown as nothing. */
export function format(instant: Instant | null | undefined, pattern: string) {
  const date = instant === null || instant === undefined || instant === '' ? undefined : read(instant);
  return date?.isValid() ? date.format(pattern) : '';
}

/** "05 Agt 1990", in the phone's time zone. */
export const millisToDate = (instant: Instant | null | undefined) => format(instant, 'DD MMM YYYY');

/** "05 Agustus 1990" */
export const millisToFullDate = (instant: Instant | null | undefined) => format(instant, 'DD MMMM YYYY');

/** "Agt 05, 2024. 13:05:09" */
export const millisToDateExploreLoansFormat = (instant: Instant | null | undefined) =>
  format(instant, 'MMM DD, YYYY. HH:mm:ss');

/** "5 Agt 2026, 13.05" */
export const millisToDateAndTime = (instant: Instant | null | undefined) => format(instant, 'D MMM YYYY, HH.mm');

/** "05 Agt 2026 13:05" */
export const millisToDayAndTime = (instant: Instant | null | undefined) => format(instant, 'DD MMM YYYY HH:mm');

/** "Rabu, 05 Agt 2026 13:05:09" */
export const millisToFullTime = (instant: Instant | null | undefined) => format(instant, 'dddd, DD MMM YYYY HH:mm:ss');

/** "1990-08-05", as requests send the day that the borrower picked. */
export const millisToSentDate = (instant: Instant | null | undefined) => format(instant, 'YYYY-MM-DD');

/** "05-08-1990", as the loan history asks for its period. */
export const millisToQueryDate = (instant: Instant | null | undefined) => format(instant, 'DD-MM-YYYY');

/** "05/08/1990", for narrow columns. */
export const millisToTableDate = (instant: Instant | null | undefined) => format(instant, 'DD/MM/YYYY');

export const currentMillis = () => Date.now();

export const isToday = (instant: Instant) => millisToDate(instant) === millisToDate(Date.now());

/**
 * Local midnight of a birthday, which the server tells by its own midnight. Before 1964 Jakarta's clocks stood up to two
 * hours ahead: phones, which know only today's, read such a moment as late on the day before.
 */
export const dayOfBirth = (instant: Instant) => read(instant).add(3, 'hour').startOf('day').valueOf();

/** Local midnight of a date text in the given pattern, or nothing when there is no such day. */
export function textToMillis(text: string, pattern: string) {
  const date = dayjs(text, pattern, true);
  return date.isValid() ? date.valueOf() : undefined;
}
