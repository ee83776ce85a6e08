import { format, millisToDate, textToMillis } from '../dateHelpers';

type Instant = Parameters<typeof format>[0];

export const millisToDateAlphabet = millisToDate;

/** "5 Agt 1990": a text for the screen, in spite of the name. */
export const dateToMillis = (instant: Instant) => millisToDate(instant).replace(/^0/, '');

/** "Minggu, 05 Agt 1990" */
export const millisToDateDay = (instant: Instant) => format(instant, 'dddd, DD MMM YYYY');
export const currentDate = () => millisToDateDay(Date.now());

/** "1990-08-05 13:05:09" */
export const millisToDateExploreLoansFullyFunded = (instant: Instant) => format(instant, 'YYYY-MM-DD HH:mm:ss');

/** "1990-08-04": the day in UTC, which in Indonesia begins in the morning. */
export const millisToDateFormat = (millis: string | number) => new Date(Number(millis)).toISOString().slice(0, 10);
/** The same as "04/08/1990". */
export const millisToDateDigit = (millis: string | number) => millisToDateFormat(millis).split('-').reverse().join('/');

export const changeFormat = format;
export const convertDateToMilisFormat = textToMillis;
/** Of "05/08/90". */
export const convertDateToMilis = (text: string) => textToMillis(text, 'DD/MM/YY');

/** Of the present time, "05:09". */
export const millisToMinuteSecond = () => format(Date.now(), 'mm:ss');
export const millisToSecond = (millis: number) => Math.floor(millis / 1000);
