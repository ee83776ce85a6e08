import { decrypt, encryptOld } from '../core/cryptoHelpers';
import { gates } from '../core/navigation/gates';
import { keyStore } from '../core/stores/keyStore';
import { loginStore } from '../core/stores/loginStore';
import { type Answer, isSuccess, none } from './answer';
import { postAPIEncrypt } from './clients';
import { type Endpoint, Endpoints } from './endpoints';
import { asText } from './readAnswer';

/**
 * Announces a transactional request, which must not be sent without a success. The server counts refused passwords, so
 * one that it has refused, or that this phone can't read any more, is never sent again.
 */
export async function getKey(endpoint: Endpoint): Promise<Answer> {
  const time = Date.now();
  const kept = loginStore.password;
  const password = await decrypt(kept);
  const answer = password
    ? await postAPIEncrypt(Endpoints.Mervani, { data: { password: await encryptOld(password), time } })
    : none('withheld');
  if (isSuccess(answer)) {
    const key = asText(answer.callback.key);
    keyStore.keyList = [...keyStore.keyList.filter(entry => entry.url !== endpoint), { url: endpoint, key }];
    return answer;
  }
  if (password && answer.kind === 'none') return answer;
  // It may have been changed here meanwhile.
  if (loginStore.password === kept) gates.signInAgain();
  return none('withheld');
}
