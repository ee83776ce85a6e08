/*
 * Steers a running server over HTTP: it sets up accounts, faults, payments and pushes, and reads
 * back what the server has recorded. answerControl picks a function from `posts` or `gets` by
 * method and name, and sends its result as JSON. The functions work on the same `world` that the
 * endpoints answer from, so a change shows in later answers. A Mistake thrown in one of them
 * becomes status 400 with its text.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { asNumber, asRecord, asText } from '../src/network/readAnswer';
import { createAccount, describeAccount, isScenario, scenarios } from './accounts';
import { handlers } from './areas';
import { faultKinds, faultsOf, isFaultKind } from './faults';
import { payFirst } from './loans';
import { notification } from './pushes';
import { requestsOf } from './requestLog';
import type { Server } from './server';
import { accountWithEmail } from './validity';
import { usualSettings } from './world';

type Body = Record<string, unknown>;

/** A mistake of the caller: the answer tells it. */
class Mistake extends Error {}

function addFault({ world }: Server, { path, times = 1, kind, value }: Body) {
  const known = path === '*' || handlers.has(asText(path));
  if (!known) throw new Mistake(`No endpoint has the path "${asText(path)}": take it from the endpoint table, or "*".`);
  if (!isFaultKind(kind)) throw new Mistake(`Unknown kind "${asText(kind)}". Known are ${JSON.stringify(faultKinds)}.`);
  // Faults wait in order of arrival, and the first that fits and has times left is taken. An older
  // "*" therefore goes before a newer fault of the same kind for one path.
  faultsOf(world).push({ path: asText(path), times: asNumber(times) ?? 1, kind, value });
}

function addAccount({ world }: Server, body: Body) {
  const [telephone, password, name] = [asText(body.telephone), asText(body.password), asText(body.name)];
  if (!isScenario(body.state)) {
    throw new Mistake(`Unknown state "${asText(body.state)}". Known are ${Object.keys(scenarios).join(', ')}.`);
  }
  if (!telephone || !password || !name) throw new Mistake('An account needs telephone, password, name and state.');
  if (world.accountOf(telephone)) throw new Mistake(`${telephone} has an account already.`);
  const account = createAccount({ telephone, password, pin: asText(body.pin), name, state: body.state });
  // Two people of one name can't share an address.
  if (accountWithEmail(world, account.email)) account.email = `${telephone}@contoh.id`;
  // Added only after the check of the address, because accountWithEmail would otherwise find the
  // new account itself.
  world.accounts.push(account);
  return describeAccount(account);
}

/** Stands in for the borrower's bank. */
function pay({ world }: Server, { telephone }: Body) {
  const account = world.accountOf(asText(telephone));
  if (!account) throw new Mistake(`There is no account of "${asText(telephone)}".`);
  payFirst(account);
}

/** The body is the notification itself ({type, title, body …}), or `data` for a message of any other content. */
function sendPush({ pushes }: Server, { topic, token, data, ...payload }: Body) {
  const to = { topic: asText(topic) || undefined, token: asText(token) || undefined };
  return { listening: pushes.send({ ...to, data: data ? asRecord(data) : notification(payload) }) };
}

/** The body may change settings, for example {"sessionSeconds": 5}. */
function reset(server: Server, body: Body) {
  for (const [name, value] of Object.entries(body)) {
    // JSON can't carry undefined, so an unknown name fails here just like a wrong type. For
    // sessionSeconds, 5 is taken and "5" in quotes is refused.
    if (typeof value === typeof Reflect.get(usualSettings, name)) continue;
    throw new Mistake(`"${name}" can't be set so. The usual settings are ${JSON.stringify(usualSettings)}.`);
  }
  // The whole body has passed by now, so a mistake in one setting leaves the server as it was.
  server.reset(body);
}

const posts: Record<string, (server: Server, body: Body) => unknown> = {
  reset,
  faults: addFault,
  push: sendPush,
  accounts: addAccount,
  pay,
  /** Stands in for the chat service that takes log lines. */
  log: ({ world }, { text }) => world.send({ kind: 'log', text: asText(text) }),
  // `kind` and `text` come after the spread, so details of the same name can't replace them.
  analytics: ({ world }, { name, ...details }) => world.send({ ...details, kind: 'analytics', text: asText(name) }),
};

const gets: Record<string, (server: Server, query: URLSearchParams) => unknown> = {
  accounts: ({ world }) => world.accounts.map(describeAccount),
  effects: ({ world }) => world.effects,
  outbox: ({ world }) => world.outbox,
  requests: ({ world }, query) => {
    const path = query.get('path');
    return requestsOf(world).filter(request => !path || request.path === path);
  },
};

export function answerControl(
  server: Server,
  name: string,
  url: URL,
  request: IncomingMessage,
  text: string,
  response: ServerResponse,
) {
  const json = (status: number, body: unknown) =>
    response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(body ?? {}, null, 2));
  if (request.method === 'GET' && name === 'events') {
    return server.pushes.listen(response, url.searchParams.get('token'));
  }
  // This only prepares the call. The body is parsed inside the arrow function, and so within the
  // `try` below, where broken JSON turns into status 400; an empty body counts as {}.
  const call =
    request.method === 'POST'
      ? posts[name] && (() => posts[name]?.(server, asRecord(JSON.parse(text || '{}'))))
      : gets[name] && (() => gets[name]?.(server, url.searchParams));
  if (!call) return json(404, { error: `There is no ${request.method} ${name}.` });
  try {
    // call() finishes before a header is written, so its failure can still be answered with status
    // 400. A function that returns nothing answers {}.
    json(200, call());
  } catch (error) {
    if (!(error instanceof Mistake || error instanceof SyntaxError)) throw error;
    json(400, { error: error.message });
  }
}
