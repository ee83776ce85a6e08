import { isInForeground } from '../platform/device/appState';
import { backInApp } from './backInApp';
import { gates } from './navigation/gates';
import type { Moment } from './visit';

/** Settles once whoever began has the app before his eyes: in the foreground, and past the PIN. For anybody else never. */
export async function untilHeLooks(began: Moment): Promise<void> {
  do {
    if (!isInForeground()) await backInApp();
    gates.checkOfflineSession();
    await new Promise<void>(began.tell);
    // He may have turned away again while his PIN was checked.
  } while (!isInForeground());
}
