/*
 * Leaves the alert with `openDialogs`; the promise gives the pressed button's index.
 */
import type { NativeDialog } from '../abilities';
import { openDialogs } from './openDialogs';

export const nativeDialog: NativeDialog = question =>
  new Promise(onAnswer => openDialogs.open({ kind: 'alert', question, onAnswer }));
