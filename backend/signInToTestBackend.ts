/*
 * Brings the app's own stores and network clients to the state after the lock, for a demo account.
 * The order matters: the login goes first, the stores then take the phone number and password, and
 * the PIN counts as accepted only once the session request has been answered.
 */
import { encrypt, encryptOld } from '../src/core/cryptoHelpers';
import { loginStore } from '../src/core/stores/loginStore';
import { notificationStore } from '../src/core/stores/notificationStore';
import { pinAccepted } from '../src/core/stores/statusUserStore';
import { postAPIBackground, postAPIEncryptV2 } from '../src/network/clients';
import { Endpoints } from '../src/network/endpoints';
import { TransactionIdentities } from '../src/network/transactionIdentities';
import { sessionProof } from './sessionProof';

const DEMO_PASSWORD = 'Kelvora123';

/** Signs in with a demo account, opens a session and passes the lock. Gives the login's answer. */
export async function signInToTestBackend(username: string, udid = 'udid of the tests') {
  notificationStore.FCMtoken ||= 'push token of the tests';
  const login = await postAPIEncryptV2(Endpoints.BORROWER_LOGIN_ENCRYPT, {
    data: { username, password: await encryptOld(DEMO_PASSWORD), token: notificationStore.FCMtoken, udid },
    identity: TransactionIdentities.LOGIN,
  });
  loginStore.telephone = username;
  loginStore.password = await encrypt(DEMO_PASSWORD);
  // The proof hashes the udid that the login sent, together with the current UTC minute: 09:41
  // goes in as 0941.
  const session = await postAPIBackground(Endpoints.SESSION, { fields: { data: sessionProof(username, udid) } });
  loginStore.session = session.kind === 'answer' ? String(session.data) : null;
  pinAccepted();
  return login;
}
