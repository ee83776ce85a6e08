import { decrypt, encrypt } from '../../core/cryptoHelpers';
import { keyStore } from '../../core/stores/keyStore';
import { loginStore } from '../../core/stores/loginStore';
import type { Endpoint } from '../endpoints';

type Extras = { pin?: string; amount?: string; subject?: string; issuer?: string };

/** Who asks for what, in one text; the secrets in it are under the endpoint's own key (see `getKey`). */
export async function keyGenerator(extras: Extras | null, endpoint: Endpoint): Promise<string> {
  const key = keyStore.keyList.find(({ url }) => url === endpoint)?.key ?? '';
  const secrets = [await decrypt(loginStore.password), extras?.pin, extras?.amount];
  const enciphered = await Promise.all(secrets.map(secret => encrypt(secret, key)));
  return [loginStore.telephone, ...enciphered, extras?.subject, extras?.issuer].join('');
}
