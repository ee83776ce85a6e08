import { tell } from '../../core/dialogs';
import { rememberTurn } from '../../core/navigation/turn';
import { pinAccepted } from '../../core/stores/statusUserStore';
import type { PinGateParams } from '../../features/credentials/PinGateParams';
import { usePinEntry } from '../../features/credentials/usePinEntry';
import { ensureToken } from '../../features/push/pushToken';
import { offerNewPin } from '../../features/session/pinLock';
import { renewSession } from '../../features/session/serverSession';
import { signOut } from '../../features/session/signOut';
import { t } from '../../i18n/t';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { logPost } from '../../network/remoteLog';

/** The entry of the PIN lock: the sixth digit renews the server session and asks whether the PIN is right. */
export function usePinLock({ data, action, blockAction }: PinGateParams) {
  async function check(entered: string, isStillHere: () => boolean): Promise<void> {
    const answer = await postAPIEncryptV2(Endpoints.VALIDATION_PIN, { data: { pin: entered } });
    // Whoever has chosen "Log Out" meanwhile stays out.
    if (!isStillHere()) return;
    if (answer.kind === 'none') {
      // The lock is all that the end of a session shows, and he stands before it.
      if (answer.reason === 'sessionEnded') tell(`${t('INFO_GLOBAL_SESSION')}. ${t('PIN_ENTER_SIX_DIGIT')}.`);
      return;
    }
    if (answer.status === 'SUCCESS') {
      pinAccepted();
      action?.(data, entered);
    } else if (answer.status === 'BLOCK_PIN') {
      tell(answer.message, signOut, { mustBeSeen: true });
      blockAction?.();
    } else {
      tell(answer.message);
      // The one that he had may be gone since he asked for another.
      void offerNewPin();
    }
  }

  return usePinEntry(async entered => {
    const isStillHere = rememberTurn();
    logPost('PIN ');
    await ensureToken();
    if ((await renewSession()) && isStillHere()) await check(entered, isStillHere);
  });
}
