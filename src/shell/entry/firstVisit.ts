import { keep, read } from '../../core/storage';

const STARTED = 'firstInstall';
const AGREED = 'acceptTNCandPrivacy';
const DONE = 'notFirst';

export type FirstVisit = { isFirstStart: boolean; hasAgreed: boolean };

/** What this device remembers of earlier starts. An unreadable storage counts as known: a borrower must get in. */
async function look(): Promise<FirstVisit> {
  const [started, agreed] = await Promise.all([read(STARTED), read(AGREED)]);
  if (started === null) await keep(STARTED, DONE);
  return { isFirstStart: started === null, hasAgreed: agreed !== null };
}

// Asked for as soon as the code is here: where storage is quick the very first frame knows the answer.
let known: FirstVisit | undefined;
const reading = look().then(visit => {
  known = visit;
  return visit;
});

export const firstVisit = { read: () => reading, known: () => known };

export const rememberAgreement = () => keep(AGREED, DONE);
