/*
 * Asks the server whether a menu may run in this app version and turns the status it gives into a
 * `MenuStatus`. Both exported functions send the same question and read the answer by the same
 * rule. One asks on every call; the other first looks into `verificationStore` and keeps there
 * what it learns.
 */
import { VERSION_APK } from '../core/settings';
import { loginStore } from '../core/stores/loginStore';
import { verificationStore } from '../core/stores/verificationStore';
import type { NoAnswerReason } from './answer';
import { postAPI } from './clients';
import { Endpoints } from './endpoints';
import { platformName } from './operatingSystem';
import type { TransactionIdentity } from './transactionIdentities';

/**
 * Whether a menu may run in this version of the app. `noAnswer` has already been told to the borrower, unless the
 * session has ended: then the lock has the word.
 */
export type MenuStatus =
  | { kind: 'open' }
  | { kind: 'forceUpdate' }
  | { kind: 'refused'; message: string }
  | { kind: 'noAnswer'; reason?: NoAnswerReason };

type MenuAnswer = { status: string; message: string };

/**
 * Whatever is neither of the two known statuses refuses, so an empty status with the message
 * "Nanti" gives `refused` with "Nanti".
 */
const meaningOf = ({ status, message }: MenuAnswer): MenuStatus =>
  status === 'SUCCESS'
    ? { kind: 'open' }
    : status === 'FORCE_UPDATE'
      ? { kind: 'forceUpdate' }
      : { kind: 'refused', message };

/**
 * The default is worked out at each call, also when `undefined` is passed, so it follows whoever
 * is signed in then.
 */
const ask = (menu: TransactionIdentity, userType = loginStore.userType === 'L' ? 'LENDER' : 'BORROWER_NEW') =>
  postAPI(Endpoints.STATUS_MENU, {
    fields: {
      menuName: menu.name,
      deviceType: platformName(),
      userType,
      appVersion: VERSION_APK,
    },
    identity: menu,
  });

export async function checkUpdateV2(menu: TransactionIdentity, userType?: string): Promise<MenuStatus> {
  const answer = await ask(menu, userType);
  return answer.kind === 'none' ? { kind: 'noAnswer', reason: answer.reason } : meaningOf(answer);
}

/** Asks once; its answer serves until the app comes to the foreground again. */
export async function checkUpdate(menu: TransactionIdentity): Promise<MenuStatus> {
  const known = verificationStore.verificationUpdateData.find(
    entry => entry.menu.type === menu.type && entry.menu.name === menu.name,
  );
  if (known) {
    const { verificationUpdateResponseStatus: status, verificationUpdateResponseMessage: message } = known.data;
    return meaningOf({ status, message });
  }
  const answer = await ask(menu);
  // Nothing is stored without an answer, so the next call asks the server again.
  if (answer.kind === 'none') return { kind: 'noAnswer' };
  const data = {
    verificationUpdateResponseMessage: answer.message,
    verificationUpdateResponseStatus: answer.status,
    verificationUpdateServerError: true,
    verificationUpdateServerLoaded: true,
  };
  // Refusals and forced updates are kept as well, as raw status and message, which `meaningOf`
  // reads anew on each later call.
  verificationStore.verificationUpdateData.push({ menu, data });
  return meaningOf(answer);
}
