import { open, seal } from '../src/core/cipher';
import { settings } from '../src/core/settings';
import { asRecord, asText } from '../src/network/readAnswer';
import { wantedKey } from './keys';
import type { Reply } from './reply';
import { accountOfSession } from './sessions';
import type { World } from './world';

export interface Headers {
  session?: string;
  /** "auth": the push token, or the word of a signed-in phone. */
  auth?: string;
}

const tryOpen = (text: string, key: string): Record<string, unknown> | undefined => {
  try {
    return asRecord(JSON.parse(open(text, key)));
  } catch {
    return undefined;
  }
};

/** Opens `data` with the long key, then with the push tokens that the caller may hold. */
export function openEnvelope(world: World, path: string, body: unknown, { session, auth }: Headers) {
  const request = asRecord(asRecord(body).request);
  const account = accountOfSession(world, session);
  const pushToken = auth === settings.authWord ? undefined : auth;
  const tokens = [pushToken, account?.device?.token, world.accountOf(request.username)?.device?.token].filter(
    (token): token is string => Boolean(token),
  );
  const sealed = asText(request.data);
  if (sealed) {
    for (const key of [settings.longKey, ...tokens]) {
      const data = tryOpen(sealed, key);
      if (data) return { request, data, key, account, pushToken };
    }
  }
  // Nothing to open: the answer's key is the endpoint's, or that of the client, which "auth" tells.
  const kind = wantedKey(path) ?? (auth ? 'push' : 'long');
  const key = (kind === 'push' && tokens[0]) || settings.longKey;
  return { request, data: undefined, key, account, pushToken };
}

export function closeEnvelope({ fields, secret, bare }: Reply, key: string): string {
  if (bare) return JSON.stringify(fields);
  const data = secret === undefined ? {} : { data: seal(JSON.stringify(secret), key) };
  return JSON.stringify({ callback: { ...fields, ...data } });
}
