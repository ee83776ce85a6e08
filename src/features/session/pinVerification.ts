import { whileLoading } from '../../core/overlays/whileLoading';
import { settings } from '../../core/settings';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { pinFound } from '../../core/stores/statusUserStore';
import { verificationStore } from '../../core/stores/verificationStore';
import { type Answer, isSuccess } from '../../network/answer';
import { postAPI, postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

type Next = () => void;

/** Whoever has typed his PIN on this phone, or made one, has one, whatever a busy server says since. */
export const hasPin = (): boolean => loginStore.hasPin === true;

/** Shows or hides the root's question whether to create a PIN. */
export function toggleVerificationPIN(visible: boolean): void {
  modalStore.pinVerificationModal = visible;
}

/**
 * Asks whether an account has a PIN before somebody is sent to make one. A busy server refuses too, so it must say
 * twice that there is none.
 */
export async function checkVerificationPINV3(post: typeof postAPI, username?: string): Promise<Answer> {
  const ask = () => post(Endpoints.IS_HAVE_PIN, { fields: { username } });
  const answer = await ask();
  if (answer.kind === 'none' || isSuccess(answer)) return answer;
  await new Promise(resolve => setTimeout(resolve, settings.retryDelay));
  return ask();
}

/** Whether the signed-in user has a PIN, asked without a sign on screen. */
export async function checkVerificationPIN(): Promise<'has' | 'none' | 'unknown'> {
  return read(await checkVerificationPINV3(postAPIBackground));
}

const read = (answer: Answer) => (answer.kind === 'none' ? 'unknown' : isSuccess(answer) || hasPin() ? 'has' : 'none');

/** Records the answer for later callers; without `onNoPin` it offers to create a PIN. */
export async function checkVerificationPINV2(onHasPin?: Next, onNoPin: Next = () => toggleVerificationPIN(true)) {
  const answer = await whileLoading(postAPI(Endpoints.IS_HAVE_PIN), 'loading_account');
  verificationStore.verificationPinServerLoaded = true;
  verificationStore.verificationPinServerError = answer.kind === 'answer';
  if (answer.kind === 'none') return;
  verificationStore.verificationPinResponseMessage = answer.message;
  verificationStore.verificationPinResponseStatus = answer.status;
  if (isSuccess(answer)) pinFound();
  if (read(answer) === 'has') onHasPin?.();
  else onNoPin();
}
