import { keyValue } from '../../platform/storage/keyValue';
import type { CustomNotification } from './customNotification';

const DAY = 'NOTIF_RECEIVED';
const COUNTER = 'EL_NOTIF_COUNTER';

/** New loans of one day are counted in one notification; every other message brings its own text. */
export async function notificationBodyText({ type, body, date }: CustomNotification): Promise<string> {
  if (type !== 'EXPLORE_LOANS') return body;
  try {
    const day = String(new Date(date).getDate());
    const stored = await keyValue.get(DAY);
    if (stored !== day) await keyValue.set(DAY, day);
    const startsAnew = stored !== null && stored !== day;
    const count = (startsAnew ? 0 : Number(await keyValue.get(COUNTER)) || 0) + 1;
    await keyValue.set(COUNTER, String(count));
    return `Terdapat ${count} pinjaman baru. Danai sekarang!`;
  } catch {
    return body;
  }
}
