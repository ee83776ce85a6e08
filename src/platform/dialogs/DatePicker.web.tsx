/*
 * Leaves the question with `openDialogs`; its answer resolves the promise.
 */
import type { PickDate } from '../abilities';
import { openDialogs } from './openDialogs';

export const pickDate: PickDate = question =>
  new Promise(onAnswer => openDialogs.open({ kind: 'date', question, onAnswer }));
