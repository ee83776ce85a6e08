export const DAY = 24 * 60 * 60_000;
/** How far Jakarta's clocks are ahead of UTC. */
const OFFSET = 7 * 60 * 60_000;

export const dateText = (time: number) =>
  new Date(time).toLocaleDateString('id-ID', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'Asia/Jakarta',
  });

export const dayOfMonth = (time: number) => Number.parseInt(dateText(time), 10);

/** The same day of a later month, or its last one. */
export function monthsLater(time: number, months: number): number {
  const date = new Date(time + OFFSET);
  const day = date.getUTCDate();
  date.setUTCMonth(date.getUTCMonth() + months);
  // A month without that day runs on into the next.
  if (date.getUTCDate() !== day) date.setUTCDate(0);
  return date.getTime() - OFFSET;
}

/** Local midnight of "25-12-2026". */
export function textToTime(text: unknown): number | undefined {
  const [, day, month, year] = /^(\d\d)-(\d\d)-(\d{4})$/.exec(String(text)) ?? [];
  const time = Date.parse(`${year}-${month}-${day}T00:00:00+07:00`);
  return Number.isNaN(time) ? undefined : time;
}

/** Local midnight. */
export const startOfDay = (time: number) => Math.floor((time + OFFSET) / DAY) * DAY - OFFSET;
