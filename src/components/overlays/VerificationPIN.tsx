/*
 * Puts a yes-or-no question into a `Dialog`: `actionYes` goes to the main button and `actionNo` to
 * the second one, while `verificationClose` is handed over separately, so closing needn't count as
 * declining.
 */
import { t } from '../../i18n/t';
import { Dialog } from '../Dialog';

interface Props {
  verificationVisible?: boolean;
  verificationClose?: () => void;
  actionYes?: () => void;
  actionNo?: () => void;
}

/** Asks a borrower without a PIN whether to create one. */
export const VerificationPIN = ({ verificationVisible, verificationClose, actionYes, actionNo }: Props) => (
  <Dialog
    visible={verificationVisible}
    close={verificationClose}
    title={t('VERIFICATION_VALID_PIN_LABEL')}
    button={{ label: t('VERIFICATION_VALID_PIN_ACCEPT'), action: actionYes }}
    second={{ label: t('VERIFICATION_VALID_PIN_DECLINE'), action: actionNo }}
  />
);
