import { tell, tellNatively } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { onForget } from '../../core/personalData';
import { untilHeLooks } from '../../core/untilHeLooks';
import { newLineValidator } from '../../core/validators';
import { rememberMoment } from '../../core/visit';
import { t } from '../../i18n/t';
import { type Answer, isSuccess, madeBefore } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { secureSubmit } from '../../network/secureSubmit';

const changes = {
  pin: { submit: 'CHANGE_PIN_ENCRYPT3', notice: Endpoints.PUSH_NOTIF_CHANGE_PIN },
  email: { submit: 'CHANGE_EMAIL2', notice: Endpoints.PUSH_NOTIF_CHANGE_EMAIL },
  password: { submit: 'CHANGE_PASSWORDS_ENCRYPT3', notice: Endpoints.PUSH_NOTIF_CHANGE_PASSWORD },
} as const;

interface Steps {
  /** Brings this device up to date before anything else happens. */
  keep?: () => Promise<void>;
  /** Asks the server, without a word to the borrower, whether the account has the new one. Nothing: no answer. */
  wasMade: () => Promise<boolean | undefined>;
}

/**
 * Whose last answer got lost, and what the server has said since. Three wrong PINs block the account's, and the new one
 * is wrong until it was made: so the server is asked once, after the first loss, and then only if it refuses the old one.
 */
const lost = new Map<keyof typeof changes, 'unknown' | 'notMade'>();
onForget(() => lost.clear());

/** Whether a credential is the account's, by the answer to a check of it. */
export const isRight = (answer: Answer) => (answer.kind === 'answer' ? isSuccess(answer) : undefined);

/**
 * Changes a credential on the server. What it has changed is told as done; whether its notice could be sent is
 * nobody's concern.
 */
export async function changeCredential(
  kind: keyof typeof changes,
  data: Record<string, unknown>,
  { keep, wasMade }: Steps,
): Promise<Answer> {
  const { submit, notice } = changes[kind];
  const began = rememberMoment();
  const before = lost.get(kind);
  let isMade: boolean | undefined;
  const ask = async () => {
    isMade = await wasMade();
    return isMade === true;
  };
  let answer = await secureSubmit(submit, data, before ? undefined : { wasMade: ask });
  const isRefused = answer.kind === 'answer' && !isSuccess(answer);
  if (isRefused && before === 'unknown' && (await whileLoading(ask(), 'loading_change'))) answer = madeBefore();
  if (answer.kind === 'answer') lost.delete(kind);
  else if (answer.reason === 'outcomeUnknown') lost.set(kind, isMade === false ? 'notMade' : 'unknown');

  if (isSuccess(answer)) {
    await keep?.();
    void postAPIBackground(notice);
    const title = kind === 'email' ? t('LABEL_GLOBAL_SUCCESS') : '';
    // Past the lock, which may also come while he reads it: the form that it has emptied looks refused.
    const openHome = () => began.tell(() => RouterDirector('DASHBOARD_BORROWER'));
    void untilHeLooks(began).then(() => tellNatively(title, newLineValidator(answer.message), openHome));
  } else if (answer.kind === 'answer') {
    const message = newLineValidator(answer.message);
    if (kind === 'pin') tell(message);
    else void untilHeLooks(began).then(() => tellNatively(kind === 'email' ? t('LABEL_GLOBAL_INFO') : '', message));
  }
  return answer;
}
