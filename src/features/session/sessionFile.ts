import { isSignedIn } from '../../core/isSignedIn';
import { loginStore } from '../../core/stores/loginStore';
import { files } from '../../platform/files/files';
import { newQueue } from '../../platform/newQueue';
import { firstObject } from './firstObject';

const NAME = 'accountInfo.json';

/** One at a time, so that a write can't bring an account back that a sign-out has just removed. */
const inTurn = newQueue();

/** The stored account, or null. Rejects when there is a file that can't be read. */
export function readSessionFile(): Promise<Record<string, unknown> | null> {
  return inTurn(async () => {
    if (!(await files.exists(NAME))) return null;
    const account = firstObject(await files.read(NAME));
    // A sign-out that could not delete the file has left an empty object.
    return Object.keys(account).length > 0 ? account : null;
  });
}

/** Whether an account is stored, readable or not. */
export const sessionFileExists = () => readSessionFile().then(Boolean, () => true);

/** Keeps the signed-in account for the next start. A full storage must not disturb the borrower. */
export function writeSessionFile(): Promise<void> {
  return inTurn(async () => {
    if (!isSignedIn()) return;
    const { sessionTimeOut: _session, idleTimeOut: _idle, ...account } = loginStore;
    // Without the file the next start asks for the password.
    await files.write(NAME, JSON.stringify(account)).catch(() => {});
  });
}

/** Brings the file up to date if there is one. */
export async function rewriteSessionFile(): Promise<void> {
  if (await sessionFileExists()) await writeSessionFile();
}

/** Removes the account from this device; a file that can't be deleted is overwritten. */
export function removeSessionFile(): Promise<void> {
  return inTurn(() => files.remove(NAME).catch(() => files.write(NAME, '{}')));
}
