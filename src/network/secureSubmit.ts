import { tell } from '../core/dialogs';
import { gates } from '../core/navigation/gates';
import { whileLoading } from '../core/overlays/whileLoading';
import { SERVER } from '../core/settings';
import { rememberMoment, rememberVisit } from '../core/visit';
import { t } from '../i18n/t';
import { type Answer, none } from './answer';
import type { Submission } from './client';
import { cipherOf, Endpoints, kindOf } from './endpoints';
import { getKey } from './keyExchange';
import type { Reader } from './readAnswer';
import { logLoanSubmit } from './remoteLog';
import { request } from './request';
import {
  type SecureLoadName,
  type SecureRequest,
  type SecureSubmitName,
  secureLoads,
  secureSubmits,
} from './secureSubmits';

type Data = Record<string, unknown>;
type Running = { answer: Promise<Answer>; isOurs: () => boolean };
const inFlight = new Map<SecureSubmitName | SecureLoadName, Running>();

/**
 * Sends a transactional request with the steps of its row: key exchange and one-device check, the request, log line.
 * A second press while the first is on its way is answered with `withheld`, which asks for no reaction.
 */
export async function secureSubmit(
  name: SecureSubmitName,
  data: Data,
  more?: Pick<Submission, 'wasMade' | 'tellsUnknown'>,
): Promise<Answer> {
  if (inFlight.get(name)?.isOurs()) return none('withheld');
  const steps: SecureRequest = secureSubmits[name];
  return whileLoading(run(name, runSteps(name, steps, data, more)), steps.text);
}

/** Loads something by the same steps; whoever asks again gets the answer that is on its way. */
export async function secureLoad<Value>(
  name: SecureLoadName,
  data: Data,
  reads: Reader<Value>,
): Promise<Answer<Value>> {
  const running = inFlight.get(name);
  const answer = running?.isOurs() ? running.answer : run(name, runSteps(name, secureLoads[name], data, { reads }));
  // Whoever loads it reads it the same way.
  return answer as Promise<Answer<Value>>;
}

function run(name: SecureSubmitName | SecureLoadName, answer: Promise<Answer>): Promise<Answer> {
  const begun = { isOurs: rememberVisit(), answer };
  inFlight.set(name, begun);
  const forget = () => {
    if (inFlight.get(name) === begun) inFlight.delete(name);
  };
  answer.then(forget, forget);
  return answer;
}

async function runSteps(
  name: SecureSubmitName | SecureLoadName,
  { identity, singleLogin, logs }: SecureRequest,
  data: Data,
  more?: Submission,
): Promise<Answer> {
  const endpoint = Endpoints[name];
  const began = rememberMoment();
  const [missing, isHeldHere] = await Promise.all([getKey(endpoint), !singleLogin || gates.isHeldHere('submit')]);
  if (missing) return missing;
  if (!isHeldHere) return none('withheld');
  if (began.isCovered()) {
    // Behind the lock nobody would see what comes of it. Past it he may take it for done: his PIN has approved it.
    if (kindOf(endpoint) === 'submit') began.tell(() => tell(t('INFO_GLOBAL_NOT_SENT')));
    return none('withheld');
  }
  const answer = await request({ base: SERVER, cipher: cipherOf(name) }, endpoint, { ...more, data, identity });
  if (logs && answer.kind === 'answer') void logLoanSubmit(identity, answer);
  return answer;
}
