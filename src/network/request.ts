import { tell } from '../core/dialogs';
import { gates } from '../core/navigation/gates';
import { counted, sentCount } from '../core/sentCount';
import { settings } from '../core/settings';
import { loginStore } from '../core/stores/loginStore';
import { statusUserStore } from '../core/stores/statusUserStore';
import { rememberMoment } from '../core/visit';
import { t } from '../i18n/t';
import { type Answer, isSuccess, madeBefore, type NoAnswerReason, none } from './answer';
import type { Call, Client, Submission } from './client';
import {
  errorConnectionMessage,
  errorConnectionMessage404,
  noTokenMessage,
  outcomeUnknownMessage,
  unreadableMessage,
} from './connectionMessages';
import { isOfflineNow } from './connectivity';
import { Endpoints, type Kind, kindOf } from './endpoints';
import { bodyOf, headersOf, NoToken } from './envelope';
import { exchange, TooLate } from './exchange';
import { readResponse, type Unusable } from './readResponse';
import { logPost } from './remoteLog';
import { hearTime, rememberClock } from './serverClock';
import { sessionRenewed, waitFor } from './sessionRenewed';
import { timeLimits } from './timeLimits';

/** A try without a usable answer. `sent`: the server may have carried it out. */
type Failure = { kind: 'failure'; reason: NoAnswerReason | Unusable['reason']; what?: string; sent: boolean };

/** Changes nothing that the server keeps of the borrower, so that an answer which no longer holds is asked for anew. */
const onlyAsks = (kind: Kind) => kind === 'load' || kind === 'apart';

/** Settles with the outcome of a request, after telling the borrower about a failure. A lost one is repeated once. */
export function request<Value>(client: Client, endpoint: string, call: Submission<Value> = {}): Promise<Answer<Value>> {
  const answer = ask(client, endpoint, call);
  if (endpoint === Endpoints.SESSION) waitFor(answer);
  return answer;
}

async function ask<Value>(client: Client, endpoint: string, call: Submission<Value>): Promise<Answer<Value>> {
  const began = rememberMoment();
  // Whoever is here by then hears nothing of it.
  const withheld = { ...none('withheld'), tell: began.tell };
  // What a guest asks for is for everybody.
  const isOurs = client.outside || loginStore.telephone === null ? () => true : began.isSameVisit;
  // The home's renewal may have failed: what the borrower does since then opens a session of its own.
  const lacksSession = loginStore.telephone !== null && loginStore.session === null;
  if (lacksSession && !client.outside && !client.quiet && !(await gates.renewSession())) return withheld;
  const kind = kindOf(endpoint);

  const send = () => attempt(client, endpoint, call, isOurs);
  const wasWrong = rememberClock();
  let outcome = await send();
  // The token was of another time.
  const isOutdated = call.identity && outcome.kind === 'answer' && !isSuccess(outcome) && wasWrong();
  if (isOutdated && onlyAsks(kind)) outcome = await send();
  const isRepeated = client.retries !== false && kind !== 'submit' && kind !== 'attempt';
  if (isRepeated && outcome.kind === 'failure' && !isMissing(outcome.reason)) {
    await new Promise(resolve => setTimeout(resolve, settings.retryDelay));
    outcome = await send();
  }
  if (outcome.kind === 'failure' && outcome.reason === 'unreadable') reportOnce(endpoint, outcome.what);
  const isOpen =
    outcome.kind === 'failure' && kind === 'submit' && outcome.sent && outcome.reason !== 'offline' && isOurs();
  const isMade = isOpen && (await call.wasMade?.());
  // What belongs to an account that has signed out meanwhile must not reach the stores of the next one.
  if (!isOurs()) return withheld;
  // Whether a page could be filled concerns that page; what became of a deed concerns him wherever he is.
  const tell = onlyAsks(kind) ? began.tellHere : began.tell;
  const given = (answer: Answer<Value>) => (began.isCovered() || began.isElsewhere() ? { ...answer, tell } : answer);
  if (isMade) return given(madeBefore() as Answer<Value>);
  if (outcome.kind !== 'failure') return given(outcome);
  const reason = isOpen ? 'outcomeUnknown' : outcome.reason;
  const isTold = !client.quiet && !(call.tellsUnknown && reason === 'outcomeUnknown');
  if (isTold) tell(() => tellFailure(reason, kind === 'attempt'));
  return given(none(reason === 'unknownPage' ? 'notFound' : reason));
}

const reported = new Set<string>();

/** All that the support team sees of an answer that the app doesn't understand: once, as some are asked for all the time. */
function reportOnce(endpoint: string, what = '') {
  if (reported.has(endpoint)) return;
  reported.add(endpoint);
  logPost(`unreadable answer : ${endpoint} ${what}`);
}

const isMissing = (reason: Failure['reason']) => reason === 'notFound' || reason === 'unknownPage';

async function attempt<Value>(
  client: Client,
  endpoint: string,
  call: Call<Value>,
  isOurs: () => boolean,
): Promise<Answer<Value> | Failure> {
  const offlineBefore = await isOfflineNow();
  const kind = kindOf(endpoint);
  const timeLimit = call.timeLimit ?? (kind === 'submit' ? timeLimits.submit : timeLimits.load);
  let sent = false;
  try {
    const body = await bodyOf(client, call);
    const isSignedIn = !client.outside && loginStore.telephone !== null;
    if (isSignedIn && endpoint !== Endpoints.SESSION) await sessionRenewed(timeLimit);
    if (!isOurs()) return none('withheld');
    const { session } = loginStore;
    const headers = headersOf(client, endpoint, call, body);
    sent = true;
    const { onProgress } = call;
    const post = () => exchange(client.base + endpoint, body, { headers, timeLimit, onProgress });
    const count = sentCount();
    const response = await (kind === 'submit' || kind === 'save' ? counted(post) : post());
    hearTime(response.date);
    // What was sent meanwhile may have changed the answer: nobody sees the old one.
    if (kind === 'load' && sentCount() !== count) return attempt(client, endpoint, call, isOurs);
    const answer = readResponse(client, endpoint, response, call.reads);
    if (answer.kind === 'answer') {
      const isBare = answer.status === 'FAILED' && answer.message === 'FAILED';
      return isBare && statusUserStore.device === 'lost' ? none('withheld') : answer;
    }
    if (answer.reason !== 'sessionEnded') return { ...answer, kind: 'failure', sent: true };
    // Asked for a new session, the server gives none.
    if (endpoint === Endpoints.SESSION) return none('sessionEnded');
    // It was about a session that has a successor by now.
    const isRenewed = loginStore.session !== null && loginStore.session !== session;
    if (isRenewed && onlyAsks(kind)) return attempt(client, endpoint, call, isOurs);
    // What went out without a session was refused for that, and ends none.
    if (isSignedIn && session === null) return { kind: 'failure', reason: 'failed', sent: false };
    endSession(session);
    return none('sessionEnded');
  } catch (error) {
    if (error instanceof NoToken) return { kind: 'failure', reason: 'noToken', sent };
    const reason =
      offlineBefore && (await isOfflineNow()) ? 'offline' : error instanceof TooLate ? 'timeout' : 'failed';
    return { kind: 'failure', reason, sent };
  }
}

let endedSession: string | null = null;

/** Requests that were on their way together all learn that their session is over; it ends once. */
function endSession(session: string | null) {
  if (session === null || loginStore.telephone === null || loginStore.session !== session) return;
  if (session === endedSession) return;
  endedSession = session;
  gates.endSession();
}

function tellFailure(reason: Failure['reason'], isTry: boolean) {
  if (reason === 'offline') tell(t('INFO_GLOBAL_OFFLINE'));
  else if (reason === 'outcomeUnknown') outcomeUnknownMessage();
  else if (reason === 'noToken') noTokenMessage();
  else if (reason === 'notFound') errorConnectionMessage404();
  else if (reason === 'unreadable') unreadableMessage();
  else if (isTry && reason !== 'unknownPage') tell(t('INFO_GLOBAL_TRY_UNANSWERED'));
  else errorConnectionMessage();
}
