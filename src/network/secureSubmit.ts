import { when } from 'mobx';
import { gates } from '../core/navigation/gates';
import { toggleLoading } from '../core/overlays/toggleLoading';
import { loginStore } from '../core/stores/loginStore';
import { statusUserStore } from '../core/stores/statusUserStore';
import { type Answer, none } from './answer';
import { getKey } from './keyExchange';
import { logLoanSubmit } from './remoteLog';
import { type SecureSubmitName, secureSubmits } from './secureSubmits';

const inFlight = new Set<SecureSubmitName>();

/**
 * Runs a transactional request with the steps of its row: key exchange, one-device check, the request, log line.
 * A second press while the first is on its way is answered with `withheld`, which asks for no reaction.
 */
export async function secureSubmit(name: SecureSubmitName, data: Record<string, unknown>): Promise<Answer> {
  if (inFlight.has(name)) return none('withheld');
  const { post, endpoint, identity, singleLogin, logs, isLoad } = secureSubmits[name];
  inFlight.add(name);
  if (!isLoad) toggleLoading(true);
  try {
    const exchanged = await getKey(endpoint);
    if (exchanged.kind === 'none') return exchanged;
    if (singleLogin && !(await holdsAccount())) return none('withheld');
    const answer = await post(endpoint, { data, identity, resend: isLoad ?? false });
    if (logs && answer.kind === 'answer') logLoanSubmit(identity, answer);
    return answer;
  } finally {
    inFlight.delete(name);
    if (!isLoad) toggleLoading(false);
  }
}

/** Asks the server; false once another device has taken the account over, or nobody is signed in any more. */
async function holdsAccount(): Promise<boolean> {
  const { telephone } = loginStore;
  const lost = when(() => statusUserStore.singleLoginShowAlert || loginStore.telephone !== telephone);
  const holds = new Promise<boolean>(resolve => gates.singleLogin(() => resolve(true), 0));
  try {
    return await Promise.race([lost.then(() => false), holds]);
  } finally {
    lost.cancel();
  }
}
