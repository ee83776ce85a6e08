import { when } from 'mobx';
import { gates } from '../core/navigation/gates';
import { whileLoading } from '../core/overlays/whileLoading';
import { loginStore } from '../core/stores/loginStore';
import { statusUserStore } from '../core/stores/statusUserStore';
import { rememberVisit } from '../core/visit';
import { type Answer, none } from './answer';
import type { Call } from './client';
import { getKey } from './keyExchange';
import { logLoanSubmit } from './remoteLog';
import { type SecureSubmitName, secureSubmits } from './secureSubmits';

const inFlight = new Map<SecureSubmitName, { answer: Promise<Answer>; isOurs: () => boolean }>();

/**
 * Runs a transactional request with the steps of its row: key exchange and one-device check, the request, log line.
 * A second press while the first is on its way is answered with `withheld`, which asks for no reaction;
 * whoever asks again for a load gets the answer that is on its way.
 */
export async function secureSubmit(
  name: SecureSubmitName,
  data: Record<string, unknown>,
  more?: Pick<Call, 'wasMade' | 'tellsUnknown'>,
): Promise<Answer> {
  const { isLoad } = secureSubmits[name];
  const running = inFlight.get(name);
  if (running?.isOurs()) return isLoad ? running.answer : none('withheld');
  const begun = { isOurs: rememberVisit(), answer: runSteps(name, data, more) };
  inFlight.set(name, begun);
  const forget = () => {
    if (inFlight.get(name) === begun) inFlight.delete(name);
  };
  begun.answer.then(forget, forget);
  return isLoad ? begun.answer : whileLoading(begun.answer);
}

async function runSteps(name: SecureSubmitName, data: Record<string, unknown>, more?: Call): Promise<Answer> {
  const { post, endpoint, identity, singleLogin, logs, isLoad = false } = secureSubmits[name];
  const [exchanged, isHeldHere] = await Promise.all([getKey(endpoint), !singleLogin || holdsAccount()]);
  if (exchanged.kind === 'none') return exchanged;
  if (!isHeldHere) return none('withheld');
  const answer = await post(endpoint, { ...more, data, identity, resend: isLoad });
  if (logs && answer.kind === 'answer') void logLoanSubmit(identity, answer);
  return answer;
}

/** Asks the server; false once another device has taken the account over, or nobody is signed in any more. */
async function holdsAccount(): Promise<boolean> {
  const { telephone } = loginStore;
  const lost = when(() => statusUserStore.singleLoginShowAlert || loginStore.telephone !== telephone);
  // While a move's check is on its way, this one would pass unasked.
  const free = when(() => !statusUserStore.checkingSingleLogin);
  const holds = free.then(() => new Promise<boolean>(resolve => gates.singleLogin(() => resolve(true), 0)));
  try {
    return await Promise.race([lost.then(() => false), holds]);
  } finally {
    lost.cancel();
    free.cancel();
  }
}
