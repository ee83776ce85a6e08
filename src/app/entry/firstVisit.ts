import { keyValue } from '../../platform/keyValue';

const STARTED = 'firstInstall';
const AGREED = 'acceptTNCandPrivacy';
const DONE = 'notFirst';

/** What this device remembers of earlier starts. An unreadable storage counts as known: a borrower must get in. */
export async function readFirstVisit(): Promise<{ isFirstStart: boolean; hasAgreed: boolean }> {
  const [started, agreed] = await Promise.all([STARTED, AGREED].map(key => keyValue.get(key).catch(() => DONE)));
  if (started === null) await keyValue.set(STARTED, DONE).catch(() => {});
  return { isFirstStart: started === null, hasAgreed: agreed !== null };
}

export const rememberAgreement = () => keyValue.set(AGREED, DONE).catch(() => {});
