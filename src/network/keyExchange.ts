import { decrypt, encryptOld } from '../core/cryptoHelpers';
import { gates } from '../core/navigation/gates';
import { forget, keep, read } from '../core/storage';
import { keyStore } from '../core/stores/keyStore';
import { loginStore } from '../core/stores/loginStore';
import { type Answer, isSuccess } from './answer';
import { checkPassword } from './checkPassword';
import { postAPIEncrypt } from './clients';
import { type Endpoint, Endpoints } from './endpoints';
import { asText } from './readAnswer';
import { serverTime } from './serverClock';

/**
 * Announces a transactional request. Only a missing answer withholds that, and is given back: an exchange may be refused
 * for any reason. But the server counts refused passwords, so after a refusal it is asked about the password itself. One
 * that it refuses then, or that this phone can't read any more, is never sent again, and the borrower is asked to sign in
 * anew.
 */
export async function getKey(
  endpoint: Endpoint,
  post = postAPIEncrypt,
): Promise<Extract<Answer, { kind: 'none' }> | undefined> {
  const time = serverTime();
  const kept = loginStore.password;
  if (!kept) return undefined;
  const password = await decrypt(kept);
  // The phone doesn't give the key, and the password may be good.
  if (!password && !keyStore.key) return undefined;
  if (!password || (await isRefused(kept, password))) {
    // It may have been changed here meanwhile.
    if (loginStore.password === kept) gates.signInAgain();
    return undefined;
  }
  const data = { password: await encryptOld(password), time };
  const answer = await post(Endpoints.Mervani, { fields: { lang: undefined }, data });
  if (answer.kind === 'none') return answer;
  if (isSuccess(answer)) {
    void forget('refusedPassword');
    const key = asText(answer.callback.key);
    keyStore.keyList = [...keyStore.keyList.filter(entry => entry.url !== endpoint), { url: endpoint, key }];
    return undefined;
  }
  // Still enciphered; the next start knows it, too.
  await keep('refusedPassword', kept);
  return undefined;
}

/** Whether the last exchange was refused, and the password is, too. */
async function isRefused(kept: string, password: string): Promise<boolean> {
  if ((await read('refusedPassword')) !== kept) return false;
  const answer = await checkPassword(password, { quiet: true });
  return answer.kind === 'answer' && !isSuccess(answer);
}
