import { keyValue } from '../../platform/storage/keyValue';

const STARTED = 'firstInstall';
const AGREED = 'acceptTNCandPrivacy';
const DONE = 'notFirst';

export type FirstVisit = { isFirstStart: boolean; hasAgreed: boolean };

/** What this device remembers of earlier starts. An unreadable storage counts as known: a borrower must get in. */
async function read(): Promise<FirstVisit> {
  const [started, agreed] = await Promise.all(
    ([STARTED, AGREED] as const).map(key => keyValue.get(key).catch(() => DONE)),
  );
  if (started === null) await keyValue.set(STARTED, DONE).catch(() => {});
  return { isFirstStart: started === null, hasAgreed: agreed !== null };
}

// Asked for as soon as the code is here: where storage is quick the very first frame knows the answer.
let known: FirstVisit | undefined;
const reading = read().then(visit => {
  known = visit;
  return visit;
});

export const firstVisit = { read: () => reading, known: () => known };

export const rememberAgreement = () => keyValue.set(AGREED, DONE).catch(() => {});
