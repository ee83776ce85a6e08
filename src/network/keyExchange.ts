import { decrypt, encryptOld } from '../core/cryptoHelpers';
import { keyStore } from '../core/stores/keyStore';
import { loginStore } from '../core/stores/loginStore';
import { type Answer, isSuccess } from './answer';
import { postAPIEncrypt } from './clients';
import { type Endpoint, Endpoints } from './endpoints';
import { asText } from './readAnswer';

/** Announces a transactional request; without an answer it must not be sent, whereas a refusal lets it go ahead. */
export async function getKey(endpoint: Endpoint): Promise<Answer> {
  const time = Date.now();
  const password = loginStore.password ? await decrypt(loginStore.password) : '';
  const answer = await postAPIEncrypt(Endpoints.Mervani, { data: { password: await encryptOld(password), time } });
  if (isSuccess(answer)) {
    const key = asText(answer.callback.key);
    keyStore.keyList = [...keyStore.keyList.filter(entry => entry.url !== endpoint), { url: endpoint, key }];
  }
  return answer;
}
