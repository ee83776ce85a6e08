import { tell, tellNatively } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { onForget } from '../../core/personalData';
import { newLineValidator } from '../../core/validators';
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
  /** Asks the server, without a word to the borrower, whether the account has the new one. */
  wasMade: () => Promise<boolean>;
}

/** Whose last answer got lost. The next try asks first: it would send an old PIN, and the server blocks after three. */
const inDoubt = new Set<keyof typeof changes>();
onForget(() => inDoubt.clear());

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
  const isMade = inDoubt.has(kind) && (await whileLoading(wasMade(), 'loading_change'));
  const answer = isMade ? madeBefore() : await secureSubmit(submit, data, { wasMade });
  if (answer.kind === 'answer') inDoubt.delete(kind);
  else if (answer.reason === 'outcomeUnknown') inDoubt.add(kind);

  if (isSuccess(answer)) {
    await keep?.();
    void postAPIBackground(notice);
    void tellNatively(kind === 'email' ? t('LABEL_GLOBAL_SUCCESS') : '', newLineValidator(answer.message), () =>
      RouterDirector('DASHBOARD_BORROWER'),
    );
  } else if (answer.kind === 'answer') tell(newLineValidator(answer.message));
  return answer;
}
