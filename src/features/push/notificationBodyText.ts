import { keep, read } from '../../core/storage';
import type { CustomNotification } from './customNotification';

const DAY = 'NOTIF_RECEIVED';
const COUNTER = 'EL_NOTIF_COUNTER';

/** New loans of one day are counted in one notification; every other message brings its own text. */
export async function notificationBodyText({ type, body, date }: CustomNotification): Promise<string> {
  if (type !== 'EXPLORE_LOANS') return body;
  const day = new Date(date).getDate();
  const [last, counted] = await Promise.all([read(DAY), read(COUNTER)]);
  if (last === undefined) return body;
  const count = (last === null || last === day ? Number(counted) || 0 : 0) + 1;
  await Promise.all([keep(DAY, day), keep(COUNTER, count)]);
  return `Terdapat ${count} pinjaman baru. Danai sekarang!`;
}
