import { keep, read } from '../../../core/storage';

const KEY = 'firstInstallDashboard';

/** Remembers that a home was opened on this phone; the greeting plays only before that. */
export async function markFirstHome(): Promise<void> {
  if (!(await read(KEY))) await keep(KEY, 'notFirst');
}
