import { settings } from '../src/core/settings';
import { cipherOf, type EndpointName, Endpoints, type Key, type Kind } from '../src/network/endpoints';

type CipherKey = Exclude<Key, 'none'>;

const keys = new Map<string, string>();
for (const [name, path] of Object.entries(Endpoints)) {
  const key: string = cipherOf(name as EndpointName<Kind>);
  // A name that no client takes may stand for the path of one that is called.
  if (key !== 'unknown') keys.set(path, key);
}

/** The key that an endpoint reads its data under, as the app's own table has it; nothing where both will do. */
export function wantedKey(path: string): CipherKey | undefined {
  const key = keys.get(path);
  return key === 'either' ? undefined : key === 'push' ? 'push' : 'long';
}

export const cipherKeyOf = (key: string): CipherKey => (key === settings.longKey ? 'long' : 'push');
