import { AppConstants } from '../../core/appConstants';
import { offlineDecryptor, offlineEncryptor } from '../../core/cryptoHelpers';
import { forget } from '../../core/storage';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { asNumber, asText, recordOf } from '../../network/readAnswer';
import { hasPassed } from '../session/sessionTimer';

const NAME = AppConstants.SIGNUP_BORROWER;
const LONGEST = 60 * 60_000;

const readTyped = recordOf({ name: asText, noHp: asText, email: asText, noHpReference: asText });

/** Keeps the form, but for its password: while he looks for his code, the phone may end the app. */
export function keepSignUp(): Promise<void> {
  return offlineEncryptor(NAME, { ...readTyped(borrowerStore), keptAt: Date.now() });
}

/** Call it once the account is there, or somebody else's is. */
export const forgetSignUp = (): Promise<void> => forget(NAME);

/** What was kept within the last hour. What is older goes. */
export async function keptSignUp(): Promise<ReturnType<typeof readTyped>> {
  const kept = await offlineDecryptor(NAME);
  if (kept && hasPassed(LONGEST, asNumber(kept.keptAt) ?? 0)) await forgetSignUp();
  else return readTyped(kept);
}

/** Fills the form with that, unless this run knows something newer. */
export async function restoreSignUp(): Promise<void> {
  const kept = await keptSignUp();
  if (kept && !Object.values(readTyped(borrowerStore) ?? {}).some(Boolean)) Object.assign(borrowerStore, kept);
}
