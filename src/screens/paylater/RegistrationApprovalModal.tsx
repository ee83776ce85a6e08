/*
 * Draws the thank-you dialog without keeping any state of its own. The OK button calls `actionYes`
 * alone, so the caller has to hide the dialog there as well.
 */
import { Dialog } from '../../components/Dialog';
import { t } from '../../i18n/t';

interface Props {
  verificationVisible?: boolean;
  verificationClose?: () => void;
  actionYes?: () => void;
}

/** Thanks for the handed-in registration, and says what follows. */
export const RegistrationApprovalModal = ({ verificationVisible, verificationClose, actionYes }: Props) => (
  <Dialog
    visible={verificationVisible}
    close={verificationClose}
    title={t('APPROVAL_MODAL_LABEL')}
    text={t('APPROVAL_MODAL_BODY')}
    button={{ label: 'OK', action: actionYes }}
  />
);
