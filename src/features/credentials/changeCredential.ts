import { tell, tellNatively } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { newLineValidator } from '../../core/validators';
import { t } from '../../i18n/t';
import { type Answer, isSuccess } from '../../network/answer';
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
  /** See `Call`. */
  wasMade?: () => Promise<boolean>;
}

/**
 * Changes a credential on the server. What it has changed is told as done; whether its notice could be sent is
 * nobody's concern.
 */
export async function changeCredential(
  kind: keyof typeof changes,
  data: Record<string, unknown>,
  { keep, wasMade }: Steps = {},
): Promise<Answer> {
  const { submit, notice } = changes[kind];
  const answer = await secureSubmit(submit, data, { wasMade });
  if (isSuccess(answer)) {
    await keep?.();
    void postAPIBackground(notice);
    void tellNatively(t('LABEL_GLOBAL_SUCCESS'), newLineValidator(answer.message), () =>
      RouterDirector('DASHBOARD_BORROWER'),
    );
  } else if (answer.kind === 'answer') tell(newLineValidator(answer.message));
  return answer;
}
