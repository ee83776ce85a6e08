import { useEffect, useState } from 'react';
import { encryptOld } from '../../core/cryptoHelpers';
import { tell } from '../../core/dialogs';
import { openOutcome } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { pinAccepted, statusUserStore } from '../../core/stores/statusUserStore';
import { useOneAtATime } from '../../core/useOneAtATime';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { checkPassword } from '../../network/checkPassword';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { getLinkPinInfo } from '../serverTexts/loadServerTexts';
import { goToPIN } from '../session/pinLock';
import { checkVerificationPIN } from '../session/pinVerification';
import { renewSession } from '../session/serverSession';
import { PIN_LENGTH } from './pinLength';

/** A busy server says that there is none, too. Whoever has a PIN is asked for it instead. */
async function leadToLock(): Promise<void> {
  if ((await checkVerificationPIN()) === 'has' && statusUserStore.lock === 'newPin') goToPIN();
}

const BLOCKED = ['BLOCK_ACCOUNT_LOGON', 'INACTIVE'];

/** Makes the typed PIN the account's, once the password has been given. `emptyPin` runs when the server refuses it. */
export function usePinCreation(pin: string, emptyPin: () => void) {
  /** null: the password isn't being asked for. */
  const [password, setPassword] = useState<string | null>(null);
  const [passwordError, setPasswordError] = useState<string | null>(null);
  /** Why the account is blocked. */
  const [blocked, setBlocked] = useState<string | null>(null);
  useEffect(() => {
    void getLinkPinInfo().then(answer => accepted(answer));
    void leadToLock();
  }, []);

  const ask = (text: string | null) => {
    setPassword(text);
    setPasswordError(null);
  };

  async function send(): Promise<void> {
    const answer = await postAPIEncryptV2(Endpoints.CREATE_PIN, {
      identity: TransactionIdentities.CREATE_PIN_TRANSACTION,
      data: { pin: await encryptOld(pin) },
      wasMade: async () => (await checkVerificationPIN()) === 'has',
    });
    if (answer.kind === 'none') return;
    ask(null);
    emptyPin();
    if (answer.status !== 'SUCCESS' && answer.status !== 'SUCCESS_CREATE_PIN') {
      tell(answer.message);
      // He may have made it with an earlier try, whose answer got lost.
      void leadToLock();
      return;
    }
    pinAccepted();
    // Hours may have passed: then the new PIN is asked for first.
    openOutcome('NOTIFICATION_SUCCESS', {
      goTo: 'DASHBOARD_BORROWER',
      textTop: t('INFO_GLOBAL_CONGRATS'),
      textBottom: answer.message,
    });
  }

  const checkAndSend = useOneAtATime(async (typed: string) => {
    if (!(await renewSession())) return;
    const answer = await checkPassword(typed);
    if (answer.kind === 'none') return;
    if (isSuccess(answer)) await send();
    else if (BLOCKED.includes(answer.status)) {
      ask(null);
      setBlocked(answer.message);
    } else {
      // Tapped once more, the same one would block the account.
      setPassword(shown => shown && '');
      setPasswordError(answer.message);
    }
  });

  return {
    password,
    passwordError,
    blocked,
    askPassword() {
      if (pin.length === PIN_LENGTH) ask('');
      else tell(t('INFO_GLOBAL_PIN_MUST_6'));
    },
    typePassword: ask,
    close: () => ask(null),
    async create(): Promise<void> {
      if (pin.length !== PIN_LENGTH) return;
      if (password) await whileLoading(checkAndSend(password), 'loading_save');
      // Why the last one was refused stays until he types: the same one again would count as wrong, too.
      else setPasswordError(shown => shown || t('empty_password_login'));
    },
  };
}
