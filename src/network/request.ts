import { tell } from '../core/dialogs';
import { gates } from '../core/navigation/gates';
import { counted, sentCount } from '../core/sentCount';
import { settings } from '../core/settings';
import { loginStore } from '../core/stores/loginStore';
import { statusUserStore } from '../core/stores/statusUserStore';
import { rememberMoment } from '../core/visit';
import { t } from '../i18n/t';
import { type Answer, madeBefore, type NoAnswerReason, none, type RealAnswer } from './answer';
import type { Call, Client, Submission } from './client';
import { errorConnectionMessage, errorConnectionMessage404, outcomeUnknownMessage } from './connectionMessages';
import { isKnownOffline } from './connectivity';
import { Endpoints, type Kind, kindOf } from './endpoints';
import { bodyOf, headersOf } from './envelope';
import { exchange, TooLate } from './exchange';
import { asRecord, asText, type Reader } from './readAnswer';
import { readData } from './requestData';
import { sessionRenewed, waitFor } from './sessionRenewed';
import { timeLimits } from './timeLimits';

/** A try without a usable answer. `sent`: the server may have carried it out. */
type Failure = { kind: 'failure'; reason: NoAnswerReason; sent: boolean };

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
  let outcome = await send();
  if (outcome.kind === 'failure' && client.retries !== false && kind !== 'submit' && kind !== 'attempt') {
    await new Promise(resolve => setTimeout(resolve, settings.retryDelay));
    outcome = await send();
  }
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
  return given(none(reason));
}

async function attempt<Value>(
  client: Client,
  endpoint: string,
  call: Call<Value>,
  isOurs: () => boolean,
): Promise<Answer<Value> | Failure> {
  const offlineBefore = isKnownOffline();
  const kind = kindOf(endpoint);
  const timeLimit = call.timeLimit ?? (kind === 'submit' ? timeLimits.submit : timeLimits.load);
  let sent = false;
  let failed: NoAnswerReason = 'failed';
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
    if (response.status === 404) failed = 'notFound';
    // What was sent meanwhile may have changed the answer: nobody sees the old one.
    if (kind === 'load' && sentCount() !== count) return attempt(client, endpoint, call, isOurs);
    const answer = read(client, endpoint, response, session, call.reads);
    if (answer?.kind === 'answer' && call.identity) blameClock(answer, response.date);
    const isEnded = answer?.kind === 'none' && answer.reason === 'sessionEnded';
    // It was about a session that has a successor by now.
    const isRenewed = loginStore.session !== null && loginStore.session !== session;
    if (isEnded && isRenewed && onlyAsks(kind)) return attempt(client, endpoint, call, isOurs);
    // What went out without a session was refused for that, and ends none.
    const lackedSession = isEnded && isSignedIn && session === null;
    if (answer && !lackedSession) return answer;
    return { kind: 'failure', reason: failed, sent: !lackedSession };
  } catch (error) {
    const reason = offlineBefore && isKnownOffline() ? 'offline' : error instanceof TooLate ? 'timeout' : failed;
    return { kind: 'failure', reason, sent };
  }
}

/** The answer that a response holds; undefined when it holds none that can be used. */
function read<Value>(
  client: Client,
  endpoint: string,
  response: { status: number; text: string },
  session: string | null,
  reads?: Reader<Value>,
): Answer<Value> | undefined {
  const checksStatus = !client.quiet && !client.outside;
  // Something on the way may say so after the server has done what can't be done twice.
  const knowsMissing = checksStatus && kindOf(endpoint) !== 'submit';
  if (knowsMissing && response.status === 404) return notFound(errorConnectionMessage404);
  if (checksStatus && (response.status < 200 || response.status > 299)) return undefined;
  const body = asRecord(JSON.parse(response.text));
  if (knowsMissing && body.status === '404' && body.message === 'Page Not Found')
    return notFound(errorConnectionMessage);
  const callback = client.outside ? withoutEnvelope(body) : body.callback;
  if (typeof callback !== 'object' || callback === null) return undefined;

  const fields = asRecord(callback);
  const status = asText(fields.responseStatus);
  // Nobody knows what it wants to say: a refusal says so.
  if (!status) return undefined;
  const message = asText(fields.responseMessage) || t(status === 'SUCCESS' ? 'request_done' : 'request_refused');
  if (status === 'EXPKELVO45' && message === 'EXPKELVO45') {
    if (endpoint !== Endpoints.SESSION) endSession(session);
    return none('sessionEnded');
  }
  if (status === 'FAILED' && message === 'FAILED' && statusUserStore.device === 'lost') return none('withheld');

  const data = readData(client.cipher, fields.data);
  const value = reads?.(client.cipher ? data.value : { ...fields, data: data.value });
  // A refusal keeps its message even when its data can't be read; a success without its data is none.
  const isUnreadable = data.unreadable || (reads && value === undefined);
  if (isUnreadable && status === 'SUCCESS') return undefined;
  return { kind: 'answer', status, message, callback: fields, data: data.value, value };
}

const CLOCK_TOLERANCE = 5 * 60_000;

/** Request tokens hold for minutes: a phone whose clock is wrong is refused, and its owner can't guess why. */
function blameClock(answer: RealAnswer, date?: string | null) {
  const isWrong = Math.abs(Date.now() - Date.parse(date ?? '')) > CLOCK_TOLERANCE;
  if (isWrong && answer.status !== 'SUCCESS') answer.message += `\n\n${t('clock_wrong')}`;
}

/** The services beside the API answer with plain fields, and put some into a `callback` all the same. */
function withoutEnvelope({ callback, ...fields }: Record<string, unknown>) {
  if (!callback && Object.keys(fields).length === 0) return undefined;
  return { responseStatus: fields.status, responseMessage: fields.message, ...fields, ...asRecord(callback) };
}

function notFound(say: () => void) {
  say();
  return none('notFound');
}

let endedSession: string | null = null;

/** Requests that were on their way together all learn that their session is over; it ends once. */
function endSession(session: string | null) {
  if (session === null || loginStore.telephone === null || loginStore.session !== session) return;
  if (session === endedSession) return;
  endedSession = session;
  gates.endSession();
}

function tellFailure(reason: NoAnswerReason, isTry: boolean) {
  if (reason === 'offline') tell(t('INFO_GLOBAL_OFFLINE'));
  else if (reason === 'outcomeUnknown') outcomeUnknownMessage();
  else if (isTry) tell(t('INFO_GLOBAL_TRY_UNANSWERED'));
  else errorConnectionMessage();
}
