export const DAY = 24 * 60 * 60_000;

export const dateText = (time: number) =>
  new Date(time).toLocaleDateString('id-ID', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'Asia/Jakarta',
  });

export const dayOfMonth = (time: number) => Number.parseInt(dateText(time), 10);

export function monthsLater(time: number, months: number): number {
  const date = new Date(time);
  return date.setUTCMonth(date.getUTCMonth() + months);
}
