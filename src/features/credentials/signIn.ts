import { encrypt, encryptOld } from '../../core/cryptoHelpers';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { forgetInMemory } from '../../core/personalData';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { pinFound, pinMissing } from '../../core/stores/statusUserStore';
import { t } from '../../i18n/t';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { type Answer, isSuccess } from '../../network/answer';
import { postAPI, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { operatingSystem } from '../../network/operatingSystem';
import { asText, isRecord } from '../../network/readAnswer';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { device } from '../../platform/device/device';
import { ensureToken } from '../push/pushToken';
import { adoptNewestForGuest } from '../push/tokenInUse';
import { forgetAccount } from '../session/forgetAccount';
import { goToPIN } from '../session/pinLock';
import { readSessionFile, removeSessionFile, writeSessionFile } from '../session/sessionFile';
import { forgetSignUp } from '../signUp/keptSignUp';
import { accountOf } from './accountOf';
import { forgetSignIn } from './forgetSignIn';

/** Another person's account gives way, with his papers and drafts; also one that a full storage has not taken. */
async function forgetOthers(telephone: string): Promise<void> {
  const stored = await readSessionFile().catch(() => null);
  if (stored?.telephone !== telephone) await forgetAccount(asText(stored?.telephone));
  forgetInMemory();
  // Whoever was signing up here is somebody else, or has his account by now.
  void forgetSignUp();
}

/**
 * Signs in and opens the PIN lock, or the PIN's creation. Nobody is signed in before the last question has its answer,
 * so a login that stops half-way leaves nothing behind. Gives the answer that refused it.
 */
export async function signIn(phone: string, password: string): Promise<Answer | undefined> {
  forgetSignIn();
  await ensureToken();
  await adoptNewestForGuest();
  const answer = await postAPIEncryptV2(Endpoints.BORROWER_LOGIN_ENCRYPT, {
    identity: TransactionIdentities.LOGIN,
    data: {
      username: phone,
      password: await encryptOld(password),
      operatingSystem: operatingSystem(),
      token: notificationStore.FCMtoken,
      udid: await device.id(),
    },
    reads: sent => (isRecord(sent) ? accountOf(sent, phone) : undefined),
  });
  if (!isSuccess(answer)) return answer;
  const account = answer.value;
  if (account.userType !== 'B') {
    tell(t('INFO_GLOBAL_ERROR_OCCURED', { word: 'usertype' }));
    return undefined;
  }
  const pin = await postAPI(Endpoints.IS_HAVE_PIN, { fields: { username: account.telephone } });
  if (pin.kind === 'none') return undefined;

  await forgetOthers(account.telephone);
  Object.assign(loginStore, account, { password: await encrypt(password), lastLoginDate: Date.now() });
  if (isSuccess(pin)) {
    pinFound();
    appsFlyerTrackStatus('login', answer.status);
    // Already here, so that whoever signs in next finds out whose drafts are on this phone.
    await writeSessionFile();
    goToPIN();
  } else {
    await removeSessionFile();
    pinMissing();
    RouterDirector('CREATE_PIN');
  }
  return undefined;
}
