import { tell } from '../../core/dialogs';
import { loginStore } from '../../core/stores/loginStore';
import { deviceBound, deviceIntroduced } from '../../core/stores/statusUserStore';
import { rememberVisit } from '../../core/visit';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { waitFor } from '../../network/sessionRenewed';
import { sessionChecking } from '../session/serverSession';
import { rewriteSessionFile } from '../session/sessionFile';
import { activateDeviceAPI, deviceCheckingAPI, insertDeviceAPI, isDone, says } from './deviceBinding';

/** Tells the borrower's other devices about the new one. */
async function pushNotifLogin(): Promise<void> {
  const answer = await postAPIBackground(Endpoints.PUSH_NOTIF_LOGIN);
  if (answer.kind === 'answer' && answer.status && answer.status !== 'SUCCESS') tell(answer.message);
}

async function bind(): Promise<boolean> {
  const isSameVisit = rememberVisit();
  let isBound = false;
  let isNew = false;
  try {
    deviceIntroduced();
    const known = await deviceCheckingAPI();
    // Whoever has signed out meanwhile wants no messages here.
    if (!isDone(known) || !isSameVisit()) return true;
    isNew = !says(known, 'EXISTS');
    isBound = isDone(await (isNew ? insertDeviceAPI() : activateDeviceAPI()));
  } finally {
    if (isSameVisit()) deviceBound(isBound);
  }
  if (!isSameVisit()) return false;
  if (isBound) await rewriteSessionFile();
  // The server may end the session from before when it binds a phone.
  const outcome = await sessionChecking();
  if (isNew) void pushNotifLogin();
  return outcome === 'open';
}

/**
 * Binds this device to the account, so that push messages reach it: at the first home after a sign-in, and again at
 * each later one until the server has answered. Meanwhile one-device checks let everything pass, and other requests wait,
 * as the session may change. False when there is none afterwards.
 */
export async function bindDevice(): Promise<boolean> {
  if (loginStore.isBound) return true;
  const bound = bind();
  waitFor(bound);
  return bound;
}
