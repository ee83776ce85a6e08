import { millisToDate } from '../dateHelpers';

export const millisToDateAlphabet = millisToDate;

/** "5 Agt 1990": a text for the screen, in spite of the name. */
export const dateToMillis = (instant: Parameters<typeof millisToDate>[0]) => millisToDate(instant).replace(/^0/, '');
